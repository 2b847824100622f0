import { type ReactNode, useState } from 'react';
import { OVERLAY_TYPE } from '@/constants/loadStatus';
import { CompStatusOverlay2, LoadingOverlay } from '@/kit/StatusOverlay';
import { useNewTry } from '@/shared/hooks/useNewTry';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { getReadiness, retryFailedSources } from '../data/readiness';

/** The start of the app waits here, mostly for less than this. */
const QUIET_WAIT = 2000;

type Props = { isFocused: boolean; children: ReactNode };

/** Draws the home once the expenses have been there; until then nobody would see it. */
export const HomeGate = ({ isFocused, children }: Props) => {
  const readiness = useSelector(getReadiness);
  const [hasBeenReady, setHasBeenReady] = useState(readiness === 'ready');
  if (readiness === 'ready' && !hasBeenReady) setHasBeenReady(true);

  const retry = () => dispatch(retryFailedSources());
  useNewTry(isFocused, (state) => getReadiness(state) === 'failed', retry);

  if (hasBeenReady) return children;
  if (!isFocused) return null;
  if (readiness === 'failed')
    return (
      <CompStatusOverlay2
        isVisible
        overlayType={OVERLAY_TYPE.ERROR}
        screen="HomeScreen"
        buttonTitle="Retry"
        onButtonPress={retry}
      />
    );
  return <LoadingOverlay isVisible screen="HomeScreen" quietFor={QUIET_WAIT} />;
};
