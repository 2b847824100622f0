import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { DriftAnimation } from '@/kit/DriftAnimation';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { Animation } from '@/platform/animation';
import { useExplainerSteps } from './useExplainerSteps';

const NEXT = 'Next';
const REVEAL_MS = 300;
const PAUSE_MS = 200;

/** True from so many milliseconds after the start on. */
const useIsOver = (delay: number, hasStarted = true) => {
  const [isOver, setIsOver] = useState(false);
  useEffect(() => {
    if (!hasStarted) return;
    const timer = setTimeout(() => setIsOver(true), delay);
    return () => clearTimeout(timer);
  }, [delay, hasStarted]);
  return isOver;
};

type Props = {
  reportName: string;
  heading: string;
  source: object;
  /** How long the heading stands alone. */
  delay?: number;
  startsByItself?: boolean;
  playsOnce?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** One claim, and soon after it a picture that moves. */
export const AnimatedExplainer = (props: Props) => {
  const { reportName, heading, source, delay = 1200, startsByItself, playsOnce, style } = props;
  const { goBack, goOn } = useExplainerSteps(reportName);
  const isFocused = useIsFocused();
  const isShown = useIsOver(delay);
  const isMoving = useIsOver(REVEAL_MS + PAUSE_MS, isShown);
  return (
    <VelmorScreen
      withoutLogo
      withBack
      onBackPress={goBack}
      useNewBackground
      hasExplicitStatusBar
      iOSStatusBarStyle={styles.statusBar}
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle={NEXT}
      // What plays only once should not be missed.
      primaryButtonDisabled={playsOnce ? !isMoving : !isShown}
      primaryButtonOnPress={() => goOn(NEXT)}
    >
      <View style={styles.headingArea}>
        <Text type="H6" fontWeight="SemiBold" center accessibilityRole="header">
          {heading}
        </Text>
      </View>
      <View style={styles.pictureArea}>
        <DriftAnimation
          startAnimation={isShown}
          initialPosition={40}
          delay={0}
          duration={REVEAL_MS}
          style={styles.drift}
        >
          <Animation
            source={source}
            autoPlay={isFocused && (startsByItself || isMoving)}
            loop={!playsOnce}
            style={[styles.picture, style]}
          />
        </DriftAnimation>
      </View>
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({
  statusBar: { backgroundColor: themeColor.onbRevampBgColor },
  headingArea: { flex: 1, minHeight: 128, justifyContent: 'flex-end' },
  pictureArea: { flex: 4, justifyContent: 'center' },
  drift: { flexShrink: 1 },
  picture: { flexShrink: 1, height: 339 },
});
