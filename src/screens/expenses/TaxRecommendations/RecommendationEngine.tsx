/*
 * Loads the tax recommendations and then shows one pile of them at a time, the normal one first.
 * Until the load has arrived an overlay takes the place of the pile, with a retry that calls the
 * same `load` again. Which pile is open is state of this screen and not a route, so going back
 * from the later pile has to be handled here.
 */
import { useState } from 'react';
import { VISITED_SCREEN_NAMES_IN_BACKEND } from '@/constants/events';
import { OVERLAY_TYPE } from '@/constants/loadStatus';
import { useBackHandler } from '@/kit/hooks';
import { leaveForHome } from '@/kit/navigation/leaveForHome';
import type { ScreenProps } from '@/kit/navigation/types';
import { CompStatusOverlay2 } from '@/kit/StatusOverlay';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { withPostScreenVisited } from '@/shared/navigation/withPostScreenVisited';
import { RECOMMENDATION_BUCKETS } from '@/store/slices/transactionsData';
import { Pile } from './components/Pile';
import { useRecommendationsLoad } from './hooks/useRecommendationsLoad';

const { NORMAL, LATER } = RECOMMENDATION_BUCKETS;
const SCREEN = 'RecommendationEngine';

type Opened = { bucket: keyof typeof RECOMMENDATION_BUCKETS; firstItem: number };

/**
 * The parameters are kept from the first render on. A `firstItem` of '2' becomes 2; a missing or
 * unreadable one becomes NaN and then 0.
 */
const RecommendationEngineCont = ({ navigation, route }: ScreenProps<'RecommendationEngine'>) => {
  // Screens that come back here by name bring no parameters.
  const [{ firstItem, goHomeOnBack, expenseCategories }] = useState(route.params ?? {});
  // From a link, the number is a text.
  const [pile, setPile] = useState<Opened>({
    bucket: NORMAL,
    firstItem: Math.trunc(Number(firstItem)) || 0,
  });
  const { hasArrived, hasFailed, load } = useRecommendationsLoad();
  const goBack = () => {
    // The normal pile starts again at its first card, as `firstItem` counts only for the opening
    // of the screen.
    if (pile.bucket === LATER) setPile({ bucket: NORMAL, firstItem: 0 });
    else if (goHomeOnBack) leaveForHome(navigation);
    else navigation.goBack();
  };
  useBackHandler(goBack);

  if (!hasArrived)
    return (
      <VelmorScreen withBack withoutLogo middleTitle="Tax recommendations" onBackPress={goBack}>
        <CompStatusOverlay2
          isVisible
          overlayType={hasFailed ? OVERLAY_TYPE.ERROR : OVERLAY_TYPE.LOADING}
          screen={SCREEN}
          buttonTitle="Retry"
          onButtonPress={load}
          onBack={goBack}
        />
      </VelmorScreen>
    );
  // The key mounts a new pile on each switch, so state such as the page in front or an open drawer
  // does not carry over.
  return (
    <Pile
      key={pile.bucket}
      {...pile}
      expenseCategories={expenseCategories}
      onBack={goBack}
      onOpenLater={() => setPile({ bucket: LATER, firstItem: 0 })}
    />
  );
};

export const RecommendationEngine = withPostScreenVisited(
  RecommendationEngineCont,
  VISITED_SCREEN_NAMES_IN_BACKEND.TAX_RECOMMENDATION,
);
