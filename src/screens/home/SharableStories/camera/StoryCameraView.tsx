/*
 * Draws the camera screen of a story: a live preview with the caption over it and then, once a
 * picture is taken, that picture in the same box. The hook holds the state and both refs, while
 * this component only picks what to draw from cameraState and picture. The preview or picture
 * shares one container view with the caption because that container is what gets captured for
 * sharing. The shutter, the picture's buttons and the close icon therefore stay outside it, or
 * they would end up in the shared image.
 */
import { Image, StyleSheet, View } from 'react-native';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import type { ScreenProps } from '@/kit/navigation/types';
import { themeColor } from '@/kit/theme';
import { MARGIN_SIDE, VelmorScreen } from '@/kit/VelmorScreen';
import { CameraPreview } from '@/platform/camera';
import { PictureActions, Shutter } from './CameraControls';
import { CameraNotice } from './CameraNotice';
import { Caption } from './Caption';
import { captionOf } from './caption';
import { useStoryCamera } from './useStoryCamera';

/** Takes a picture with the words of a story on it, and shares it. */
export const StoryCameraView = ({ route }: ScreenProps<'SharableStories.StoryCameraView'>) => {
  const story = route.params;
  const { camera, container, cameraState, picture, ...actions } = useStoryCamera(story);
  const caption = captionOf(story);
  // Only 'refused' and 'missing' put the notice in place of the preview. While the state is
  // 'starting' the preview has to be mounted, since it is the preview that reports the next state
  // through onState.
  const trouble = cameraState === 'refused' || cameraState === 'missing' ? cameraState : undefined;
  return (
    <VelmorScreen screen="SharableStories.StoryCameraView" withoutHeader>
      {trouble && !picture ? (
        <CameraNotice trouble={trouble} onRetry={actions.restart} />
      ) : (
        <View
          ref={container}
          collapsable={false}
          style={[styles.container, !picture && styles.toTheEdges]}
        >
          {picture ? (
            <Image
              source={{ uri: picture }}
              style={styles.fill}
              accessibilityLabel="Your picture"
            />
          ) : (
            <CameraPreview ref={camera} onState={actions.setCameraState} style={styles.fill} />
          )}
          {caption.length > 0 ? <Caption parts={caption} /> : null}
        </View>
      )}
      {picture ? (
        <PictureActions onRetake={actions.retake} onShare={actions.share} />
      ) : (
        <Shutter onPress={actions.takePicture} disabled={cameraState !== 'ready'} />
      )}
      <Touchable
        accessibilityLabel="Close"
        hitSlop={8}
        onPress={actions.close}
        style={styles.close}
      >
        <Icon type="CROSS_FILLED" size="M" color={themeColor.white} />
      </Touchable>
    </VelmorScreen>
  );
};

/**
 * toTheEdges widens the box by MARGIN_SIDE on both sides for the live preview alone; a taken
 * picture is drawn without it.
 */
const styles = StyleSheet.create({
  container: { flex: 1, overflow: 'hidden' },
  toTheEdges: { marginHorizontal: -MARGIN_SIDE },
  fill: { ...StyleSheet.absoluteFill },
  // A white picture must not swallow the white icon.
  close: {
    position: 'absolute',
    top: 12,
    right: 8,
    borderRadius: 16,
    backgroundColor: themeColor.black,
  },
});
