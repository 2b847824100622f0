/*
 * Shows what is still to be divided and opens the category step once the split is complete. The
 * figures and texts come ready from editor.check.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { CurrencyNumberFormat } from '@/constants/helpers/money';
import { useKeyboard } from '@/kit/BottomSheet';
import { PrimaryButton } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { MARGIN_SIDE } from '@/kit/VelmorScreen';
import type { SplitEditor } from '../hooks/useSplitExpense';

/** Tells whether the amounts add up; it stands above the keyboard. */
export const SplitFooter = ({ editor }: { editor: SplitEditor }) => {
  // The hint is filled even when there is an error, so the error must come first. With 130 entered
  // of 100, remaining is -30 and the mismatch text is shown.
  const { error, hint, remaining, isComplete } = editor.check;
  const { translateAnim, positionToTranslate } = useKeyboard();
  // Gives the empty view under the button its height, which pushes the footer's contents up as the
  // keyboard opens.
  const overKeyboard = useAnimatedStyle(
    () => ({ height: translateAnim.value * positionToTranslate }),
    [positionToTranslate],
  );
  return (
    <View style={footerStyles.footer}>
      <View aria-live="polite">
        <Text center type="BASE" fontWeight="SemiBold">
          {`Remaining balance: ${CurrencyNumberFormat(remaining)}`}
        </Text>
        <Text center type="S" color={error ? themeColor.velmorYellow : themeColor.silver}>
          {error ?? hint}
        </Text>
      </View>
      <PrimaryButton title="Continue" disabled={!isComplete} onPress={editor.openCategories} />
      <Animated.View style={overKeyboard} />
    </View>
  );
};

/**
 * The negative margin and the equal padding cancel out for the contents, while the top border
 * reaches further to both sides.
 */
const footerStyles = StyleSheet.create({
  footer: {
    gap: 12,
    marginHorizontal: -MARGIN_SIDE,
    paddingHorizontal: MARGIN_SIDE,
    paddingTop: 12,
    paddingBottom: 16,
    borderTopWidth: 1,
    borderTopColor: themeColor.black70,
  },
});
