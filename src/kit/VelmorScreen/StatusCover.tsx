/*
 * Turns a screen's props into those of the status overlay, fills in defaults for what is left out,
 * and works out whether there is a way back and what it does.
 */
import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { useContext } from 'react';
import { OVERLAY_TYPE } from '@/constants/loadStatus';
import { goBack } from '../NavBar/goBack';
import { CompStatusOverlay2 } from '../StatusOverlay';
import type { VelmorScreenProps } from './props';

/**
 * Stands in for a missing button handler. Pressing the button then only warns, and the overlay
 * stays.
 */
const warnOfMissingHandler = () => console.warn('Attach a method to dismiss the overlay');

/** Covers the screen while it loads or after that failed. It can be left like its screen. */
export const StatusCover = (props: VelmorScreenProps) => {
  const { screen, overlayProps, navBarVariant, withoutHeader, onBackPress } = props;
  const navigation = useContext(NavigationContext);
  const route = useContext(NavigationRouteContext);
  const overlayType = overlayProps?.overlayType ?? OVERLAY_TYPE.NONE;
  // A given navBarVariant decides alone: with any other than BACK there is no way back, even if
  // withBack is set.
  const hasBack = navBarVariant ? navBarVariant === 'BACK' : Boolean(props.withBack);
  // Outside of a navigator both contexts are undefined, and goBack receives them as such.
  const leave = () => (onBackPress ? onBackPress() : goBack(navigation, route?.name));
  return (
    <CompStatusOverlay2
      overlayType={overlayType}
      isVisible={overlayProps?.isVisible ?? false}
      title={overlayProps?.title}
      subTitle={overlayProps?.subTitle}
      buttonTitle={overlayProps?.buttonTitle ?? 'Go back'}
      onButtonPress={overlayProps?.onButtonPress ?? warnOfMissingHandler}
      onBack={hasBack ? leave : undefined}
      hasArrow={withoutHeader ? undefined : hasBack}
      isHeld={overlayProps?.isHeld}
      screen={screen ?? 'ScreenNameNotAvailable'}
    />
  );
};
