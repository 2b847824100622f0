/*
 * Lays out the upper home sections and hands the rest to LowerSections, whose code is imported
 * separately. The action center hook runs once here, and its whole result is passed down, so the
 * card in this part and the two further below share one state. The component is memoised and
 * renders again when home, openDisclaimer or something its own hooks read changes.
 */
import { memo } from 'react';
import { LateSection } from '@/kit/LateCode';
import { loadedAtFirstVisit } from '@/kit/navigation/loadedAtFirstVisit';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { ActionCardSlot } from './ActionCenter/components/ActionCardSlot';
import { useActionCenterManager } from './ActionCenter/hooks/useActionCenterManager';
import { BankAlert } from './BankAlert';
import { CPAReportIntroCard } from './CpaReport/CPAReportIntroCard';
import { Summaries } from './components/Summaries';
import { FinancialTrackerSetupCard } from './FinancialTracker/FinancialTrackerSetupCard';
import type { HomeFigures } from './hooks/useHomeScreen';

export type HomeSectionsProps = {
  home: HomeFigures;
  openDisclaimer: (isOpen: boolean) => void;
};

/**
 * The loader expects a default export, so the named one is wrapped under that key. Renaming
 * LowerSections means changing it here too.
 */
const lower = loadedAtFirstVisit(
  async () => ({ default: (await import('./LowerSections')).LowerSections }),
  LateSection,
);

/** What the home shows, from top to bottom. A section without anything to say draws nothing. */
export const HomeSections = memo(({ home, openDisclaimer }: HomeSectionsProps) => {
  const navigation = useAppNavigation();
  // Three slots are filled: index 0 is used here as slot 1, while LowerSections shows index 1 as
  // slot 3 and index 2 as slot 5. The count must cover all of them.
  const actionCenter = useActionCenterManager({ actionSlotsCount: 3 });
  const { actionSlotProps, allActionCardDone, isFirstLoad, ...actions } = actionCenter;
  // Who has expenses to review has a card. For others it would be a hole that closes again.
  const isCardComing = isFirstLoad && home.expenseStats.toReviewPossible > 0;
  return (
    <>
      <BankAlert bankData={home.uniqueProblematicBanks} navigation={navigation} />
      <Summaries openDisclaimerOverlay={openDisclaimer} />
      <ActionCardSlot
        slotId={1}
        {...actionSlotProps[0]}
        {...actions}
        allActionCardDone={allActionCardDone}
        isCardComing={isCardComing}
      />
      <CPAReportIntroCard />
      <FinancialTrackerSetupCard />
      <lower.component home={home} actionCenter={actionCenter} />
    </>
  );
});
