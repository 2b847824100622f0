/*
 * Shows the invitation with the next quarterly deadline and a single button. Pressing the button
 * first records in the store that the invitation was shown and then opens the questions. The
 * screen keeps no state of its own.
 */
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { getNextQuarterlyDeadline } from '@/constants/helpers/taxDeadlines';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { GradientText } from '@/kit/GradientText';
import { useBackHandler } from '@/kit/hooks';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { Text } from '@/kit/Text';
import { TextDecorator } from '@/kit/TextDecorator';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { PERSIST_REDUX_PATHS, savePersistedData } from '@/store/slices/persistedUserData';
import { dispatch } from '@/store/storeRef';
import type { QTCReengagementScreens } from './flow';

const GREETING = 'WELCOME BACK';

/** Invites somebody who is back, and has not finished onboarding, to estimate the quarter's taxes. */
export const QTCReengagementIntro = () => {
  const navigation = useAppNavigation<QTCReengagementScreens>();
  // Called without a handler, this leaves the invitation in place when the user goes back, as it
  // is the first screen of its stack.
  useBackHandler();
  const next = () => {
    // Recorded on Next and not when the screen appears, so somebody who closes the app here
    // without going on is not marked as having been through the invitation.
    dispatch(savePersistedData(PERSIST_REDUX_PATHS.isQtcReengagementPopupShown, true));
    navigation.navigate('QTCReengagementQuestions', undefined, { pop: true });
  };
  // Worked out on each render from the current time rather than once for the module, so an app
  // left running past a deadline does not hold on to the old one. The result is set into the
  // decorated line below, where each pair of double braces holds a piece of text followed by its
  // style.
  const deadline = getNextQuarterlyDeadline(new Date());
  return (
    <VelmorScreen
      withoutHeader
      useNewBackground
      hasExplicitStatusBar
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="Next"
      primaryButtonOnPress={next}
      primaryLogEvent={{ shortDesc: 'QTCReengagementIntroNext' }}
    >
      <View style={styles.content}>
        <Image source={assetIndex.qtcCalculator} accessible={false} style={styles.picture} />
        <GradientText
          type="XS"
          fontWeight="SemiBold"
          center
          gradientColors={[themeColor.velmorGreen, themeColor.velmorYellow]}
          alternateColor={themeColor.dashboardGreen}
          textAfterGradient=" 🎉"
          style={styles.welcome}
        >
          {GREETING}
        </GradientText>
        <Text
          type="H5"
          fontWeight="ExtraBold"
          center
          accessibilityRole="header"
          style={styles.title}
        >
          {'Estimate your\nquarterly taxes'}
        </Text>
        <TextDecorator
          center
          value={`{{Pay before|color|silver}} {{${deadline}|SemiBold}} {{to avoid penalties|color|silver}}`}
        />
      </View>
    </VelmorScreen>
  );
};

/**
 * The picture may shrink below 180 on a short screen while the texts keep their height, and
 * contain preserves its proportions.
 */
const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { flexShrink: 1, width: 180, height: 180, resizeMode: 'contain' },
  welcome: { marginTop: 48, letterSpacing: 1 },
  title: { marginVertical: 16 },
});
