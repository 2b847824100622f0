import { AccessibilityInfo, type View } from 'react-native';

type Target = View | null;

/** Phones are told by the props of the view itself. */
export const setInert = (_view: Target, _isInert: boolean) => {};

/** Phones give the focus back by themselves. */
export const takeFocus = (view: Target, _onHeading = false) => {
  if (view) AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
  return () => {};
};

/** A phone's screen reader goes to the first thing of a new screen. */
export const focusHeading = (view: Target) => {
  takeFocus(view);
  return () => {};
};

/** A phone's screen reader finds its next place by itself. */
export const keepFocus = () => () => {};

export const nameByContent = (_view: Target) => {};

/** Fingers scroll anything. */
export const letKeysScroll = (_scroller: unknown) => {};

/** On a phone a button leaves the field in use as it is. */
export const leaveFieldInUse = (_buttons: Target) => () => {};
