/*
 * Stands between a tapped notification and the stories. On mount it asks for stories if needed;
 * once the status is SUCCEEDED the second effect moves on, and until then a loading overlay shows,
 * from which back leads home.
 */
import { useEffect } from 'react';
import { OVERLAY_TYPE, REDUX_STATUS } from '@/constants/loadStatus';
import { leaveForHome } from '@/kit/navigation/leaveForHome';
import type { ScreenProps } from '@/kit/navigation/types';
import { CompStatusOverlay2 } from '@/kit/StatusOverlay';
import { fetchSharableStoriesIfNeeded } from '@/services/actions/sharableStories';
import {
  selectSharableStories,
  selectSharableStoriesStatus,
} from '@/store/selectors/sharableStories';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';

const SCREEN = 'SharableStories.SharableStoryNotificationRedirect';

/** A tapped notification leads to the stories, or home when there are none. */
export const SharableStoryNotificationRedirect = ({ navigation }: ScreenProps<typeof SCREEN>) => {
  const hasStories = useSelector(selectSharableStories).length > 0;
  const isLoaded = useSelector(selectSharableStoriesStatus) === REDUX_STATUS.SUCCEEDED;
  // void makes the effect return nothing; React would take a returned value for a clean-up
  // function.
  useEffect(() => void dispatch(fetchSharableStoriesIfNeeded()), []);
  useEffect(() => {
    if (!isLoaded) return;
    // Replaced and not pushed, so that going back does not land here and lead on again.
    if (hasStories) navigation.replace('SharableStories.IntroLanding', { entryPoint: 'Home' });
    else leaveForHome(navigation);
  }, [isLoaded, hasStories, navigation]);
  return (
    <CompStatusOverlay2
      isVisible={!isLoaded}
      overlayType={OVERLAY_TYPE.LOADING}
      screen={SCREEN}
      onBack={() => leaveForHome(navigation)}
    />
  );
};
