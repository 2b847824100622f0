/*
 * Shows a recommendation to link a credit card, with the merchant and the approximate amount on a
 * card below the text. The recommendation is looked up by the id in the route params, and without
 * one nothing is drawn. The main button logs a click and then opens the bank linking route; the
 * corner menu gets the id and `onDone` to remove the recommendation instead.
 */
import { StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { CurrencyNumberFormatWithOrWithoutDec } from '@/constants/helpers/money';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import type { ScreenProps } from '@/kit/navigation/types';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { logClickEvent } from '@/services/analytics/events';
import { ActionPicture } from './components/ActionPicture';
import { RemovalMenu } from './components/RemovalMenu';
import { findRecommendation } from './data/findRecommendation';
import { useOpenedWith } from './hooks/useOpenedWith';

/** The user pays the bill of a credit card that is not linked. */
export const LinkCreditCard = ({ navigation, route }: ScreenProps<'LinkCreditCard'>) => {
  const { id, onDone } = route.params;
  // Params carry no recommendation here, unlike on `AddExpenseScreen`, so the id is the one way to
  // find it.
  const recommendation = useOpenedWith(() => findRecommendation(id));
  if (!recommendation) return null;
  // These defaults stand in for undefined only. A missing amount is formatted as 0, and missing
  // texts become an empty object, so the reads of `p1`, `p2` and `merchant_name` below do not
  // throw.
  const { illustration_url, approx_value = 0, screen_content: texts = {} } = recommendation;
  const link = () => {
    logClickEvent({
      short_desc: '',
      text: 'Link Credit Card',
      type: CLICK_EVENT_TYPE.PRIMARY,
      screen: 'link_credit_card',
    });
    // The route opens on top of this screen, so going back from it returns here with the
    // recommendation still open.
    navigation.navigate('PlaidLink');
  };
  return (
    <VelmorScreen
      withBack
      withoutLogo
      rightCta={<RemovalMenu id={id} onDone={onDone} />}
      scrollableChildren
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="Link Credit Card"
      primaryButtonOnPress={link}
    >
      <ActionPicture
        Circle={assetIndex.CircleViolet}
        url={illustration_url}
        size={{ width: 105, height: 105 }}
      />
      <Text type="H6" fontWeight="SemiBold" accessibilityRole="header" style={styles.title}>
        Link credit card
      </Text>
      <Text color={themeColor.silver} style={styles.text}>
        {`${texts.p1 ?? ''}\n\n${texts.p2 ?? ''}`}
      </Text>
      <View style={styles.card}>
        <Text fontWeight="SemiBold" style={styles.name}>
          {texts.merchant_name}
        </Text>
        <Text type="H6" fontWeight="SemiBold" color={themeColor.offWhite}>
          {CurrencyNumberFormatWithOrWithoutDec(approx_value)}
        </Text>
      </View>
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({
  title: { marginBottom: 24 },
  text: { lineHeight: 20, paddingRight: 20 },
  card: {
    justifyContent: 'space-between',
    height: 110,
    marginTop: 20,
    padding: 16,
    borderRadius: 8.5,
    backgroundColor: themeColor.black80,
  },
  name: { lineHeight: 22 },
});
