/*
 * Confirms a submitted question with an animation that plays once and a note on when to expect an
 * answer. The header arrow and the button share one handler, so both leave in the same way, and
 * the arrow is shown only when there is a screen to return to.
 */
import { StyleSheet, View } from 'react-native';
import { animationIndex } from '@/assets/animations';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { useCanGoBack } from '@/kit/navigation/useCanGoBack';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { Animation } from '@/platform/animation';
import type { CenterProps } from './flow';

/** Says that a question has arrived. It stands in the place of the form, so back leads past that. */
export const CpaCenterAskCpaFeedback = ({ navigation }: CenterProps<'CpaCenterAskCpaFeedback'>) => {
  // One step back is enough, as the form is no longer underneath: opened from the message centre,
  // the flow ends there again.
  const goBack = () => navigation.goBack();
  return (
    <VelmorScreen
      middleTitle="Ask a tax CPA"
      withoutLogo
      withBack={useCanGoBack()}
      onBackPress={goBack}
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="Got it!"
      primaryButtonOnPress={goBack}
      scrollableChildren
    >
      <View style={styles.message}>
        <Animation source={animationIndex.simpleSuccess} loop={false} style={styles.tick} />
        <Text fontSize={20} fontWeight="SemiBold" center>
          CPA query submitted
        </Text>
        <Text center color={themeColor.offWhite}>
          Our CPA team will review and respond to this query within 24 hours.
        </Text>
      </View>
      <Text fontSize={13} center color={themeColor.silver}>
        You can review all CPA queries from the home page anytime.
      </Text>
    </VelmorScreen>
  );
};

/**
 * The message takes the free height and centres itself in it, which leaves the hint below it.
 */
const styles = StyleSheet.create({
  message: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 16 },
  tick: { width: 120, height: 120 },
});
