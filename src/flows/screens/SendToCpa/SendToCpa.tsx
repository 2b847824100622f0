/*
 * Plays a sending clip and, once it ends or fails, shows a confirmation with the number of
 * deduction categories and a button to go on. A single state flag separates the two stages, and it
 * only goes from sending to sent, so the clip plays again only after a new mount.
 */
import { useState } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { videoIndex } from '@/assets/videos';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { AnimatedNumber } from '@/kit/AnimatedNumber';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { VideoPlayer, type VideoProgress } from '@/platform/video';
import { logClickEvent } from '@/services/analytics/events';
import type { Send } from '../../levels/service';
import { IndeterminateBar } from './IndeterminateBar';

/** The player tells where it is a few times a second, so the very end may go by unreported. */
const REPORTED_END_SECONDS = 0.3;

/** One that cannot play counts as played, or nobody would get on. */
const Sending = ({ onEnd }: { onEnd: () => void }) => {
  // Sizes follow the window: at 400 by 800 the clip gets a box of 320 by 160 and the bar is 340
  // wide.
  const { width, height } = useWindowDimensions();
  const [clip] = useState(() => videoIndex.sendingToCpa);
  const onProgress = ({ currentTime, seekableDuration }: VideoProgress) => {
    // A clip of 10 seconds counts as over from 9.7. The duration must be known first: with 0 for
    // both values the comparison 0 >= -0.3 would hold and end the clip before it began. Several
    // reports may fall into the last stretch, so onEnd has to bear repeated calls; here it just
    // sets the same flag to false again.
    if (seekableDuration && currentTime >= seekableDuration - REPORTED_END_SECONDS) onEnd();
  };
  return (
    <View style={styles.sending}>
      <View style={{ width: width * 0.8, height: height * 0.2 }}>
        <VideoPlayer source={clip} paused={false} onProgress={onProgress} onError={onEnd} />
      </View>
      <IndeterminateBar style={{ width: width * 0.85 }} />
      <Text center style={styles.sendingText}>
        Sending to CPA...
      </Text>
    </View>
  );
};

type Props = { send: Send; deductionCategoriesCount: number };

export const SendToCpa = ({ send, deductionCategoriesCount }: Props) => {
  const { width } = useWindowDimensions();
  const [isSending, setIsSending] = useState(true);
  // Both hooks stand above this return, as the component stays mounted when the clip gives way to
  // the confirmation. The screen below offers no back control, which leaves the primary button as
  // its way on.
  if (isSending) return <Sending onEnd={() => setIsSending(false)} />;

  // Logs the press before the navigation moves on.
  const goToNextScreen = () => {
    logClickEvent({ short_desc: 'SendToCPANext', text: 'Next', type: CLICK_EVENT_TYPE.PRIMARY });
    send('NEXT');
  };
  return (
    <VelmorScreen
      withBack={false}
      screen="SendDeductionToCpa"
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="Next"
      primaryButtonOnPress={goToNextScreen}
      containerStyle={styles.sent}
    >
      <Image source={assetIndex.cpaStamp} style={styles.stamp} resizeMode="contain" />
      <Text
        fontSize={24}
        fontWeight="SemiBold"
        center
        accessibilityRole="header"
        style={styles.title}
      >
        Sent to CPA
      </Text>
      <Text color={themeColor.silver} center>
        Your CPA will respond once you’ve connected all your statements.
      </Text>
      <View style={[styles.reward, { marginBottom: width * 0.06 }]}>
        <AnimatedNumber
          value={deductionCategoriesCount}
          fontSize={32}
          color={themeColor.velmorYellow}
        />
        <Text fontSize={12} color={themeColor.velmorYellow} style={styles.label}>
          Deduction categories
        </Text>
      </View>
    </VelmorScreen>
  );
};

/**
 * The narrow label sits beside the number within the bordered box, and its maximum width makes the
 * two words wrap instead of pushing the number aside.
 */
const styles = StyleSheet.create({
  sending: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: themeColor.defaultBGColor,
  },
  sendingText: { marginTop: 18 },
  sent: { alignItems: 'center', justifyContent: 'center', gap: 12 },
  stamp: { width: 160, height: 160 },
  title: { marginTop: 38 },
  reward: {
    width: 160,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    marginTop: 12,
    padding: 5,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: themeColor.velmorYellow,
  },
  label: { maxWidth: 65 },
});
