/*
 * Covers the app while an update is announced and then offers a way to close the notice. The
 * parent owns the overlay type: it sets the first state, and the progress bar's end moves it to
 * UPDATED through the setter. A separate timer decides when Close may appear. Closing resets the
 * type to NONE and asks for a restart. Nothing is drawn for NONE or when the installed version is
 * below the supported minimum.
 */
import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { Touchable } from '@/kit/Buttons';
import { Icon, TYPE } from '@/kit/Icon';
import { Overlay, ProgressBar } from '@/kit/Overlay';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { isCurrentAppVersionSupported } from '@/platform/installedBuild';
import { restartApp } from '@/platform/updates';
import { useSelector } from '@/store/useSelector';
import { CODEPUSH_OVERLAY_TYPE, type CodepushOverlayType } from '../App/fields';

/**
 * Milliseconds that the bar is given to run; its end switches the text, the icon and the overlay
 * type.
 */
const BAR_TIME = 2000;
/**
 * Milliseconds from mounting, not from the moment the overlay shows.
 */
const CLOSABLE_AFTER = 6000;

type Props = {
  overlayType: CodepushOverlayType;
  setCodepushOverlayType: (type: CodepushOverlayType) => void;
};

/** Tells the user that a mandatory update is about to restart the app. */
export const CodepushUpdateScreen = ({ overlayType, setCodepushOverlayType }: Props) => {
  const minimum = useSelector((state) => state.appUpdatePopupStatus.minimumSupportedAppVersion);
  const [isClosable, setIsClosable] = useState(false);
  // Starts once, when the component mounts, even while nothing is shown. If UPDATED comes 3000 ms
  // after mounting, Close follows 3000 ms later; if it comes after 10000 ms, Close is there at
  // once. The hooks stand above the early return because React needs the same hooks at each
  // render.
  useEffect(() => {
    const timer = setTimeout(() => setIsClosable(true), CLOSABLE_AFTER);
    return () => clearTimeout(timer);
  }, []);

  const { NONE, UPDATED } = CODEPUSH_OVERLAY_TYPE;
  // Too old a version gets its update from the store.
  if (overlayType === NONE || !isCurrentAppVersionSupported(minimum)) return null;
  const isUpdated = overlayType === UPDATED;
  const close = () => {
    // Hides the overlay before the restart is asked for, so if the restart fails the user is back
    // in the app and not stuck behind the overlay.
    setCodepushOverlayType(NONE);
    restartApp().catch(() => undefined);
  };
  return (
    <Overlay isOpen backdropColor={themeColor.defaultBGColor}>
      <View style={styles.area}>
        <View style={styles.progress}>
          <View style={styles.mark}>
            {isUpdated ? (
              <Icon type={TYPE.TICK_FILLED} size="M" color={themeColor.velmorGreen} />
            ) : (
              <Image source={assetIndex.velmorIcon} style={styles.appIcon} />
            )}
          </View>
          <ProgressBar time={BAR_TIME} finishCallback={() => setCodepushOverlayType(UPDATED)} />
          <Text center color={themeColor.white}>
            {isUpdated
              ? 'Update completed. The app will restart now'
              : 'Updating the app to make it better'}
          </Text>
        </View>
        <View style={styles.closing}>
          {isUpdated && isClosable ? (
            <Touchable accessibilityRole="button" onPress={close} style={styles.close}>
              <Icon type={TYPE.CROSS_FILLED} size="M" color={themeColor.white} />
              <Text color={themeColor.silver}>Close</Text>
            </Touchable>
          ) : null}
        </View>
      </View>
    </Overlay>
  );
};

const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, justifyContent: 'center', paddingHorizontal: 16 },
  progress: { height: '80%', alignItems: 'center', justifyContent: 'center', gap: 20 },
  mark: { height: 72, justifyContent: 'center' },
  appIcon: { width: 72, height: 72, borderRadius: 16 },
  close: { alignItems: 'center', gap: 4 },
  closing: { height: '10%', alignItems: 'center', justifyContent: 'center' },
});
