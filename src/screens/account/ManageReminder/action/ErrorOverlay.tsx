/*
 * Shows an error message in a modal, reports it once, and calls onEnd after a fixed time or when
 * the user goes back sooner. The parent must then stop rendering it.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { BackAwareModal } from '@/kit/Overlay/BackAwareModal';
import { useMissingNetwork } from '@/kit/StatusOverlay';
import { styles as overlayStyles } from '@/kit/styles';
import { Text } from '@/kit/Text';
import { useEffectEvent } from '@/platform/effectEvent';
import { trackPopUpOpen } from '@/services/analytics/events';

const SHOWN_MS = 2000;

/** Tells of a failure for a moment, and then gives the screen back. */
export const ErrorOverlay = ({ onEnd }: { onEnd: () => void }) => {
  // Lets the timer call the latest onEnd without making it a dependency; a new callback on a
  // render would otherwise restart the countdown.
  const end = useEffectEvent(onEnd);
  // Offline texts replace the general ones, even while the overlay is already up.
  const { offlineTexts } = useMissingNetwork();
  useEffect(() => {
    trackPopUpOpen({ short_desc: 'ErrorOverlay' });
    const timer = setTimeout(end, SHOWN_MS);
    // An overlay removed early must not call onEnd later.
    return () => clearTimeout(timer);
  }, []);
  return (
    <BackAwareModal transparent onRequestClose={end}>
      <View style={[overlayStyles.overlayStyle, styles.page]} accessibilityLiveRegion="assertive">
        <assetIndex.error width={200} height={200} />
        <Text accessibilityRole="header" style={overlayStyles.errorTitle}>
          {offlineTexts?.title ?? 'An Error Occurred'}
        </Text>
        <Text style={overlayStyles.errorSubTitle}>
          {offlineTexts?.subTitle ?? 'Give us a few seconds, we will be right back'}
        </Text>
      </View>
    </BackAwareModal>
  );
};

const styles = StyleSheet.create({ page: { paddingHorizontal: 72 } });
