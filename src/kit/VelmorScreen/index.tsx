/*
 * Puts a screen together inside the safe area: an optional status bar, the status overlay, the
 * header, what stays under it, and the body. The whole props object goes to each of these parts,
 * which pick out what concerns them. The screen keeps no state of its own and only warns about
 * props that do not fit together.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { NavBar } from '../NavBar';
import { themeColor } from '../theme';
import { Body } from './Body';
import { ExplicitStatusBar } from './ExplicitStatusBar';
import type { FrameProps, HeaderProps, VelmorScreenProps } from './props';
import { SafeArea } from './SafeArea';
import { StatusCover } from './StatusCover';

export { MARGIN_SIDE, scrollsToEdges } from './margin';
export type { ScreenOverlayProps, VelmorScreenProps } from './props';
export { ScreenScroll } from './ScreenScroll';

/**
 * The new background comes last in the list and so beats a colour in headerContainerStyle. On the
 * screen's frame it is the other way round: there outerMostStyles come last and win.
 */
const Header = (props: HeaderProps & FrameProps) => (
  <NavBar
    variant={props.navBarVariant}
    logEvent={props.logEvent}
    mainContainerStyles={[
      props.headerContainerStyle,
      props.useNewBackground && styles.newBackground,
    ]}
    backText={props.backText}
    middleTitle={props.middleTitle}
    middleTitleOpacity={props.middleTitleOpacity}
    middleTitleStyle={props.middleTitleStyle}
    rightCta={props.rightCta}
    showLoader={props.showLoader}
    withBack={props.withBack}
    withoutLogo={props.withoutLogo}
    whiteLogo={props.whiteLogo}
    onBackPress={props.onBackPress}
    style={props.navBarStyle}
  />
);

/** The frame of nearly every screen: nav bar, content, buttons, and what covers them all. */
export const VelmorScreen = (props: VelmorScreenProps) => {
  const { screen, overlayProps, useNewBackground } = props;
  const lacksName = Boolean(overlayProps && !screen);
  // With both set, the body would put one scroll view inside another.
  const scrollsTwice = Boolean(props.scrollableChildren && props.scrollableChildrenWithButton);
  // Without a dependency list this runs after every render, so a warning repeats as long as its
  // cause remains. Rendering goes on regardless.
  useEffect(() => {
    if (lacksName) console.warn('Please pass a `screen`, if you are making use of `overlay`');
    if (scrollsTwice)
      console.warn(
        'Please pass a `either scrollableChildren or scrollableChildrenWithButton` as true',
      );
  });
  // underHeader does not depend on the header and is shown even when withoutHeader is set.
  return (
    <SafeArea
      style={[styles.frame, useNewBackground && styles.newBackground, props.outerMostStyles]}
    >
      {props.hasExplicitStatusBar ? <ExplicitStatusBar {...props} /> : null}
      <StatusCover {...props} />
      {props.withoutHeader ? null : <Header {...props} />}
      {props.underHeader}
      <Body {...props} />
    </SafeArea>
  );
};

const styles = StyleSheet.create({
  frame: { flex: 1, flexDirection: 'column', backgroundColor: themeColor.defaultBGColor },
  newBackground: { backgroundColor: themeColor.onbRevampBgColor },
});
