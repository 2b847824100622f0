/*
 * The tutorial's closing page, with an animation that plays once, a short text and two buttons,
 * one to start the review and one to repeat the lessons. It holds no state and leaves both steps
 * to its callbacks.
 */
import { StyleSheet, View } from 'react-native';
import { animationIndex } from '@/assets/animations';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { Text } from '@/kit/Text';
import { themeColor, themefonts } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { Animation } from '@/platform/animation';

type Props = { playAgain: () => void; startReview: () => void };

/**
 * Nothing here hides the page after a press, so the callbacks have to lead away from it. The
 * playAgain of useIncomeLessons does so by setting the index back to 3.
 */
export const TutorialComplete = ({ playAgain, startReview }: Props) => (
  <VelmorScreen
    withBack
    withoutLogo
    middleTitle="Tutorial"
    buttonCase={BUTTON_GROUP.PRIMARY_TERTIARY}
    primaryButtonTitle="Start reviewing deposits"
    primaryButtonOnPress={startReview}
    tertiaryButtonTitle="View tutorial again"
    tertiaryButtonOnPress={playAgain}
  >
    <View style={styles.content}>
      <Animation source={animationIndex.simpleSuccess} loop={false} style={styles.tick} />
      <Text fontSize={themefonts.font20} fontWeight="SemiBold" center>
        Tutorial Complete
      </Text>
      <Text center color={themeColor.silver} style={styles.text}>
        You can start reviewing your deposits and classify them as income and non-income.
      </Text>
    </View>
  </VelmorScreen>
);

/**
 * The fixed width of 300 keeps the lines of the longer sentence short in a wide window.
 */
const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12 },
  tick: { width: 55, height: 55 },
  text: { width: 300, lineHeight: 24 },
});
