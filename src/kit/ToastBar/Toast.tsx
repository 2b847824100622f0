/*
 * Draws the one toast that the queue has chosen and animates it. The queue decides what shows and
 * for how long; it calls back into setToast to draw and into a shared value to fade. Callers reach
 * it through the ref, whose methods are the queue's own. Where the bar stands is worked out apart
 * from that, from the lower edge, the notice floor and the safe area.
 */
import { forwardRef, useContext, useEffect, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Touchable } from '../Buttons';
import { Icon } from '../Icon';
import { useHeightOfNoticeFloor, useIsLowerEdgeHeld, useShieldedTurns } from '../Layers';
import { Text } from '../Text';
import { themeColor } from '../theme';
import { createToastQueue, FADE_MS, type ShownToast, type ToastOptions } from './toastQueue';

export type ToastHandle = {
  showToast(options: ToastOptions): void;
  withdrawToasts(isMeant: (toast: ShownToast) => boolean): void;
};

const easing = Easing.out(Easing.quad);
/**
 * The way it travels while fading in, and back again while fading out.
 */
const RISE = 12;
const BELOW_NAV_BAR = 58;

/**
 * Whether it stands under the nav bar, clear of what there is to press at the lower edge. While it
 * comes it may still move down, for the sheet that has just closed; later it only gives way.
 */
const useIsOnTop = (toast?: ShownToast) => {
  const isLowerEdgeHeld = useIsLowerEdgeHeld();
  // Remembers for which toast the place was chosen. Toasts are compared as objects, so the same
  // message shown again counts as new.
  const [place, setPlace] = useState<{ toast?: ShownToast; isOnTop: boolean; isSettled: boolean }>({
    isOnTop: false,
    isSettled: false,
  });
  useEffect(() => {
    if (!toast) return;
    // The cleanup stops this timer when another toast comes, or the old one would settle the new
    // one too early.
    const timer = setTimeout(() => setPlace((now) => ({ ...now, isSettled: true })), FADE_MS);
    return () => clearTimeout(timer);
  }, [toast]);
  const isNew = place.toast !== toast;
  // Until it has settled it follows the lower edge both ways. After that it can still go to the
  // top, but doesn't come back down when the edge is released.
  const isOnTop = isLowerEdgeHeld || (place.isOnTop && place.isSettled && !isNew);
  // Set while rendering, so React renders again before anything is drawn in the wrong place. The
  // next pass finds both conditions false, which ends it.
  if (isNew) setPlace({ toast, isOnTop, isSettled: false });
  else if (isOnTop !== place.isOnTop) setPlace({ ...place, isOnTop });
  return isOnTop;
};

export const Toast = forwardRef<ToastHandle>(function Toast(_props, ref) {
  const [toast, setToast] = useState<ShownToast>();
  const progress = useSharedValue(0);
  // Made once, because the queue keeps its timer and the waiting toast in its closure.
  const [queue] = useState(() =>
    createToastQueue({
      draw: setToast,
      fade: (to, duration) => {
        // Starts from the present value, so a toast that replaces a half-faded one doesn't
        // flicker.
        progress.value = withTiming(to, { duration, easing });
      },
    }),
  );
  // Without this a running timer would still draw after the bar has gone.
  useEffect(() => queue.stop, [queue]);
  // Its button may come under the finger that has just decided.
  useShieldedTurns(toast?.actionText ? toast : undefined);
  useImperativeHandle(ref, () => ({ showToast: queue.show, withdrawToasts: queue.withdraw }), [
    queue,
  ]);
  const isOnTop = useIsOnTop(toast);
  // Both ways lead towards the middle of the screen: down from the top, up from the bottom.
  const way = isOnTop ? RISE : -RISE;
  const fading = useAnimatedStyle(() => ({
    opacity: progress.value,
    transform: [{ translateY: way * progress.value }],
  }));
  // The rise is taken off here because the animation adds it: with no inset it starts at 58 - 12 =
  // 46 and rests at 58.
  const top = BELOW_NAV_BAR - RISE + (useContext(SafeAreaInsetsContext)?.top ?? 0);

  const floor = useHeightOfNoticeFloor();

  // Has to stay below all the hooks, which must run in the same order at each render.
  if (!toast) return null;
  // The higher one wins: 97 with a floor of 128 gives 128, with a floor of 60 it stays 97.
  const bottom = Math.max(toast.bottom, floor);
  return (
    <Animated.View style={[styles.strip, isOnTop ? { top } : { bottom }, fading]}>
      <View style={styles.card} accessibilityRole="alert" accessibilityLiveRegion="polite">
        {toast.icon ? (
          <View style={styles.icon}>
            <Icon type={toast.icon} color={toast.iconColor} />
          </View>
        ) : null}
        <Text type="S" fontWeight="SemiBold" numberOfLines={2} style={styles.message}>
          {toast.message}
        </Text>
        {toast.actionText ? (
          <Touchable onPress={queue.act} hitSlop={12} style={styles.action}>
            <Text type="S" fontWeight="SemiBold" color={themeColor.velmorGreen}>
              {toast.actionText}
            </Text>
          </Touchable>
        ) : null}
      </View>
    </Animated.View>
  );
});

/**
 * The strip spans the whole width, but box-none lets touches beside the card through to the
 * screen.
 */
const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    left: 0,
    right: 0,
    maxHeight: 100,
    paddingHorizontal: 16,
    zIndex: 1,
    pointerEvents: 'box-none',
  },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 12,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: themeColor.black60,
    backgroundColor: themeColor.black70,
    boxShadow: `0px 4px 8px ${themeColor.onbRevampBgColor}66`,
  },
  icon: { marginRight: 8 },
  message: { flex: 1 },
  // Tall enough for a thumb, without making the card any taller.
  action: { marginLeft: 12, marginRight: 8, paddingVertical: 12, marginVertical: -12 },
});
