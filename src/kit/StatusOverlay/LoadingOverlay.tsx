/*
 * Shows the loader as a cover above the screen or, with overlay false, in place. useShowings
 * starts the loading watch when the overlay appears and ends it on hiding or unmount.
 */
import { trackPopUpOpen } from '@/services/analytics/events';
import { Cover, type CoverBack } from './Cover';
import { LoadingView } from './LoadingView';
import { watchLoading } from './loadingWatch';
import { useShowings } from './useShowings';

export type LoadingOverlayProps = CoverBack & {
  isVisible?: boolean;
  screen?: string;
  /** False: a plain view in place, shown as long as it is rendered. */
  overlay?: boolean;
  /** Milliseconds before the animation comes. */
  quietFor?: number;
};

export const LoadingOverlay = (props: LoadingOverlayProps) => {
  const { isVisible, screen, overlay, quietFor, ...back } = props;
  useShowings(isVisible, true, () =>
    watchLoading('Loading', screen, () =>
      trackPopUpOpen({ short_desc: 'LoadingOverlay', platformsInfo: { webengage: false } }),
    ),
  );
  const isInPlace = overlay === false;
  // In place, isVisible doesn't decide what is drawn, but the watch still needs it to start.
  if (!isInPlace && !isVisible) return null;
  return (
    <Cover {...back} isInPlace={isInPlace}>
      <LoadingView quietFor={quietFor} />
    </Cover>
  );
};
