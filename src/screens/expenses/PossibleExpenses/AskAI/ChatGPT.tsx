/*
 * Joins the conversation state to its two views, the button that opens the chat and the chat
 * window. Messages go from the window to the conversation hook, and the grown thread comes back as
 * the window's data. Open state and conversation are separate: closing the window leaves the
 * thread as it is, and reopening continues it.
 */
import { StyleSheet } from 'react-native';
import { animationIndex } from '@/assets/animations';
import { Animation } from '@/platform/animation';
import { ChatBox } from './ChatBox';
import { ChatIcon } from './ChatIcon';
import type { HeaderAction } from './Header';
import { QUERY_TYPE } from './thread';
import { useConversation } from './useConversation';

type Props = {
  /** Whether the chat button has a place on the screen. */
  isVisible: boolean;
  /** Each change to true starts a new conversation. */
  isChatInitiated: boolean;
  queryType: string;
  queryData: object;
  /**
   * Controlled by the owner: the button and the window merely ask for a change through onChange.
   */
  isOpened: boolean;
  onChange: (isOpen: boolean) => void;
  defaultMessage?: string;
  headerAction?: HeaderAction;
};

const Chat = (props: Props) => {
  const { isVisible, isChatInitiated, isOpened, onChange, defaultMessage, headerAction } = props;
  // Called here and not inside the window, which unmounts when closed and would lose the thread
  // and any answer still on its way.
  const { thread, isSubmitting, send } = useConversation(props);
  return (
    <>
      {isVisible ? (
        <ChatIcon
          isVisible={isChatInitiated}
          accessibilityLabel="Open chat"
          title="open_chat"
          onPress={() => onChange(true)}
        >
          <Animation source={animationIndex.aiStarAnimation} style={styles.star} />
        </ChatIcon>
      ) : null}
      <ChatBox
        isVisible={isOpened}
        onChange={onChange}
        headerAction={headerAction}
        data={thread}
        isSubmitting={isSubmitting}
        onSubmit={send}
        defaultMessage={defaultMessage}
      />
    </>
  );
};

/** A chat with the A.I. about what its owner says. */
export const ChatGPT = Object.assign(Chat, { QUERY_TYPE });

const styles = StyleSheet.create({ star: { width: 24, height: 24 } });
