/*
 * Draws a loader, an error page or the caller's children over a screen, depending on the overlay
 * type. Loading goes to LoadingOverlay even while hidden, so that its hooks see the overlay come
 * and go; the other two are put in a Cover only while visible.
 */
import type { ReactNode } from 'react';
import { OVERLAY_TYPE, type OverlayType } from '@/constants/loadStatus';
import { Cover } from './Cover';
import { ErrorCard, ErrorView } from './ErrorView';
import { GENERIC_ERROR } from './genericError';
import { LoadingOverlay } from './LoadingOverlay';

export type CompStatusOverlayProps = {
  overlayType: OverlayType;
  isVisible: boolean;
  title?: string;
  subTitle?: string;
  buttonTitle?: string;
  onButtonPress?: () => unknown;
  screen?: string;
  /** Shown when the type is neither loading nor error. */
  children?: ReactNode;
};

/** Unlike its successor it shows a text of its own whatever the connection. */
export const CompStatusOverlay = (props: CompStatusOverlayProps) => {
  const { overlayType, isVisible, screen = '', title, subTitle } = props;
  // Either text alone is enough for ErrorCard, with the generic one filling the gap; an empty
  // string counts as none.
  const Page = title || subTitle ? ErrorCard : ErrorView;
  if (overlayType === OVERLAY_TYPE.LOADING) {
    return <LoadingOverlay isVisible={isVisible} screen={screen} />;
  }
  if (!isVisible) return null;
  return (
    <Cover>
      {overlayType === OVERLAY_TYPE.ERROR ? (
        <Page
          title={title || GENERIC_ERROR.title}
          subTitle={subTitle || GENERIC_ERROR.subTitle}
          buttonTitle={props.buttonTitle ?? ''}
          onButtonPress={() => props.onButtonPress?.()}
        />
      ) : (
        props.children
      )}
    </Cover>
  );
};
