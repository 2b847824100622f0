/*
 * Draws one chat message as a bubble with a small tail, with colours, side and icon depending on
 * who wrote it.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { type AskAiMessage, ROLE_TYPES } from './thread';

/**
 * Fills a box of 20 by 10: down the left edge, then curving back up to the right. The upright edge
 * is thus on the left, as received messages need it.
 */
const TAIL = 'M0 0V10L9.83 2.98C12.54 1.04 15.79 0 19.13 0Z';

/** The tail under the bubble's square corner. */
const MessageBoxTip = ({ isReceivedMessage }: { isReceivedMessage: boolean }) => (
  <Svg width={20} height={10} style={!isReceivedMessage && styles.tailAtRight}>
    <Path d={TAIL} fill={isReceivedMessage ? themeColor.velmorGreen20 : themeColor.offWhite} />
  </Svg>
);

/**
 * The list spreads each message into props, so memo compares two strings. Adding a message
 * therefore does not draw the earlier ones again.
 */
export const ChatMessage = memo(function ChatMessage({ content, role }: AskAiMessage) {
  // Any role other than the assistant's is drawn as the user's own message, on the right.
  const isReceivedMessage = role === ROLE_TYPES.ASSISTANT;
  return (
    <View style={[styles.message, !isReceivedMessage && styles.sent]}>
      <View style={[styles.bubble, isReceivedMessage ? styles.received : styles.own]}>
        {isReceivedMessage ? (
          <View style={styles.icon}>
            <Icon type={Icon.TYPE.ICON_AI} size="XS" color={themeColor.offWhite} />
          </View>
        ) : null}
        <Text
          type="S"
          color={isReceivedMessage ? themeColor.offWhite : themeColor.offBlack}
          style={styles.text}
        >
          {content}
        </Text>
      </View>
      <MessageBoxTip isReceivedMessage={isReceivedMessage} />
    </View>
  );
});

/**
 * Each kind of bubble has one square lower corner, where its tail joins. For sent messages the
 * tail is mirrored with scaleX -1, which puts its upright edge on the right. Text may shrink and
 * the icon may not, so a long message wraps beside an icon of full size.
 */
const styles = StyleSheet.create({
  message: { alignItems: 'flex-start', maxWidth: '90%', alignSelf: 'flex-start' },
  sent: { alignItems: 'flex-end', alignSelf: 'flex-end' },
  bubble: { flexDirection: 'row', gap: 8, padding: 12, borderRadius: 8 },
  received: { backgroundColor: themeColor.velmorGreen20, borderBottomLeftRadius: 0 },
  own: { backgroundColor: themeColor.offWhite, borderBottomRightRadius: 0 },
  icon: { flexShrink: 0 },
  text: { flexShrink: 1 },
  tailAtRight: { transform: [{ translateX: 1 }, { scaleX: -1 }] },
});
