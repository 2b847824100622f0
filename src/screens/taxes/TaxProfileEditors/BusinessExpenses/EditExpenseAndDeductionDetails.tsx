/*
 * Puts the business expenses section on one page. The shared editor state holds the values,
 * getShares derives percentages and errors from it, and useExpenseForm turns both into groups of
 * fields that the blocks show. EditorScreen gets the same groups, the overlays and the save
 * handler.
 */
import { View } from 'react-native';
import { QuestionTitle, taxProfileEditStyles } from '@/kit/Questions';
import { fetchItemizedData } from '@/services/transactions/loads';
import { dispatch } from '@/store/storeRef';
import { type EditorProps, EditorScreen, useTaxProfileEditScreen } from '../shared';
import { Block } from './Block';
import { ExpensePickers } from './pickers';
import { mayReanalyse, SETTINGS } from './settings';
import { getShares } from './shares';
import { useExpenseForm } from './useExpenseForm';

/**
 * The lines stay even when the block between them has no fields to show.
 */
const Line = () => <View style={taxProfileEditStyles.thickHorizontalLine} />;

export const EditExpenseAndDeductionDetails = (props: EditorProps) => {
  const { appYear } = props;
  const editor = useTaxProfileEditScreen(props, {
    ...SETTINGS,
    // A save without an edit leaves the loaded deductions as they are, so no request is made; the
    // fetch isn't waited for.
    onSaved: (wasEdited) => {
      // The deductions follow from these answers.
      if (wasEdited) void dispatch(fetchItemizedData({ appYear }));
    },
  });
  // Runs on each render, so percentages and errors follow the typing.
  const form = useExpenseForm(editor, getShares(editor));
  return (
    <EditorScreen
      editor={editor}
      forms={Object.values(form)}
      onSave={() => editor.handleOnPressSave(mayReanalyse(editor))}
      overlays={<ExpensePickers editor={editor} />}
    >
      <QuestionTitle
        title={'Business expenses &\ndeductions'}
        subTitle="This goes in Schedule C of IRS"
      />
      <Line />
      <Block form={form.workPlace} />
      <Block title="Home office area" form={form.areas} />
      <Line />
      <Block form={form.travel} />
      <Block title="Personal vehicle business usage" form={form.miles} />
      <Line />
      <Block title="Phone & internet" form={form.usage} />
      <Line />
      <Block form={form.meals} />
      <Line />
      <Block
        title="Mortgage & loan interest"
        subTitle="We are using estimated numbers here. While filing your taxes, the CPA team will use exact numbers from the documents you provide."
        form={form.loans}
      />
      <Line />
      <Block form={form.depreciation} />
    </EditorScreen>
  );
};
