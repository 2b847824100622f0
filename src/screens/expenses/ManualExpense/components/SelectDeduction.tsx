/*
 * Shows the answer to the deduction question and opens the sheet that changes it. The field opens
 * the sheet on the choices, while the Edit box below opens it directly on the question. The answer
 * itself belongs to the caller and comes back as a prop; the state kept here says just which page
 * to open, if any.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/kit/Buttons';
import { FormKit } from '@/kit/FormKit';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { CPA_ACTION, type DeductionChoice, IS_DEDUCTION_DATA } from '../data/deductionChoices';
import { Lockable } from './Lockable';
import { PAGE, SelectDeductionsBottomSheet } from './SelectDeductionsBottomSheet';

type Props = {
  choice?: DeductionChoice;
  onChoose: (choice: DeductionChoice) => void;
  isLocked: boolean;
};

/**
 * The label repeats the whole question, because a label on the touchable is read out in place of
 * the texts inside it.
 */
const QuestionBox = ({ text, onEdit }: { text: string; onEdit: () => void }) => (
  <>
    <Touchable accessibilityLabel={`Edit your question: ${text}`} onPress={onEdit} style={s.box}>
      <Text type="S" color={themeColor.silver} style={s.question}>
        {text}
      </Text>
      <View style={s.edit}>
        <Icon type="EDIT" size="XXS" color={themeColor.velmorGreen} />
        <Text type="S" fontWeight="SemiBold" color={themeColor.velmorGreen}>
          Edit
        </Text>
      </View>
    </Touchable>
    <Text center type="S" color={themeColor.silver}>
      CPA responses may take up to 24 hours.
    </Text>
  </>
);

/** Whether the expense is a deduction, or a question to those who know. */
export const SelectDeduction = ({ choice, onChoose, isLocked }: Props) => {
  // Undefined means that the sheet is closed. It has to be compared with undefined, as PAGE.CHOICE
  // is 0 and a truthiness test would keep the first page from opening.
  const [openPage, setOpenPage] = useState<(typeof PAGE)[keyof typeof PAGE]>();
  // Without a choice nothing is found, and the placeholder shows. A value of DEDUCTION gives "Yes,
  // this is a deduction".
  const title = IS_DEDUCTION_DATA.find(({ value }) => value === choice?.value)?.title;
  return (
    <View style={s.field}>
      <Lockable isLocked={isLocked}>
        <FormKit.TextInput
          label="Is this a deduction?"
          placeholder="Select"
          value={title}
          editable={false}
          disabled={isLocked}
          rightIcon={{ type: 'CHEVRON_DOWN' }}
          onPress={() => setOpenPage(PAGE.CHOICE)}
        />
      </Lockable>
      {choice?.value === CPA_ACTION && choice.queryText ? (
        <QuestionBox text={choice.queryText} onEdit={() => setOpenPage(PAGE.QUESTION)} />
      ) : null}
      {openPage === undefined ? null : (
        <SelectDeductionsBottomSheet
          firstPage={openPage}
          choice={choice}
          onChoose={onChoose}
          onClose={() => setOpenPage(undefined)}
        />
      )}
    </View>
  );
};

const s = StyleSheet.create({
  field: { gap: 12 },
  box: { borderWidth: 1, borderRadius: 12, borderColor: themeColor.grey },
  question: { padding: 12 },
  edit: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    padding: 12,
    borderTopWidth: 1,
    borderTopColor: themeColor.grey,
  },
});
