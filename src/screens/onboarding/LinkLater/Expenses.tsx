/*
 * Shows the expenses tab of a user who has no statements connected: a hint and two buttons. Both
 * presses are logged first; then one starts linking through `useLinkNow`, while the other sends an
 * event to the levels flow, which decides where to go.
 */
import { StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';
import { useLevelsSubscriber } from '@/flows/levels/context';
import { ButtonContainer } from '@/kit/BottomContainer';
import { PrimaryButton, TertiaryButton } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { SafeArea } from '@/kit/VelmorScreen/SafeArea';
import { logClickEvent } from '@/services/analytics/events';
import { useLinkNow } from './hooks/useLinkNow';

/**
 * These texts serve both as button labels and as the logged `text`, so a new wording also changes
 * what analytics receives.
 */
const LINK = 'Link now';
const EMAIL = 'Or email statements';

/** Without a bank there is no list yet, only the two ways to one. */
export const Expenses = () => {
  const { send } = useLevelsSubscriber();
  const linkNow = useLinkNow();

  const pressLink = () => {
    logClickEvent({
      short_desc: 'LinkNowExpensesTab',
      type: CLICK_EVENT_TYPE.PRIMARY,
      text: LINK,
    });
    linkNow();
  };
  const pressEmail = () => {
    logClickEvent({
      short_desc: 'EmailStatementExpensesTab',
      type: CLICK_EVENT_TYPE.TERTIARY,
      text: EMAIL,
    });
    // The event carries the screen to come back to; the flow test finds it again as the
    // `prevScreen` param of the ShareStatement route.
    send('EMAIL_STATEMENT', { prevScreen: APP_ROUTE_NAMES.LinkLater.UnLinkedScreen });
  };

  return (
    <SafeArea style={styles.screen}>
      <Text fontWeight="SemiBold" center accessibilityRole="header">
        All Expenses
      </Text>
      <View style={styles.middle}>
        <assetIndex.Analysing />
        <Text type="L" fontWeight="SemiBold" center style={styles.hint}>
          Connect statements to view your expenses
        </Text>
      </View>
      <ButtonContainer>
        <PrimaryButton title={LINK} onPress={pressLink} />
        <TertiaryButton title={EMAIL} onPress={pressEmail} />
      </ButtonContainer>
    </SafeArea>
  );
};

/**
 * `space-between` spreads the three children over the height: title at the top, buttons at the
 * bottom, picture and hint between them.
 */
const styles = StyleSheet.create({
  screen: {
    flex: 1,
    justifyContent: 'space-between',
    padding: 16,
    backgroundColor: themeColor.black,
  },
  middle: { alignItems: 'center' },
  hint: { maxWidth: 280, marginTop: 24 },
});
