import { forwardRef, useEffect, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { Touchable } from '../Buttons';
import { Icon } from '../Icon';
import { Text } from '../Text';
import { themeColor } from '../theme';
import { createToastQueue, type ShownToast, type ToastOptions } from './toastQueue';

export type ToastHandle = { showToast(options: ToastOptions): void };

const easing = Easing.out(Easing.quad);
const RISE = 12;

export const Toast = forwardRef<ToastHandle>(function Toast(_props, ref) {
  const [toast, setToast] = useState<ShownToast>();
  const progress = useSharedValue(0);
  const [queue] = useState(() =>
    createToastQueue({
      draw: setToast,
      fade: (to, duration) => {
        progress.value = withTiming(to, { duration, easing });
      },
    }),
  );
  useEffect(() => queue.stop, [queue]);
  useImperativeHandle(ref, () => ({ showToast: queue.show }), [queue]);
  const fading = useAnimatedStyle(() => ({
    opacity: progress.value,
    transform: [{ translateY: -RISE * progress.value }],
  }));

  if (!toast) return null;
  return (
    <Animated.View style={[styles.strip, { bottom: toast.bottom }, fading]}>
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
