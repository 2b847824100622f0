/*
 * Shows one payment page as a card with its title and address, and opens it on a press. A page
 * that opened is logged as a click, and an error while opening is reported with the title and link
 * concerned.
 */
import { StyleSheet, View } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { logClickEvent } from '@/services/analytics/events';
import { captureSentryEvent } from '@/services/analytics/sinks';
import { openWebPage } from '@/services/openWebPage';

export type PaymentLink = { title: string; link: string };

/**
 * The click is logged after the attempt and only if openWebPage returned a truthy result, so
 * failed attempts do not count as visits.
 */
const openLink = ({ title, link }: PaymentLink) => {
  // Anything can be thrown in JavaScript, so a value that is not an Error is turned into text for
  // the report.
  const hasOpened = openWebPage(link, (error) =>
    captureSentryEvent('ClickPaymentLinkFailed', {
      errorMessage: error instanceof Error ? error.message : String(error),
      text: title,
      url: link,
    }),
  );
  if (!hasOpened) return;
  logClickEvent({
    short_desc: 'pay_now_taxes',
    type: CLICK_EVENT_TYPE.PRIMARY,
    text: 'Pay Now',
    extraParams: { tax_type: title },
  });
};

export const TaxPaymentLinkView = (props: PaymentLink) => (
  <Touchable accessibilityRole="link" onPress={() => openLink(props)} style={linkStyles.card}>
    <View style={linkStyles.texts}>
      <Text fontWeight="SemiBold">{props.title}</Text>
      <Text type="S" color={themeColor.silver}>
        {props.link}
      </Text>
    </View>
    <Icon type={Icon.TYPE.EXTERNAL_LINK} color={themeColor.velmorGreen} />
  </Touchable>
);

const linkStyles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    borderRadius: 12,
    backgroundColor: themeColor.black90,
  },
  texts: { flex: 1, gap: 4 },
});
