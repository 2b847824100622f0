/*
 * Puts the screen of the income review together. `Review` gets the whole state from one hook and
 * hands it down by context, so the parts below take no props from it. The `screen` field of that
 * state picks the view: the list of one merchant, the list of all, or the cards, with a summary in
 * place of everything once all is reviewed. The category question is laid over whichever view is
 * on show.
 */
import { memo, type ReactNode, useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';
import { CARD_SCREENS } from '@/constants/classification';
import { countOf } from '@/constants/helpers/texts';
import { ColoredStatusBar } from '@/kit/ColoredStatusBar';
import { useIsLow } from '@/kit/hooks';
import type { ScreenProps } from '@/kit/navigation/types';
import { useIsInTransition } from '@/kit/navigation/useIsInTransition';
import { Text } from '@/kit/Text';
import { themeColor, themefonts } from '@/kit/theme';
import { SafeArea } from '@/kit/VelmorScreen/SafeArea';
import { useRoomForSnackbar } from '@/shared/ListViewHeaderSnackbar';
import { Taxonomy } from '@/shared/Taxonomy';
import { WaitForReview } from '@/shared/WaitForReview';
import { IncomeReviewComplete } from '../ReviewComplete/IncomeReviewComplete';
import { CardView } from './components/CardView';
import { Header } from './components/Header';
import { IncomeList } from './components/IncomeList';
import { SingleMerchantListView } from './components/SingleMerchantListView';
import { Snackbar } from './components/Snackbar';
import { PossibleIncomeCardsContext, usePossibleIncomeCardsContext } from './context';
import { usePossibleIncomeCards } from './hooks/usePossibleIncomeCards';

/**
 * Two of the screen names are also names of components imported above, hence the new ones here.
 */
const { IncomeList: LIST, SingleMerchantListView: MERCHANT_LIST } = CARD_SCREENS;

/** What stands around the cards follows a moment later: the next card never waits for it. */
const AroundTheCards = ({ children }: { children: ReactNode }) => (
  <PossibleIncomeCardsContext.Provider value={useDeferredValue(usePossibleIncomeCardsContext())}>
    {children}
  </PossibleIncomeCardsContext.Provider>
);

/**
 * `memo` is what makes the deferred context pay off. After a decision the page renders at once
 * with the old deferred value, and this part, having no props, is skipped; it is drawn again when
 * the new value arrives.
 */
const TopLine = memo(function TopLine() {
  const { screen, sortedPossibleDeposits } = usePossibleIncomeCardsContext();
  const isLow = useIsLow();
  // A room of 0 falls back to a top margin of 10 for the count below.
  const room = useRoomForSnackbar();
  return (
    <>
      <Header />
      <Snackbar />
      {screen === LIST ? null : (
        <Text
          fontSize={themefonts.font14}
          color={themeColor.silver}
          style={[reviewStyles.count, { marginTop: room || 10, marginBottom: isLow ? 8 : 20 }]}
        >
          {`${countOf(sortedPossibleDeposits.length, 'deposit')} pending`}
        </Text>
      )}
    </>
  );
});

/**
 * Going back from the question undoes the acceptance that led to it, so no deposit stays accepted
 * through a question that was left. It stands outside `AroundTheCards` and so reads the state
 * without delay. Once closed it is unmounted.
 */
const CategoryQuestion = () => {
  const review = usePossibleIncomeCardsContext();
  const { open, screen, depositIds } = review.taxonomyState;
  return open ? (
    <Taxonomy
      screen={screen}
      depositIds={depositIds}
      bucket={review.bucket}
      onBackPress={review.handleCardUndo}
      close={review.closeTaxonomy}
      onDone={review.onTaxonomyDone}
      setSingleCardListTaxnomoyApplicableForAll={review.setSingleCardListTaxnomoyApplicableForAll}
      hideSkip
      appScreen="PossibleIncomeCards"
    />
  ) : null;
};

/**
 * The list of one merchant replaces the status bar and top line too, while the other two views
 * share them. The question comes last, so it is drawn over the page.
 */
const PossibleIncomeCardsComp = () => {
  const { screen } = usePossibleIncomeCardsContext();
  return (
    <View style={reviewStyles.page}>
      <SafeArea style={reviewStyles.page}>
        {screen === MERCHANT_LIST ? (
          <SingleMerchantListView />
        ) : (
          <>
            <ColoredStatusBar backgroundColor={themeColor.darkViolet2} />
            <AroundTheCards>
              <TopLine />
            </AroundTheCards>
            {screen === LIST ? <IncomeList /> : <CardView />}
          </>
        )}
      </SafeArea>
      <CategoryQuestion />
    </View>
  );
};

const Review = (props: ScreenProps<'PossibleIncomeCards'>) => {
  const review = usePossibleIncomeCards(props);
  const isInTransition = useIsInTransition();
  // Both hooks stand above this return, since hooks have to run in the same order on each render.
  // The summary is outside the provider and cannot read the review context.
  if (review.screen === CARD_SCREENS.AllReviewed)
    return <IncomeReviewComplete screen="Incomereviewcomplete" isInTransition={isInTransition} />;
  return (
    <PossibleIncomeCardsContext.Provider value={review}>
      <PossibleIncomeCardsComp />
    </PossibleIncomeCardsContext.Provider>
  );
};

/** Where people decide which deposits are income. */
export const PossibleIncomeCards = (props: ScreenProps<'PossibleIncomeCards'>) => (
  <WaitForReview screen="PossibleIncomeCards">
    <Review {...props} />
  </WaitForReview>
);

/**
 * `overflow: 'hidden'` cuts off what reaches beyond the page, such as a card on its way out.
 */
const reviewStyles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: themeColor.black },
  count: { textAlign: 'center' },
});
