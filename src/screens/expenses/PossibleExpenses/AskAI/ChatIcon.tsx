/*
 * Draws the round, gradient-edged button that both opens and closes the chat, with its content
 * supplied by the caller.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/kit/Buttons';
import { themeColor } from '@/kit/theme';
import { CHAT_ICON_MARGIN, CHAT_ICON_SIZE } from './thread';

type Props = {
  accessibilityLabel: string;
  onPress: () => void;
  /** The text of its click event. */
  title: string;
  /** Hidden, it keeps its place. */
  isVisible?: boolean;
  children: ReactNode;
};

/**
 * The label, the title and the press handler stay together in button and are passed on to
 * Touchable unchanged.
 */
export const ChatIcon = ({ isVisible = true, children, ...button }: Props) => {
  // An empty view of the same size and margins stands in, so the layout around it does not jump
  // when the button appears. It cannot be pressed and has no label.
  if (!isVisible) return <View style={styles.place} />;
  return (
    <Touchable {...button} logEvent={{ shortDesc: 'ask_ai_chat_icon' }} style={styles.place}>
      <LinearGradient
        colors={[themeColor.velmorGreen, themeColor.velmorYellow]}
        start={{ x: 0, y: 0.5 }}
        end={{ x: 1, y: 0.5 }}
        style={styles.ring}
      >
        <View style={styles.disc}>{children}</View>
      </LinearGradient>
    </Touchable>
  );
};

/**
 * The gradient shows as a thin ring because its padding of 1 leaves the dark disc 56 - 2 = 54
 * wide. Size and margin are shared constants, since the chat window computes its overlap from
 * them.
 */
const styles = StyleSheet.create({
  place: {
    alignSelf: 'center',
    width: CHAT_ICON_SIZE,
    height: CHAT_ICON_SIZE,
    marginVertical: CHAT_ICON_MARGIN,
    borderRadius: CHAT_ICON_SIZE / 2,
    backgroundColor: themeColor.defaultBGColor,
  },
  ring: { flex: 1, padding: 1, borderRadius: CHAT_ICON_SIZE / 2 },
  disc: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: CHAT_ICON_SIZE / 2,
    backgroundColor: themeColor.black120,
  },
});
