/*
 * Covers a screen with a loader, an error page or the caller's children, and tells analytics when
 * it appears. The hook that watches visibility runs before the early return, so hiding the overlay
 * still ends a running loader watch. A loader is reported once its trace has started, other types
 * at once.
 */
import type { ReactNode } from 'react';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { OVERLAY_TYPE, type OverlayType } from '@/constants/loadStatus';
import { logClickEvent, trackPopUpOpen } from '@/services/analytics/events';
import { Cover, type CoverBack } from './Cover';
import { ErrorView } from './ErrorView';
import { GENERIC_ERROR } from './genericError';
import { LoadingView } from './LoadingView';
import { watchLoading } from './loadingWatch';
import { useShowings } from './useShowings';

export type CompStatusOverlay2Props = CoverBack & {
  overlayType: OverlayType;
  isVisible?: boolean;
  screen?: string;
  title?: string;
  subTitle?: string;
  buttonTitle?: string;
  onButtonPress?: () => unknown;
  /** Shown when the type is neither loading nor error. */
  children?: ReactNode;
};

/** Covers a screen while it waits or after it failed. */
export const CompStatusOverlay2 = (props: CompStatusOverlay2Props) => {
  const { overlayType, isVisible, screen, children } = props;
  const buttonTitle = props.buttonTitle || 'Close';
  const isLoading = overlayType === OVERLAY_TYPE.LOADING;

  // A type that changes while the overlay stays visible is no new showing: loading that turns into
  // an error ends the watch but sends no second report.
  useShowings(isVisible, isLoading, ({ isFirst }) => {
    const extraParams = {
      moreInfo: isFirst ? 'inside componentDidMount' : 'inside componentDidUpdate',
      fileName: 'CompStatusOverlay2',
    };
    if (isLoading)
      return watchLoading(overlayType, screen, () =>
        trackPopUpOpen({
          short_desc: 'LoadingOverlay',
          extraParams,
          platformsInfo: { webengage: false },
        }),
      );
    trackPopUpOpen({ short_desc: `${overlayType}_overlay`, extraParams });
  });

  // Takes the place of a missing onButtonPress: the press is logged and the overlay stays up.
  const logPressWithoutHandler = () =>
    logClickEvent({
      short_desc: 'CompStatusOverlay2PressUndef',
      text: buttonTitle,
      type: CLICK_EVENT_TYPE.PRIMARY,
      screen: `${overlayType}_overlay`,
      extraParams: { overlayType },
    });

  if (!isVisible) return null;
  // Without onBack a question holds the cover, which leaves its modal no close handler. An isHeld
  // that is given wins, even false.
  const isQuestion = overlayType === OVERLAY_TYPE.NONE;
  return (
    <Cover
      onBack={props.onBack}
      hasArrow={isQuestion ? false : props.hasArrow}
      isHeld={props.isHeld ?? (isQuestion && !props.onBack)}
    >
      {overlayType === OVERLAY_TYPE.ERROR ? (
        <ErrorView
          title={props.title || GENERIC_ERROR.title}
          subTitle={props.subTitle || GENERIC_ERROR.subTitle}
          buttonTitle={buttonTitle}
          onButtonPress={props.onButtonPress ?? logPressWithoutHandler}
        />
      ) : isLoading ? (
        <LoadingView />
      ) : (
        children
      )}
    </Cover>
  );
};
