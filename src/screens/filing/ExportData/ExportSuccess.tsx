/*
 * Confirms that the report was sent and leads out of the export. The header arrow, the system's
 * back action and the main button all end in `goToMoreTab`; the button logs a click first. A
 * referral card is added at the bottom when that feature is enabled.
 */
import { StyleSheet, View } from 'react-native';
import { videoIndex } from '@/assets/videos';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { useBackHandler } from '@/kit/hooks';
import { Text } from '@/kit/Text';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { VideoPlayer } from '@/platform/video';
import { logClickEvent } from '@/services/analytics/events';
import {
  AwareViewWithEvent,
  isReferAndEarnEnabled,
  REFER_AND_EARN_FLOWS,
} from '@/shared/ReferAndEarn';
import { useGoToMoreTab } from './useGoToMoreTab';

export const ExportSuccess = () => {
  const goToMoreTab = useGoToMoreTab();
  // `showAlone` makes this the single screen of its stack, so there is no earlier step to return
  // to. The system's back action is given the same target as the header arrow.
  useBackHandler(goToMoreTab);
  const goBackToProfile = () => {
    logClickEvent({
      short_desc: 'BackFromExportSuccess',
      text: 'Back',
      type: CLICK_EVENT_TYPE.PRIMARY,
    });
    goToMoreTab();
  };
  return (
    <VelmorScreen
      withBack
      withoutLogo
      middleTitle="Export data"
      onBackPress={goToMoreTab}
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="Back to profile"
      primaryButtonOnPress={goBackToProfile}
    >
      <View style={successStyles.content}>
        <View style={successStyles.clip}>
          <VideoPlayer source={videoIndex.awesome} paused={false} repeat />
        </View>
        <Text type="H6" fontWeight="Bold" accessibilityRole="header">
          Success!
        </Text>
        <Text fontWeight="Medium">Your report was sent</Text>
      </View>
      {isReferAndEarnEnabled() ? (
        <View style={successStyles.card}>
          <AwareViewWithEvent flow={REFER_AND_EARN_FLOWS.EXPORT_DATA} />
        </View>
      ) : null}
    </VelmorScreen>
  );
};

/**
 * In the column layout `flexShrink` lets the clip give up some of its 300 points of height when
 * space is short, while the width stays.
 */
const successStyles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8 },
  card: { marginBottom: 16 },
  clip: { flexShrink: 1, width: 300, height: 300 },
});
