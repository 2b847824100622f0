/*
 * Lays out the summary for a year that has income: the total, the trend, the categories, what is
 * left to review and the links to other lists. The deposits come from useDepositPiles, while the
 * reminders are handed in by the screen, so the offer in the total and the link to the list follow
 * the same answer. The section for review is left out when no deposit is possible income.
 */
import { View } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { ListCard } from '@/kit/FormKit/ListCard';
import { useShieldedTurns } from '@/kit/Layers';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { ViewportScrollView } from '@/kit/Viewport';
import { logClickEvent } from '@/services/analytics/events';
import { HaveSuggestions } from '@/shared/HaveSuggestions';
import {
  AwareViewWithEvent,
  isReferAndEarnEnabled,
  REFER_AND_EARN_FLOWS,
} from '@/shared/ReferAndEarn';
import { useSelector } from '@/store/useSelector';
import { useDepositPiles } from '../../hooks/useDepositPiles';
import type { KnownReminders } from '../hooks/useIncomeReminders';
import { summaryStyles } from '../summaryStyles';
import { DepositsToReview } from './DepositsToReview';
import { IncomeByCategory } from './IncomeByCategory';
import { MonthlyIcome } from './MonthlyIcome';
import { TotalIncome } from './TotalIncome';

const SCREEN = 'Incometracker';
const ICONS = {
  deposits: { type: 'DEPOSTIS', color: themeColor.silver },
  reminders: { type: 'MANAGE_REMINDERS', color: themeColor.silver },
} as const;
const REMINDERS_LOG = { shortDesc: 'income_reminders' };
const SUGGESTIONS = {
  description: 'Your feedback helps us enhance your income tracking experience.',
};

/**
 * The link to the reminders is hidden only when there are known to be none, so a failed request
 * does not cut off the way to them.
 */
const Links = ({ hasNoReminders }: { hasNoReminders: boolean }) => {
  const { navigate } = useAppNavigation();
  const openDeposits = () => {
    logClickEvent({
      short_desc: 'view_all_deposits_cta',
      type: CLICK_EVENT_TYPE.TERTIARY,
      text: 'View all deposits',
      screen: SCREEN,
    });
    // Unlike a push, navigate does not put a second copy on top when that screen is already in
    // front.
    navigate('AllDeposits');
  };
  return (
    <View style={summaryStyles.links}>
      <ListCard title="View all deposits" leftIcon={ICONS.deposits} onPress={openDeposits} />
      {hasNoReminders ? null : (
        <ListCard
          title="Income reminders"
          leftIcon={ICONS.reminders}
          logEvent={REMINDERS_LOG}
          onPress={() => navigate('IncomeRemindersList')}
        />
      )}
      <HaveSuggestions bottomSheet={SUGGESTIONS} />
    </View>
  );
};

/**
 * The year is part of the keys of the trend and category cards, so another year mounts them
 * afresh. Without that, the category card would carry its view mode, selected category and open
 * sheet over to the new year. The prefixes keep the two keys apart, as both cards have the same
 * parent.
 */
export const IncomeSummary = ({ reminders }: { reminders: KnownReminders }) => {
  const appYear = useSelector((state) => state.appYear);
  const { income, possible } = useDepositPiles();
  // While the list is unknown the length is undefined, which is not 0. Loading and failure
  // therefore do not count as having no reminders.
  const hasNoReminders = reminders.incomeReminders?.length === 0;
  // An offer then comes above the other cards.
  useShieldedTurns(hasNoReminders);
  return (
    <ViewportScrollView contentContainerStyle={summaryStyles.content}>
      <TotalIncome incomeTxns={income} reminders={reminders} />
      <View style={summaryStyles.cards}>
        <MonthlyIcome key={`trend${appYear}`} />
        <IncomeByCategory key={`categories${appYear}`} incomeTxns={income} />
        {isReferAndEarnEnabled() ? (
          <AwareViewWithEvent flow={REFER_AND_EARN_FLOWS.INCOME_TRACKER} />
        ) : null}
      </View>
      {possible.length > 0 ? (
        <View style={summaryStyles.section}>
          <Text type="L" fontWeight="SemiBold" accessibilityRole="header" level={2}>
            Deposits to review
          </Text>
          <DepositsToReview screen={SCREEN} />
        </View>
      ) : null}
      <Links hasNoReminders={hasNoReminders} />
    </ViewportScrollView>
  );
};
