/*
 * Draws the state of a snackbar store as a bar that slides in from the top or bottom and out
 * again. The store returns to its defaults as soon as it closes, so the view keeps the last open
 * state in `shown` to have a text and colours for the slide out. The shared value `place` runs
 * from 0, out of sight, to 1, at rest. When the slide out is over, `shown` is cleared and the bar
 * unmounts.
 */
import { useEffect, useState, useSyncExternalStore } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { logClickEvent } from '@/services/analytics/events';
import { Touchable } from '../Buttons';
import { Text } from '../Text';
import { themeColor, themefonts } from '../theme';
import type { Snackbar, SnackbarState } from './snackbar';

const IN = { duration: 225, easing: Easing.out(Easing.cubic) };
const OUT = { duration: 195, easing: Easing.in(Easing.cubic) };

/**
 * The message takes the wide form only with an icon and without an action, whose button needs room
 * beside it.
 */
const Message = ({ toastInfo, messageColor, actionText }: SnackbarState) => (
  <View style={[styles.message, toastInfo.icon && !actionText ? styles.wide : null]}>
    {toastInfo.icon ? (
      <Image source={toastInfo.icon} resizeMode="contain" style={styles.icon} />
    ) : null}
    <View style={styles.textBlock}>
      <Text fontSize={themefonts.fontSM} color={messageColor} style={styles.text}>
        {toastInfo.messageTitle ? (
          <Text fontWeight="Bold" fontSize={themefonts.fontSM} color={messageColor}>
            {`${toastInfo.messageTitle}: `}
          </Text>
        ) : null}
        {toastInfo.message}
      </Text>
    </View>
  </View>
);

export const SnackbarView = ({ snackbar }: { snackbar: Snackbar }) => {
  const state = useSyncExternalStore(snackbar.subscribe, snackbar.getState);
  // A closing bar keeps its message while it slides out.
  const [shown, setShown] = useState<SnackbarState>();
  // Setting state while rendering makes React start over at once, so an outdated message is not
  // painted. The comparison ends the repetition, because the store hands out the same object until
  // something changes.
  if (state.open && shown !== state) setShown(state);
  // An estimate until the bar has been laid out; the length of the slide depends on it.
  const [height, setHeight] = useState(80);
  const place = useSharedValue(0);

  // Reopening during the slide out runs the cleanup, which keeps the old timer from removing the
  // new message.
  useEffect(() => {
    place.value = withTiming(state.open ? 1 : 0, state.open ? IN : OUT);
    if (state.open) return;
    const gone = setTimeout(() => setShown(undefined), OUT.duration);
    return () => clearTimeout(gone);
  }, [state.open, place]);

  const isTop = shown?.position === 'top';
  // The bar has to cross its own height and its distance from the edge: 80 + 30 moves it 110
  // points down at the bottom, 80 + 10 moves it 90 up at the top.
  const way = (height + (shown ? shown[shown.position] : 0)) * (isTop ? -1 : 1);
  const sliding = useAnimatedStyle(() => ({
    transform: [{ translateY: way * (1 - place.value) }],
  }));
  // Stands below the hooks, which must run in the same order in each render.
  if (!shown) return null;

  const { actionText, undoHandler, left, right, backgroundColor } = shown;
  // The click is logged before the handler runs, so an error in the handler does not lose the
  // event. Nothing here closes the bar.
  const act = () => {
    logClickEvent({
      short_desc: 'SnackbarClick',
      text: actionText,
      type: CLICK_EVENT_TYPE.PRIMARY,
      screen: 'Snackbar',
    });
    undoHandler();
  };
  return (
    <Animated.View
      accessibilityRole="alert"
      accessibilityLiveRegion="polite"
      onLayout={(event) => setHeight(event.nativeEvent.layout.height)}
      style={[
        styles.bar,
        { left, right, backgroundColor },
        isTop ? { top: shown.top } : { bottom: shown.bottom },
        sliding,
      ]}
    >
      <Message {...shown} />
      {actionText ? (
        <Touchable onPress={act} hitSlop={8} style={styles.action}>
          <Text
            fontWeight="SemiBold"
            fontSize={themefonts.fontSM}
            color={themeColor.velmorGreen}
            style={styles.actionText}
          >
            {actionText}
          </Text>
        </Touchable>
      ) : null}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 4,
    borderRadius: 8,
  },
  message: { flexDirection: 'row', alignItems: 'center', padding: 10, flexShrink: 1 },
  wide: { width: '95%' },
  icon: { width: 24, height: 24, alignSelf: 'center' },
  textBlock: { marginHorizontal: 8, flexShrink: 1 },
  text: { lineHeight: 20 },
  action: { paddingVertical: 10, paddingHorizontal: 12 },
  actionText: { textTransform: 'uppercase' },
});
