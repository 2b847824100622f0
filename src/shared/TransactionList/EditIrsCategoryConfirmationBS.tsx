/*
 * Tells the person, before a bulk edit, how many of the selected expenses can take an IRS
 * category. With at least one deduction it asks for a confirmation; with none it only informs.
 */
import { StyleSheet, View } from 'react-native';
import type { TransactionId, TransactionRecord } from '@/contract/records/transactions';
import { DynamicBottomSheet } from '@/kit/BottomSheet';
import { PrimaryButton, SecondaryButton } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

type Props = {
  isVisible: boolean;
  /**
   * Also called when the sheet is closed and by 'Got it', so it must be fit for every way out
   * without an edit.
   */
  onCancel: () => void;
  onConfirm: () => void;
  /** The deductions among the selected expenses. */
  deductions: readonly TransactionRecord[];
  /**
   * Only the length is used, as the total against which the deductions are counted.
   */
  selectedExpenses: readonly TransactionId[];
};

/**
 * Kept outside the component so that the sheet and its buttons get the same object at each render.
 */
const logEvent = { shortDesc: 'EditIrsCategoryConfirmationBS' };

/** Warns that only deductions of a selection take an IRS category. */
export const EditIrsCategoryConfirmationBS = (props: Props) => {
  const { isVisible, onCancel, onConfirm, deductions, selectedExpenses } = props;
  // Three deductions among five selected expenses give '3 of the 5', used in both the title and
  // the text.
  const share = `${deductions.length} of the ${selectedExpenses.length}`;
  // Without deductions there is no Confirm button, so onConfirm is reachable only when there is
  // something to update.
  const hasDeductions = deductions.length > 0;
  return (
    <DynamicBottomSheet isVisible={isVisible} onClose={onCancel} logEvent={logEvent}>
      <View style={warningStyles.texts}>
        <Text type="L" fontWeight="SemiBold" center accessibilityRole="header">
          {hasDeductions
            ? `IRS categories will only be updated for ${share} expenses`
            : 'You have selected 0 deductions'}
        </Text>
        <Text type="BASE" center color={themeColor.offWhite}>
          {`${hasDeductions ? share : 'None of the'} selected expenses are deductions. IRS categories only apply to deductions`}
        </Text>
      </View>
      {hasDeductions ? (
        <View style={warningStyles.buttons}>
          <PrimaryButton title="Confirm" onPress={onConfirm} logEvent={logEvent} />
          <SecondaryButton title="Cancel" onPress={onCancel} logEvent={logEvent} />
        </View>
      ) : (
        <PrimaryButton title="Got it" onPress={onCancel} logEvent={logEvent} />
      )}
    </DynamicBottomSheet>
  );
};

const warningStyles = StyleSheet.create({
  texts: { gap: 16, marginBottom: 24 },
  buttons: { gap: 16 },
});
