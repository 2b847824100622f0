/*
 * Draws the chat as a window over a darkened screen, with header, messages, waiting animation,
 * input and a round close button. The owner holds the open state and the thread; this code asks
 * for closing through onChange(false). The motion hook keeps the window mounted while it shrinks
 * away, and it needs the window's measured height, which the layout callback feeds back to it. The
 * dark area, the close button and the hardware back button share one close routine, which lets a
 * visible keyboard leave first.
 */
import { useEffect } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { animationIndex } from '@/assets/animations';
import { useKeyboard } from '@/kit/BottomSheet';
import { useInsets } from '@/kit/BottomSheet/context';
import { SheetFrame } from '@/kit/BottomSheet/SheetFrame';
import { SheetPortal } from '@/kit/BottomSheet/SheetPortal';
import { Touchable } from '@/kit/Buttons';
import { useStable } from '@/kit/hooks/useStable';
import { Icon } from '@/kit/Icon';
import { themeColor } from '@/kit/theme';
import { Animation } from '@/platform/animation';
import { onHardwareBack } from '@/platform/hardwareBack';
import { ChatIcon } from './ChatIcon';
import { ChatInput } from './ChatInput';
import { ChatList } from './ChatList';
import { Header, type HeaderAction } from './Header';
import { type AskAiMessage, CHAT_ICON_MARGIN, CHAT_ICON_SIZE } from './thread';
import { useWindowMotion } from './useWindowMotion';

type Props = {
  isVisible: boolean;
  onChange: (isOpen: boolean) => void;
  headerAction?: HeaderAction;
  data: readonly AskAiMessage[];
  isSubmitting: boolean;
  onSubmit: (message: string) => void;
  /**
   * Offered while the thread holds nothing but the greeting. With two or more messages the field
   * gets an empty text instead, so a reopened chat does not suggest the first question again.
   */
  defaultMessage?: string;
};

/** The keyboard goes first, so that the window does not fall with it. */
const KEYBOARD_LEAVES_MS = 250;

const Window = (props: Props & { motion: ReturnType<typeof useWindowMotion> }) => {
  const { isVisible, onChange, headerAction, data, isSubmitting, onSubmit, motion } = props;
  const { top, bottom } = useInsets();
  const keyboard = useKeyboard({ isActive: isVisible });
  const { translateAnim, positionToTranslate } = keyboard;
  // Lifts the frame by the keyboard's animated offset. The factor comes from React state, not from
  // a shared value, so it has to be listed as a dependency for the style to pick up a new one.
  const aboveKeyboard = useAnimatedStyle(
    () => ({ bottom: translateAnim.value * positionToTranslate }),
    [positionToTranslate],
  );

  // The back button effect depends on close, so a new identity on each render would make it
  // unsubscribe and subscribe again each time.
  const { close } = useStable({
    close: () => {
      // Has to be read before the dismissal, which would otherwise already have changed the
      // answer.
      const isKeyboardShown = Keyboard.isVisible();
      Keyboard.dismiss();
      // The last argument is passed to onChange, so this is a delayed onChange(false). Without a
      // keyboard there is nothing to wait for and the window closes at once.
      if (isKeyboardShown) setTimeout(onChange, KEYBOARD_LEAVES_MS, false);
      else onChange(false);
    },
  });
  // The listener exists while the chat is open; what onHardwareBack returns serves as the effect's
  // cleanup. Returning true marks the press as handled, so that it does not also leave the screen.
  useEffect(() => {
    if (!isVisible) return;
    return onHardwareBack(() => {
      close();
      return true;
    });
  }, [isVisible, close]);

  return (
    <SheetFrame view={keyboard.bottomContainer} name="Ask AI" liftStyle={aboveKeyboard}>
      <Animated.View
        style={[StyleSheet.absoluteFill, styles.dark, { top: -top }, motion.darkening]}
      >
        <Touchable
          accessibilityLabel="Dismiss"
          logEvent={{ shortDesc: 'ask_ai_chat_closed' }}
          onPress={close}
          style={styles.fill}
        />
      </Animated.View>
      <View pointerEvents="box-none" style={[styles.room, { paddingBottom: bottom }]}>
        <Animated.View
          onLayout={({ nativeEvent }) => motion.setHeight(nativeEvent.layout.height)}
          style={[styles.window, motion.growing]}
        >
          <Header headerAction={headerAction} />
          <ChatList data={data} />
          {isSubmitting ? (
            <View accessibilityRole="progressbar" accessibilityLabel="Waiting for an answer">
              <Animation source={animationIndex.aiStarAnimation} style={styles.waiting} />
            </View>
          ) : null}
          <ChatInput
            isSubmitting={isSubmitting}
            defaultMessage={data.length > 1 ? '' : (props.defaultMessage ?? '')}
            onSubmit={({ message }) => onSubmit(message)}
          />
        </Animated.View>
        <ChatIcon accessibilityLabel="Close chat" title="close_chat" onPress={close}>
          <Icon type={Icon.TYPE.WRONG} color={themeColor.white} />
        </ChatIcon>
      </View>
    </SheetFrame>
  );
};

/** The chat window. It lies where sheets lie, so that notices still show above it. */
export const ChatBox = (props: Props) => {
  // The hook has to run before the early return below, since hooks must be called in the same
  // order on each render.
  const motion = useWindowMotion(props.isVisible);
  // Once the closing motion ends, the whole window unmounts, and with it any unsent text in the
  // input. The thread survives because the owner holds it.
  if (!motion.isShown) return null;
  return (
    <SheetPortal name="askAiChat">
      <Window {...props} motion={motion} />
    </SheetPortal>
  );
};

/** The close button stands on the window's lower edge. */
const OVERLAP = CHAT_ICON_SIZE / 2 + CHAT_ICON_MARGIN;

/**
 * The overlap is 56 / 2 + 8 = 36. Drawing the button's box up by that much, its own margin of 8
 * included, puts the button's centre on the window's lower edge. It then covers the lowest 28 of
 * the window, so a bottom padding of 24 + 28 = 52 leaves 24 free above it.
 */
const styles = StyleSheet.create({
  fill: { flex: 1, outlineOffset: -2 },
  dark: { backgroundColor: themeColor.black },
  room: { flex: 1, justifyContent: 'flex-end', paddingTop: 16 },
  window: {
    flexShrink: 1,
    marginHorizontal: 16,
    marginBottom: -OVERLAP,
    paddingBottom: 24 + CHAT_ICON_SIZE / 2,
    borderWidth: 1,
    borderColor: themeColor.velmorGreen8,
    borderRadius: 8,
    backgroundColor: themeColor.offBlack,
  },
  waiting: { width: 44, height: 20, marginLeft: 16 },
});
