/*
 * Gives the summary's screens a common frame: title bar, gate and scrolling content. The gate
 * stands around the content, so the review counts are read and the children mounted once the
 * figures have come through. If the period is half reviewed, a header above the scrolling part
 * leads to the remaining expenses.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { themeColor } from '@/kit/theme';
import { MARGIN_SIDE, VelmorScreen } from '@/kit/VelmorScreen';
import { ScreenScroll } from '@/kit/VelmorScreen/ScreenScroll';
import { usePeriodReview } from '../usePeriod';
import { ClassifyExpensesHeader } from './ClassifyExpensesHeader';
import { SummaryGate } from './SummaryGate';

/**
 * A component of its own so that its hook runs behind the gate. The header lies outside the
 * scrolling part and therefore stays in view while the figures scroll.
 */
const Content = ({ children }: { children: ReactNode }) => {
  const { isHalfReviewed, remainingExpenseToReview, goToPossibleCards } = usePeriodReview();
  return (
    <>
      {isHalfReviewed ? (
        <ClassifyExpensesHeader
          remainingExpenseToReview={remainingExpenseToReview}
          goToPossibleCards={goToPossibleCards}
        />
      ) : null}
      <ScreenScroll contentContainerStyle={styles.content}>{children}</ScreenScroll>
    </>
  );
};

type Props = { screen: string; title: string; children: ReactNode };

/** A screen of the summary's figures: nothing of it is drawn before they are there. */
export const SummaryFrame = ({ screen, title, children }: Props) => (
  <VelmorScreen
    withBack
    withoutLogo
    middleTitle={title}
    navBarStyle={styles.navBar}
    containerStyle={styles.edgeToEdge}
    runsToLowerEdge
  >
    <SummaryGate screen={screen}>
      <Content>{children}</Content>
    </SummaryGate>
  </VelmorScreen>
);

const styles = StyleSheet.create({
  navBar: { borderBottomWidth: 1, borderColor: themeColor.black80 },
  edgeToEdge: { marginHorizontal: 0 },
  content: { gap: 24, paddingHorizontal: MARGIN_SIDE, paddingVertical: 16, paddingBottom: 40 },
});
