/*
 * Lays out the home screen for users without linked expenses: a greeting, a card that leads to
 * linking, a deduction summary, a tax tip and three inactive piles. On mount it requests the link
 * token, and on each focus it reports the screen as opened. Two actions lead away from here, both
 * logged first: the card starts linking, and the first pile opens an explanation.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { APP_CURR_YEAR } from '@/constants/years';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { SafeArea } from '@/kit/VelmorScreen/SafeArea';
import { fetchPlaidLinkTokenIfNeeded } from '@/services/actions/linkToken';
import { logClickEvent, trackScreenOpen } from '@/services/analytics/events';
import { getName } from '@/services/userName';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { useLinkNow } from '../hooks/useLinkNow';
import { ExpenseToReviewNotActive } from './ExpenseToReviewNotActive';
import { LINK_ACCOUNT_CARD, LinkLaterActionCard } from './LinkLaterActionCard';
import { StaticDeductionSummary } from './StaticDeductionSummary';
import { TaxTip } from './TaxTip';

/**
 * Level 2 marks these as section headings for screen readers, below the screen's main one.
 */
const Headline = ({ text }: { text: string }) => (
  <Text fontWeight="SemiBold" accessibilityRole="header" level={2} style={styles.headline}>
    {text}
  </Text>
);

export const HomeScreenV2 = () => {
  // The greeting joins both names with a space and trims the result, so an empty last name leaves
  // no space at the end.
  const { firstName, lastName } = useSelector(getName);
  const navigation = useAppNavigation();
  const linkNow = useLinkNow();
  // The link opens faster when its token is there already.
  useEffect(() => void dispatch(fetchPlaidLinkTokenIfNeeded()), []);
  // Runs whenever the screen gains focus, so coming back from another tab counts as well. The
  // empty dependency list keeps the callback the same; a new one on each render would report again
  // while the screen is in focus.
  useFocusEffect(useCallback(() => trackScreenOpen('LLv2_homescreen'), []));

  // Logs before linking starts, so the click is recorded whatever comes of the linking. The logged
  // text is fixed here and differs from the button's own label.
  const pressCard = () => {
    logClickEvent({
      short_desc: 'LLv2_homescreen_first_action_card',
      text: 'Connect Accounts',
      type: CLICK_EVENT_TYPE.PRIMARY,
    });
    linkNow();
  };

  // Serves the first pile only. The other two get no handler and are therefore dimmed and cannot
  // be pressed.
  const explain = () => {
    logClickEvent({
      short_desc: 'LLv2_homescreen_possible',
      text: 'Classify Possible Deductions',
      type: CLICK_EVENT_TYPE.CARD,
    });
    navigation.navigate('UnlinkedHowItWorks');
  };

  // The titles of the three piles also select their looks in `ExpenseToReviewNotActive`. Rewording
  // "CPA" or "Later" here alone would make that row fall back to the common drawing and strip.
  return (
    <SafeArea style={styles.screen}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <View style={styles.header}>
          <View style={styles.greeting}>
            <Text type="S">Welcome</Text>
            <Text
              type="H6"
              fontWeight="Bold"
              color={themeColor.velmorGreen}
              numberOfLines={1}
              accessibilityRole="header"
            >
              {`${firstName} ${lastName}`.trim()}
            </Text>
          </View>
          <View style={styles.year}>
            <Text type="S" fontWeight="SemiBold">
              {APP_CURR_YEAR}
            </Text>
          </View>
        </View>
        <LinkLaterActionCard cardData={LINK_ACCOUNT_CARD} handleOnButtonPress={pressCard} />
        <StaticDeductionSummary />
        <Headline text="Custom tips for your tax needs:" />
        <TaxTip />
        <Headline text="No expenses added to review" />
        <ExpenseToReviewNotActive
          title="Classify Possible Deductions"
          subTitle="No expense added"
          onPress={explain}
        />
        <ExpenseToReviewNotActive title="CPA" subTitle="Ask CPA a question on taxes" />
        <ExpenseToReviewNotActive title="Later" subTitle="No expense added" />
      </ScrollView>
    </SafeArea>
  );
};

/**
 * The larger bottom padding leaves room below the last pile when the content is scrolled to its
 * end.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: themeColor.defaultBGColor },
  content: { padding: 16, paddingBottom: 32 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 16, marginBottom: 20 },
  greeting: { flex: 1 },
  year: {
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: themeColor.black70,
    backgroundColor: themeColor.black90,
  },
  headline: { marginTop: 32, marginBottom: 16 },
});
