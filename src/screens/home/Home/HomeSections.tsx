import { memo } from 'react';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import {
  AwareViewWithEvent,
  isReferAndEarnEnabled,
  REFER_AND_EARN_FLOWS,
} from '@/shared/ReferAndEarn';
import { ActionCardSlot } from './ActionCenter/components/ActionCardSlot';
import { useActionCenterManager } from './ActionCenter/hooks/useActionCenterManager';
import { BankAlert } from './BankAlert';
import { CPAReportIntroCard } from './CpaReport/CPAReportIntroCard';
import { CpaReportProgressCard } from './CpaReport/CpaReportProgressCard';
import { ExpensesToReview } from './components/ExpensesToReview';
import { Recommendations } from './components/Recommendations';
import { Summaries } from './components/Summaries';
import { TopCategories } from './components/TopCategories';
import { FinancialTrackerCard } from './FinancialTracker/FinancialTrackerCard';
import { FinancialTrackerSetupCard } from './FinancialTracker/FinancialTrackerSetupCard';
import type { HomeFigures } from './hooks/useHomeScreen';

export type HomeSectionsProps = {
  home: HomeFigures;
  openDisclaimer: (isOpen: boolean) => void;
};

/** What the home shows, from top to bottom. A section without anything to say draws nothing. */
export const HomeSections = memo(({ home, openDisclaimer }: HomeSectionsProps) => {
  const navigation = useAppNavigation();
  const { actionSlotProps, allActionCardDone, ...actions } = useActionCenterManager({
    actionSlotsCount: 3,
  });
  const [first, second, third] = actionSlotProps;
  return (
    <>
      <BankAlert bankData={home.uniqueProblematicBanks} navigation={navigation} />
      <Summaries openDisclaimerOverlay={openDisclaimer} />
      <ActionCardSlot slotId={1} {...first} {...actions} allActionCardDone={allActionCardDone} />
      <CPAReportIntroCard />
      <FinancialTrackerSetupCard />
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
});
