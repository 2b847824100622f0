/*
 * Turns a message into blocks of text and draws them one below the other, with links that open on
 * a press. Whatever the author, the text takes the same shape of blocks and parts, so the drawing
 * code needs no second path.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CpaMessage } from '@/contract/records/cpa';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { openLink } from '@/platform/links';
import { readMessageHtml, type TextBlock, type TextPart } from './messageHtml';

/**
 * A link that cannot be opened is passed over silently; without the catch it would become an
 * unhandled rejection.
 */
const open = (address: string) => {
  openLink(address).catch(() => undefined);
};

/**
 * Plain text is returned as a bare string, which React Native accepts because Block places it
 * inside a Text.
 */
const Part = ({ text, href }: TextPart) =>
  href ? (
    <Text
      accessibilityRole="link"
      type="BASE"
      color={themeColor.velmorGreen}
      onPress={() => open(href)}
      style={styles.link}
    >
      {text}
    </Text>
  ) : (
    text
  );

const Block = ({ marker, parts }: TextBlock) => (
  <View style={styles.block}>
    {marker ? <Text type="BASE">{marker}</Text> : null}
    <Text type="BASE" style={styles.text}>
      {parts.map((part, index) => (
        <Part key={index} {...part} />
      ))}
    </Text>
  </View>
);

/** Accountants write simple HTML; what the user wrote stands there letter by letter. */
export const MessageText = ({ message, author_type }: CpaMessage) => {
  // Parsing is repeated when the text or its author changes, not on each render.
  const blocks = useMemo(
    () =>
      author_type === 'END_USER' ? [{ parts: [{ text: message }] }] : readMessageHtml(message),
    [message, author_type],
  );
  return (
    <View style={styles.blocks}>
      {blocks.map((block, index) => (
        <Block key={index} {...block} />
      ))}
    </View>
  );
};

/**
 * The shrinking text style lets a long list item wrap beside its marker instead of running out of
 * the row.
 */
const styles = StyleSheet.create({
  blocks: { gap: 8 },
  block: { flexDirection: 'row', gap: 8 },
  text: { flexShrink: 1 },
  link: { textDecorationLine: 'underline' },
});
