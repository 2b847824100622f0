import { type ReactNode, useState } from 'react';
import { NO_NETWORK_ERROR_OVERLAY_DATA } from '@/constants/environment';
import { OVERLAY_TYPE, type OverlayType } from '@/constants/loadStatus';
import { getState } from '@/store/storeRef';
import { Cover } from './Cover';
import { ErrorCard } from './ErrorView';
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

const defaultTexts = (isOnline: boolean) =>
  isOnline
    ? GENERIC_ERROR
    : {
        title: NO_NETWORK_ERROR_OVERLAY_DATA.TITLE,
        subTitle: NO_NETWORK_ERROR_OVERLAY_DATA.SUBTITLE,
      };

/** Unlike its successor it keeps the texts it began with when the connection comes or goes. */
export const CompStatusOverlay = (props: CompStatusOverlayProps) => {
  const { overlayType, isVisible, screen = '' } = props;
  const [texts] = useState(() => defaultTexts(getState().internetStatus.isAvailable));
  if (overlayType === OVERLAY_TYPE.LOADING) {
    return <LoadingOverlay isVisible={isVisible} screen={screen} />;
  }
  if (!isVisible) return null;
  return (
    <Cover>
      {overlayType === OVERLAY_TYPE.ERROR ? (
        <ErrorCard
          title={props.title || texts.title}
          subTitle={props.subTitle || texts.subTitle}
          buttonTitle={props.buttonTitle ?? ''}
          onButtonPress={() => props.onButtonPress?.()}
        />
      ) : (
        props.children
      )}
    </Cover>
  );
};
