/*
 * Draws one message as a bubble: its text, then a button if the message carries one, then the
 * document's name if the message is about a document. The text is left to MessageText, which
 * treats it according to its author. The button's press is logged with the message and the kind of
 * question before the app moves on.
 */
import { StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { getDocType } from '@/constants/cpa';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import type { CpaMessage } from '@/contract/records/cpa';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { logClickEvent } from '@/services/analytics/events';
import { LinkButton } from '../LinkButton';
import { MessageText } from './MessageText';

/**
 * The query type goes into the click log alone, and the tax year into the name of the document;
 * neither changes the message text.
 */
type Props = { message: CpaMessage; queryType?: string; taxYear?: number };

/**
 * Turns the button details of a message into a link within the app.
 */
const ActionLink = ({ message, queryType }: Props) => {
  const details = message.extra_data?.button_details;
  // Covers a message without extra data, one without button details and one whose button has an
  // empty text: each draws no link.
  if (!details?.button_text) return null;
  const { button_text, deeplink, is_disabled } = details;
  // A disabled link stays visible in silver, so the reader still sees which step the message
  // speaks of.
  const color = is_disabled ? themeColor.silver : themeColor.velmorGreen;
  return (
    <LinkButton
      Component={Touchable}
      to={deeplink}
      disabled={is_disabled}
      style={styles.action}
      onPress={({ navigateToDeeplink }) => {
        // The log entry is made before navigating, while this message is still the one on screen.
        // It carries the raw message text, including any HTML in it.
        logClickEvent({
          short_desc: 'chat_cta_clicked',
          type: CLICK_EVENT_TYPE.TERTIARY,
          text: button_text,
          extraParams: {
            query_type: queryType,
            CTA_text: button_text,
            CTA_deeplink: deeplink,
            CTA_message: message.message,
            sent_by: message.author_type,
          },
        });
        // LinkButton supplies this function for the address given as its target, so the handler
        // needs no navigation of its own.
        navigateToDeeplink();
      }}
    >
      <Text type="BASE" fontWeight="SemiBold" color={color}>
        {button_text}
      </Text>
      <Icon type={Icon.TYPE.CHEVRON_RIGHT} size="XS" color={color} />
    </LinkButton>
  );
};

/** One message with what belongs to it: a way on within the app, or the document it is about. */
export const MessageBubble = ({ message, queryType, taxYear }: Props) => (
  <View style={styles.bubble}>
    <MessageText {...message} />
    <ActionLink message={message} queryType={queryType} />
    {message.type === 'DOCUMENT_PROOF' ? (
      <View style={styles.document}>
        <assetIndex.ReviewEsignDoc width={32} height={32} />
        <Text type="S" style={styles.documentName}>
          {getDocType(message.extra_data?.doc_type, taxYear)}
        </Text>
      </View>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  bubble: { gap: 12, padding: 16, borderRadius: 12, backgroundColor: themeColor.black80 },
  action: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 24 },
  document: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingTop: 12,
    borderTopWidth: 1,
    borderTopColor: themeColor.black60,
  },
  documentName: { flex: 1 },
});
