/*
 * Shows the messages in a scrolling column and moves to the end whenever the content changes size.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { ChatMessage } from './ChatMessage';
import type { AskAiMessage } from './thread';

/** Stays at the newest message. */
export const ChatList = ({ data }: { data: readonly AskAiMessage[] }) => {
  // The scroll runs a frame later, so the list may have unmounted by then and the ref may be null.
  const list = useRef<ScrollView>(null);
  return (
    <ScrollView
      ref={list}
      alwaysBounceVertical={false}
      keyboardShouldPersistTaps="handled"
      accessibilityLiveRegion="polite"
      onContentSizeChange={() =>
        requestAnimationFrame(() => list.current?.scrollToEnd({ animated: true }))
      }
      style={styles.list}
      contentContainerStyle={styles.content}
    >
      {data.map((message, index) => (
        <ChatMessage key={index} {...message} />
      ))}
    </ScrollView>
  );
};

/**
 * A short thread takes just the height it needs; a long one shrinks to the room left and scrolls.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 0, flexShrink: 1 },
  content: { gap: 8, paddingTop: 24, paddingHorizontal: 16, paddingBottom: 8 },
});
