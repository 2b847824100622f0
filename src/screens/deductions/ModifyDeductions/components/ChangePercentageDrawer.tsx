/*
 * Bottom sheet that edits which part of some expenses is deductible, either as a typed amount or
 * with a slider. The parent calls openDrawer with the expenses; the hook then holds an editing
 * state, and the sheet exists only while there is one. Both inputs write to that same state and
 * are redrawn from it, which keeps them in step. Confirm is handled by the hook, too.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { type Ref, useImperativeHandle } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { CurrencyNumberFormatWithOrWithoutDec } from '@/constants/helpers/money';
import { EXPENSE_PCT_TYPE, type ExpensePctType } from '@/constants/taxProfileVocabulary';
import type { TransactionRecord } from '@/contract/records/transactions';
import { BottomSheet, BottomSheetTextInput } from '@/kit/BottomSheet';
import { PrimaryButton } from '@/kit/Buttons';
import { Divider } from '@/kit/Divider';
import { Slider } from '@/kit/Slider';
import { Text } from '@/kit/Text';
import { INPUT_TYPE } from '@/kit/TextInputBox';
import { themeColor } from '@/kit/theme';
import { type EditedPercentage, useChangePercentage } from '../hooks/useChangePercentage';

/**
 * The drawer's whole imperative surface: a parent can open it, while closing is left to the
 * drawer.
 */
export type ChangePercentageDrawerHandle = {
  openDrawer: (expenses: readonly TransactionRecord[]) => void;
};

type ContentProps = {
  expensePctType?: ExpensePctType;
  category: string;
  /** Paragraphs at the top. */
  overlayInfo: readonly string[];
};

type Props = ContentProps & {
  overlayHeaderText: string;
  ref?: Ref<ChangePercentageDrawerHandle>;
};

/**
 * Picks the wording by kind of share. For a category "Phone" with business use, the total reads
 * "Phone expenses selected" and the amount "Phone expenses used for business".
 */
const captionsOf = ({ expensePctType, category }: ContentProps) => {
  const total = `${category} expenses selected`;
  if (expensePctType === EXPENSE_PCT_TYPE.BIZ_USAGE_PCT) {
    const amount = `${category} expenses used for business`;
    return { total, amount, slider: '(Or) Deduction portion %' };
  }
  if (expensePctType === EXPENSE_PCT_TYPE.INTEREST_PCT)
    return { total, amount: 'Interest amount', slider: '(Or) Interest portion %' };
  // Without a known kind all captions are empty; the slider's label then becomes undefined instead
  // of an empty string.
  return { total: '', amount: '', slider: '' };
};

/**
 * The slider gets at most 100. Typing 150 where the total is 100 makes 150 %, which the slider
 * can't show; the input shows the error in the meantime.
 */
const Content = ({ edited, ...props }: ContentProps & { edited: EditedPercentage }) => {
  const captions = captionsOf(props);
  // Each paragraph serves as its own React key, so the texts must differ from one another.
  const { overlayInfo } = props;
  return (
    <>
      {overlayInfo.length > 0 ? (
        <>
          {overlayInfo.map((paragraph) => (
            <Text key={paragraph} type="BASE" color={themeColor.offWhite}>
              {paragraph}
            </Text>
          ))}
          <Divider style={styles.line} />
        </>
      ) : null}
      <View>
        <Text type="S" color={themeColor.silver}>
          {captions.total}
        </Text>
        <Text type="L" fontWeight="SemiBold">
          {CurrencyNumberFormatWithOrWithoutDec(edited.totalAmount)}
        </Text>
      </View>
      <View style={styles.box}>
        <BottomSheetTextInput
          title={captions.amount}
          type={INPUT_TYPE.CURRENCY}
          value={edited.pctAmount}
          onChangeText={edited.typeAmount}
          placeholder="Enter amount"
          returnKeyLabel="done"
          returnKeyType="done"
          onSubmitEditing={Keyboard.dismiss}
          isError={!edited.isValid}
          errorMessage={`${captions.amount} can’t be more than total amount`}
        />
        <Text type="S" color={themeColor.silver} style={styles.sliderCaption}>
          {captions.slider}
        </Text>
        <Slider
          steps={1}
          percentage={Math.min(edited.percentage, 100)}
          setPercentage={edited.slideTo}
          label={captions.slider || undefined}
        />
      </View>
      <PrimaryButton title="Confirm" disabled={!edited.canConfirm} onPress={edited.confirm} />
    </>
  );
};

/**
 * The sheet opens at the first stop, 90%, and can be pulled up to the full height.
 */
const SNAP_POINTS = ['90%', '100%'];

/** Changes how much of some expenses counts, by amount or by percentage. */
export const ChangePercentageDrawer = ({ ref, overlayHeaderText, ...content }: Props) => {
  const drawer = useChangePercentage(content.category, content.expensePctType);
  // Must stay above the early return: the parent needs the handle exactly when nothing is rendered
  // yet. Having no dependency list, it is renewed with each render and calls the current
  // openDrawer.
  useImperativeHandle(ref, () => ({ openDrawer: drawer.openDrawer }));
  if (!drawer.editing) return null;
  return (
    <BottomSheet
      index={0}
      snapPoints={SNAP_POINTS}
      title={overlayHeaderText}
      accessibilityLabel="Change percentage"
      enableContentPanningGesture={false}
      onChange={(index) => {
        // The sheet reports -1 once it has closed, also after being dragged down. Clearing the
        // editing state then unmounts it, so the next opening mounts a new sheet.
        if (index === -1) drawer.closeDrawer();
      }}
    >
      <BottomSheetScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        <Content {...content} edited={drawer.editing} />
      </BottomSheetScrollView>
    </BottomSheet>
  );
};

const styles = StyleSheet.create({
  content: { gap: 20, padding: 16, paddingBottom: 36 },
  // From edge to edge.
  line: { marginLeft: -16 },
  box: { padding: 16, borderRadius: 12, backgroundColor: themeColor.black80 },
  sliderCaption: { marginTop: 20 },
});
