/*
 * Shows one bucket of recommendations, as a carousel or as a notice that there are none, and
 * carries out what a card asks for. Following a card opens the screen for its type, removing it
 * opens a drawer, and marking it for later is dispatched at once. Both the opened screen and the
 * drawer get `onDone`, which raises `doneCount`; the carousel takes the new number as the sign
 * that such a step is finished.
 */
import { useIsFocused } from '@react-navigation/native';
import { useReducer, useState } from 'react';
import type { RecommendationId, RecommendationRecord } from '@/contract/records/recommendations';
import { useStable } from '@/kit/hooks/useStable';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { VelmorScreen } from '@/kit/VelmorScreen';
import {
  getRecommendationsMarkedLater,
  removeRecommendation,
} from '@/services/transactions/recommendations';
import { isReferAndEarnEnabled } from '@/shared/ReferAndEarn';
import {
  NoRecommendations,
  RemoveRecommendationDrawer,
  type ShownRecommendation,
  useTaxRecommendations,
} from '@/shared/TaxRecommendations';
import { RECOMMENDATION_BUCKETS } from '@/store/slices/transactionsData';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { getCardAction } from '../data/cardActions';
import { Carousel } from './Carousel';
import { RecommendationRightIcon } from './RecommendationRightIcon';

type Props = {
  bucket: RecommendationRecord['bucket'];
  firstItem: number;
  expenseCategories?: readonly string[];
  onBack: () => void;
  onOpenLater: () => void;
};

/** The recommendations of one pile: those to act on now, or those marked for later. */
export const Pile = ({ bucket, firstItem, expenseCategories, onBack, onOpenLater }: Props) => {
  const navigation = useAppNavigation();
  const isFocused = useIsFocused();
  const isNormal = bucket === RECOMMENDATION_BUCKETS.NORMAL;
  const { recommendationsToShow } = useTaxRecommendations(bucket, expenseCategories);
  const laterCount = useSelector((state) => getRecommendationsMarkedLater(state).length);
  // Also limits `firstItem`: with 5 cards a 9 becomes 4, and a -2 becomes 0.
  const count = recommendationsToShow.length;
  // The invitation stays when the cards before it leave.
  const [showsReferCard] = useState(() => isNormal && count > 0 && isReferAndEarnEnabled());
  const [removedId, setRemovedId] = useState<RecommendationId>();
  // Only the change matters, not the number. A flag set to true a second time would change
  // nothing, whereas the counter tells every finished step from the one before.
  const [doneCount, onDone] = useReducer((times: number) => times + 1, 0);
  const { onFollow, onRemove, onMarkForLater } = useStable({
    // A type without an action opens nothing; its card has no button for it either.
    onFollow: (recommendation: ShownRecommendation) =>
      getCardAction(recommendation.type)?.open(
        navigation,
        { id: recommendation.id, onDone },
        recommendation,
      ),
    // Only remembers the card. The drawer is mounted while there is an id, and closing it clears
    // the id again.
    onRemove: ({ id }: ShownRecommendation) => setRemovedId(id),
    // Putting off uses the service for removals with LATER as the new bucket, so the card leaves
    // this pile and counts in the other one.
    onMarkForLater: ({ id }: ShownRecommendation) =>
      void dispatch(removeRecommendation(id, true, { bucket: RECOMMENDATION_BUCKETS.LATER })),
  });

  // The invitation alone is enough to show, so the notice does not come up when the last card
  // leaves in front of it.
  const isEmpty = count === 0 && !showsReferCard;
  // Even an empty list of categories counts as a choice and rules out marking for later; only a
  // missing one allows it.
  const canMarkForLater = !expenseCategories;
  return (
    <VelmorScreen
      withBack
      withoutLogo
      middleTitle={isNormal || isEmpty ? 'Tax recommendations' : 'Marked for Later'}
      onBackPress={isEmpty ? navigation.goBack : onBack}
      rightCta={
        isNormal && canMarkForLater ? (
          <RecommendationRightIcon count={laterCount} onPress={onOpenLater} />
        ) : null
      }
    >
      {isEmpty ? (
        <NoRecommendations hasLaterOnes={isNormal && canMarkForLater && laterCount > 0} />
      ) : (
        <Carousel
          recommendations={recommendationsToShow}
          showsReferCard={showsReferCard}
          firstItem={Math.min(Math.max(firstItem, 0), count - 1)}
          isFocused={isFocused}
          doneCount={doneCount}
          onFollow={onFollow}
          onRemove={onRemove}
          onMarkForLater={canMarkForLater ? onMarkForLater : undefined}
        />
      )}
      {removedId === undefined ? null : (
        <RemoveRecommendationDrawer
          id={removedId}
          onClose={() => setRemovedId(undefined)}
          onDone={onDone}
        />
      )}
    </VelmorScreen>
  );
};
