/*
 * Lays out what stands below a screen's header: the children, a sticky footer, a fade and the
 * buttons. The children can scroll alone above fixed buttons, scroll together with them, or not
 * scroll here at all. The same tree serves these cases and is wrapped in one more scroll view when
 * everything moves together. Where nothing fixed belongs at the lower edge, the button container
 * is left out.
 */
import { StyleSheet, View } from 'react-native';
import { BottomContainer, BUTTON_GROUP, BUTTON_TO_EDGE } from '../BottomContainer';
import { BottomFade } from '../BottomFade';
import { useHeldLowerEdge } from '../Layers';
import { themeColor } from '../theme';
import { MARGIN_SIDE, scrollsToEdges } from './margin';
import type { BodyProps, ButtonGroupProps, FrameProps } from './props';
import { ScreenScroll } from './ScreenScroll';

/**
 * Gathers the flat props of the screen into one object per button. A missing buttonCase becomes
 * NO_BUTTONS, so the container can be rendered without any button in mind.
 */
const Buttons = (props: ButtonGroupProps & BodyProps) => (
  <BottomContainer
    buttonCase={props.buttonCase ?? BUTTON_GROUP.NO_BUTTONS}
    scrollableChildren={props.scrollableChildren}
    opacityValue={props.bottomContainerOpacityValue}
    primaryButton={{
      title: props.primaryButtonTitle,
      onPress: props.primaryButtonOnPress,
      disabled: props.primaryButtonDisabled,
      isLoading: props.primaryButtonLoading,
      icon: props.primaryButtonIcon,
      isError: props.primaryButtonIsError,
      logEvent: props.primaryLogEvent,
    }}
    secondaryButton={{
      title: props.secondaryButtonTitle,
      onPress: props.secondaryButtonOnPress,
      disabled: props.secondaryButtonDisabled,
    }}
    tertiaryButton={{
      title: props.tertiaryButtonTitle,
      onPress: props.tertiaryButtonOnPress,
      disabled: props.tertiaryButtonDisabled,
      isError: props.tertiaryButtonIsError,
    }}
  />
);

export const Body = (
  props: BodyProps & ButtonGroupProps & Pick<FrameProps, 'children' | 'useNewBackground'>,
) => {
  const { children, scrollableChildren, scrollableChildrenWithButton, wrapperStyles } = props;
  const { shouldShowLinearGradient, useNewBackground } = props;
  // Called on every render with a flag, since a hook must not stand behind a condition.
  useHeldLowerEdge(Boolean(props.stickyfooter));
  // A sticky footer or a button case keeps the scrolling children off the lower edge. If they do
  // reach it, a spacer of BUTTON_TO_EDGE closes their content.
  const scrollsToEdge = scrollableChildren && !props.buttonCase && !props.stickyfooter;
  // Children that scroll by themselves need only the absence of a button case. With
  // scrollableChildren, a footer and no button case, both flags are false and the button container
  // is still rendered.
  const endsAtEdge = scrollsToEdge || (props.runsToLowerEdge && !props.buttonCase);
  // The same choice as for the screen's frame, because the fade has to end in the colour behind
  // it.
  const background = useNewBackground ? themeColor.onbRevampBgColor : themeColor.defaultBGColor;
  // The wrapper props are spread last, so a contentContainerStyle among them replaces the whole
  // list here, wrapperStyles included.
  const parts = (
    <>
      <View
        style={[
          scrollableChildrenWithButton ? styles.scrollingContent : styles.content,
          props.containerStyle,
        ]}
      >
        {scrollableChildren ? (
          <ScreenScroll
            style={scrollsToEdges}
            contentContainerStyle={[
              styles.scrolled,
              shouldShowLinearGradient && styles.clearOfFade,
              wrapperStyles,
            ]}
            {...props.childrenWrapperProps}
          >
            {children}
            {scrollsToEdge ? <View style={styles.end} /> : null}
          </ScreenScroll>
        ) : (
          children
        )}
        {props.stickyfooter}
        {shouldShowLinearGradient ? <BottomFade color={background} /> : null}
      </View>
      {endsAtEdge ? null : <Buttons {...props} />}
    </>
  );
  return (
    <View style={[styles.body, props.viewContainerStyle]}>
      {scrollableChildrenWithButton ? (
        <ScreenScroll
          contentContainerStyle={[styles.scrolled, wrapperStyles]}
          {...props.childrenWithBottomButtonsWrapperProps}
        >
          {parts}
        </ScreenScroll>
      ) : (
        parts
      )}
    </View>
  );
};

/**
 * Growing lets short content fill the height. In a window 390 wide the content's margins leave
 * 358, and scrollsToEdges widens the scroll view back to 390 with 16 of padding on each side.
 */
const styles = StyleSheet.create({
  body: { flex: 1 },
  content: { flex: 1, marginHorizontal: MARGIN_SIDE },
  // Inside a scroll view the content has its own height and must not be squeezed to the window's.
  scrollingContent: { flexGrow: 1, marginHorizontal: MARGIN_SIDE },
  scrolled: { flexGrow: 1 },
  clearOfFade: { paddingBottom: 30 },
  end: { height: BUTTON_TO_EDGE },
});
