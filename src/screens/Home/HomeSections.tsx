/*
 * Stacks the sections of the home in a fragment, so the parent's layout applies to them directly.
 * The figures come in through home, while navigation is fetched once here and handed to the
 * sections that take it as a prop.
 */
import { useAppNavigation } from '@/common/navigation/useAppNavigation';
import { ExpensesToReview } from './components/ExpensesToReview';
import { Recommendations } from './components/Recommendations';
import { Summaries } from './components/Summaries';
import { TopCategories } from './components/TopCategories';
import type { HomeFigures } from './hooks/useHomeScreen';

export type HomeSectionsProps = {
  home: HomeFigures;
  /**
   * Passed on to Summaries, so the overlay's state stays with the parent.
   */
  openDisclaimer: (isOpen: boolean) => void;
};

/** What the home shows, from top to bottom. A section without anything to say draws nothing. */
export const HomeSections = ({ home, openDisclaimer }: HomeSectionsProps) => {
  const navigation = useAppNavigation();
  return (
    <>
      <Summaries openDisclaimerOverlay={openDisclaimer} />
      <TopCategories navigation={navigation} />
      <ExpensesToReview stats={home.expenseStats} unreadAnswers={home.numberOfUnreadCPAqueries} />
      <Recommendations
        navigation={navigation}
        totalPossibleAmount={home.expenseStats.totalPossibleAmt}
      />
    </>
  );
};
