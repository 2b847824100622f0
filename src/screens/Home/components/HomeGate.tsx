import { useState } from 'react';
import { CompStatusOverlay2, LoadingOverlay } from '@/common/StatusOverlay';
import { OVERLAY_TYPE } from '@/constants/classification';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { getReadiness, retryFailedSources } from '../data/readiness';

/** The start of the app waits here, mostly for less than this. */
const QUIET_WAIT = 2000;

/** Covers the home until the expenses have been there once. */
export const HomeGate = ({ isFocused }: { isFocused: boolean }) => {
  const readiness = useSelector(getReadiness);
  const [hasBeenReady, setHasBeenReady] = useState(readiness === 'ready');
  if (readiness === 'ready' && !hasBeenReady) setHasBeenReady(true);

  if (hasBeenReady || !isFocused) return null;
  if (readiness === 'failed')
    return (
      <CompStatusOverlay2
        isVisible
        overlayType={OVERLAY_TYPE.ERROR}
        screen="HomeScreen"
        buttonTitle="Retry"
        onButtonPress={() => dispatch(retryFailedSources())}
      />
    );
  return <LoadingOverlay isVisible screen="HomeScreen" quietFor={QUIET_WAIT} />;
};
