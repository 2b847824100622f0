/*
 * Edits how much of an expense is for the business, through a text field and a slider. Both are
 * controlled by the edit object from useEditExpense, which keeps them in step: for $45.60, typing
 * 22.80 moves the slider to 50, and moving it to 100 writes 45.60 into the field.
 */
import { Keyboard, StyleSheet, View } from 'react-native';
import { CurrencyNumberFormat } from '@/constants/helpers/money';
import { BottomSheetTextInput } from '@/kit/BottomSheet';
import { PrimaryButton } from '@/kit/Buttons';
import { Slider } from '@/kit/Slider';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import type { useEditExpense } from '../hooks/useEditExpense';

/**
 * The type follows whatever the hook returns, so a value renamed there shows up here as a type
 * error.
 */
type Props = { edit: ReturnType<typeof useEditExpense>; onDone: () => void };

const caption = { color: themeColor.silver };

/** Takes the business share as an amount or as a percentage; each follows the other. */
export const EditAmountContent = ({ edit, onDone }: Props) => (
  <View style={contentStyles.column}>
    <View>
      <Text {...caption}>Edited amount</Text>
      <Text type="BASE">{CurrencyNumberFormat(edit.currentAmount)}</Text>
    </View>
    <View style={contentStyles.panel}>
      <BottomSheetTextInput
        title="Business usage amount"
        value={edit.bizUsageTextValue}
        onChangeText={edit.onChangeBizUsageTextValue}
        isLeftIcon
        keyboardType="decimal-pad"
        placeholder="0"
        returnKeyType="done"
        enablesReturnKeyAutomatically
        onSubmitEditing={Keyboard.dismiss}
      />
      <Text {...caption}>(Or) Business usage in %</Text>
      <Slider
        percentage={edit.bizUsagePct}
        setPercentage={edit.onChangeBizUsagePct}
        hideMinMax
        label="Business usage in %"
        customThumbStyle={contentStyles.percentage}
      />
    </View>
    <PrimaryButton
      title="Confirm"
      disabled={edit.isBizUsageNextBtnDisabled}
      onPress={() => {
        // The change is handed over first and the sheet closed right after, without waiting for an
        // answer. Confirm is disabled for a share the hook doesn't accept, such as 0.1 of 45.60.
        edit.onBizUsageNextBtnPress();
        onDone();
      }}
    />
  </View>
);

/**
 * The negative top lifts the slider's percentage above its thumb, into the gap below the caption.
 */
const contentStyles = StyleSheet.create({
  column: { gap: 16 },
  panel: { gap: 16, padding: 16, borderRadius: 12, backgroundColor: themeColor.black80 },
  percentage: { top: -28, fontSize: 16 },
});
