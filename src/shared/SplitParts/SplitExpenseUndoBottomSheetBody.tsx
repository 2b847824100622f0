/*
 * First page of the undo sheet: the merchant and the parts of the split, with buttons to edit or
 * discard it. It holds no state; the parent gives the parts and does the work behind both buttons.
 * Editing closes the sheet, while discarding leaves it open, because the parent then turns to the
 * question.
 */
import { useContext } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { TransactionRecord } from '@/contract/records/transactions';
import { BottomSheetContext } from '@/kit/BottomSheet';
import { PrimaryButton, SecondaryButton } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { ReviewSplitExpenseList } from './ReviewSplitExpenseList';

type Props = {
  merchantName: string;
  parts: readonly TransactionRecord[];
  editSplit: () => void;
  discardSplit: () => void;
};

/** Shows what an undo would delete. */
export const SplitExpenseUndoBottomSheetBody = (props: Props) => {
  const { close } = useContext(BottomSheetContext);
  return (
    <View style={bodyStyles.page}>
      <ScrollView bounces={false} showsVerticalScrollIndicator={false} style={bodyStyles.scroll}>
        <Text type="H6" fontWeight="SemiBold" accessibilityRole="header">
          {props.merchantName}
        </Text>
        <Text type="BASE" color={themeColor.silver} style={bodyStyles.intro}>
          You have split this expense into the following
        </Text>
        <ReviewSplitExpenseList data={props.parts} />
      </ScrollView>
      <View style={bodyStyles.buttons}>
        <PrimaryButton
          title="Edit split"
          onPress={() => {
            // Starts the edit before closing; the parent delays its navigation by a frame, so
            // close is called first.
            props.editSplit();
            close?.();
          }}
        />
        <SecondaryButton title="Discard split" onPress={props.discardSplit} />
      </View>
    </View>
  );
};

/**
 * Only the list scrolls and takes the free height, which keeps both buttons in view with many
 * parts.
 */
const bodyStyles = StyleSheet.create({
  page: { flex: 1, gap: 16 },
  scroll: { flex: 1 },
  intro: { marginTop: 8, marginBottom: 16 },
  buttons: { gap: 16 },
});
