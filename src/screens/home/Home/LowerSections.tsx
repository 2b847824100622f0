/*
 * Draws the lower half of the home from figures and action center state that HomeSections passes
 * in, so it starts no action center of its own. Its order on screen is the order of the elements,
 * with the second and third action cards set between the other sections.
 */
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import {
  AwareViewWithEvent,
  isReferAndEarnEnabled,
  REFER_AND_EARN_FLOWS,
} from '@/shared/ReferAndEarn';
import { ActionCardSlot } from './ActionCenter/components/ActionCardSlot';
import type { useActionCenterManager } from './ActionCenter/hooks/useActionCenterManager';
import { CpaReportProgressCard } from './CpaReport/CpaReportProgressCard';
import { ExpensesToReview } from './components/ExpensesToReview';
import { Recommendations } from './components/Recommendations';
import { TopCategories } from './components/TopCategories';
import { FinancialTrackerCard } from './FinancialTracker/FinancialTrackerCard';
import type { HomeFigures } from './hooks/useHomeScreen';

/**
 * The hook is imported as a type only, so its return type is followed here without adding a
 * runtime import.
 */
type Props = { home: HomeFigures; actionCenter: ReturnType<typeof useActionCenterManager> };

/** Below the lower edge of any phone when the app starts. */
export const LowerSections = ({ home, actionCenter }: Props) => {
  const navigation = useAppNavigation();
  // allActionCardDone is taken out so that the spread does not hand it to these cards; the first
  // card in HomeSections gets it explicitly. What is left in actions goes to both slots alike.
  const { actionSlotProps, allActionCardDone: _, ...actions } = actionCenter;
  // The first entry is skipped because HomeSections already shows it. Slot ids are not indices:
  // entry 1 goes to slot 3 and entry 2 to slot 5.
  const [, second, third] = actionSlotProps;
  return (
    <>
      <TopCategories navigation={navigation} />
      <FinancialTrackerCard />
      <ExpensesToReview stats={home.expenseStats} unreadAnswers={home.numberOfUnreadCPAqueries} />
      <ActionCardSlot slotId={3} {...second} {...actions} />
      <CpaReportProgressCard />
      <Recommendations
        navigation={navigation}
        totalPossibleAmount={home.expenseStats.totalPossibleAmt}
      />
      <ActionCardSlot slotId={5} {...third} {...actions} />
      {isReferAndEarnEnabled() ? (
        <AwareViewWithEvent flow={REFER_AND_EARN_FLOWS.HOME_SCREEN} />
      ) : null}
    </>
  );
};
