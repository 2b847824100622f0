/*
 * Renders a bottom sheet that urges people to review their expenses before they go on. Flow and
 * percentage determine its texts and whether skipping is offered at all; the parent owns the
 * visibility and handles each way out.
 */
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { DynamicBottomSheet } from '@/kit/BottomSheet';
import { PrimaryButton, SecondaryButton } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { getPromptData, type ReviewFlow } from './flowTexts';

type Props = {
  isVisible: boolean;
  currentFlow: ReviewFlow;
  /**
   * Not displayed here directly: it only goes into the choice of the prompt's data.
   */
  userAcceptedExpensesPct: number;
  onPressReview: () => void;
  /**
   * Can be reached only if the prompt's data allow skipping; otherwise reviewing and closing are
   * what remains.
   */
  onSkip: () => void;
  onClose: () => void;
};

/** Asks those who want to go on with undecided expenses to think again. */
export const ReviewExpensesPrompt = (props: Props) => {
  const { isVisible, onClose } = props;
  // An empty title or subTitle leaves out its line, so that no blank text takes up a gap in the
  // column.
  const { title, subTitle, canSkip } = getPromptData(
    props.currentFlow,
    props.userAcceptedExpensesPct,
  );
  return (
    <DynamicBottomSheet isVisible={isVisible} title="Review expenses" onClose={onClose}>
      <View style={promptStyles.content}>
        <Image source={assetIndex.creditCardBill} style={promptStyles.picture} />
        {title ? (
          <Text type="L" fontWeight="SemiBold" center>
            {title}
          </Text>
        ) : null}
        {subTitle ? (
          <Text type="S" fontWeight="SemiBold" center color={themeColor.silver}>
            {subTitle}
          </Text>
        ) : null}
      </View>
      <View style={promptStyles.buttons}>
        <PrimaryButton title="Review now" onPress={props.onPressReview} />
        {canSkip ? <SecondaryButton title="Skip anyway" onPress={props.onSkip} /> : null}
      </View>
    </DynamicBottomSheet>
  );
};

const promptStyles = StyleSheet.create({
  content: { alignItems: 'center', gap: 12, paddingVertical: 16 },
  picture: { width: 80, height: 80 },
  buttons: { gap: 12, marginTop: 8 },
});
