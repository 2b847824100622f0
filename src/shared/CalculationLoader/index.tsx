import { useEffect, useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { videoIndex } from '@/assets/videos';
import { Cover } from '@/kit/StatusOverlay';
import { themeColor } from '@/kit/theme';
import { VideoPlayer } from '@/platform/video';
import { trackPopUpOpen } from '@/services/analytics/events';
import { webengageTrackEvent } from '@/services/analytics/sinks';

type Props = {
  isVisible: boolean;
  /** In place of what back does on the screen around. */
  onBack?: () => void;
  loadingDoneOnce?: () => void;
};

const NAME = 'QTCCalculationLoader';

/** Covers the screen while a tax result is computed, until its owner takes it away. */
export const CalculationLoader = ({ isVisible, onBack, loadingDoneOnce }: Props) => {
  const { width, height } = useWindowDimensions();
  const wasVisible = useRef(isVisible);
  useEffect(() => {
    if (isVisible && !wasVisible.current) {
      trackPopUpOpen({ short_desc: NAME });
      webengageTrackEvent(NAME, {});
    }
    wasVisible.current = isVisible;
  }, [isVisible]);

  if (!isVisible) return null;
  return (
    <Cover onBack={onBack}>
      <View style={loaderStyles.cover}>
        <VideoPlayer
          source={videoIndex.qtcLoader}
          paused={false}
          onEnd={loadingDoneOnce}
          // Nobody waits for a clip that cannot play.
          onError={loadingDoneOnce}
          style={{ width, height }}
        />
      </View>
    </Cover>
  );
};

const loaderStyles = StyleSheet.create({
  cover: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: themeColor.defaultBGColor,
  },
});
