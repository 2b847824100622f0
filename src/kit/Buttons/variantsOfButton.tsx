/*
 * Offers one component per variant, each a thin wrapper that fixes the variant and passes a chosen
 * set of props to Button. The shared props go through common, and each wrapper adds by name the
 * few extras its type allows.
 */
import { useEffect } from 'react';
import { Button, type ButtonProps } from './Button';

/**
 * Props left out arrive at Button as undefined, which still triggers its defaults, such as size
 * 'L'.
 */
type Common = Pick<
  ButtonProps,
  | 'onPress'
  | 'logEvent'
  | 'disabled'
  | 'size'
  | 'icon'
  | 'containerStyle'
  | 'accessibilityLabel'
  | 'testID'
> & { title?: string | string[] };

type WithPosition = Common & Pick<ButtonProps, 'iconPosition'>;

/**
 * Warns in an effect, so after the render and again only when the name, title or handler changes.
 * The button is drawn either way.
 */
const useHandlerWarning = (name: string, title: unknown, onPress: unknown) => {
  useEffect(() => {
    if (typeof onPress !== 'function') console.warn(`Please attach a method to ${name}.`);
  }, [name, title, onPress]);
};

/** What the wrappers do not name never reaches the button, whatever the caller passes. */
const common = (props: Common) => ({
  onPress: props.onPress,
  logEvent: props.logEvent,
  disabled: props.disabled,
  size: props.size,
  icon: props.icon,
  containerStyle: props.containerStyle,
  accessibilityLabel: props.accessibilityLabel,
  testID: props.testID,
});

/**
 * Without a title the child is '', which Button treats as untitled, so only the icon is drawn.
 */
export const PrimaryButton = (props: WithPosition & Pick<ButtonProps, 'isLoading' | 'isError'>) => {
  const { title = '', isLoading, isError, iconPosition } = props;
  useHandlerWarning('PrimaryButton', title, props.onPress);
  return (
    <Button {...common(props)} {...{ isLoading, isError, iconPosition }} variant="PRIMARY">
      {title}
    </Button>
  );
};

/**
 * Takes no iconPosition, so the icon stays at Button's default, the left.
 */
export const SecondaryButton = (props: Common & Pick<ButtonProps, 'isError'>) => {
  const { title = '', isError } = props;
  useHandlerWarning('SecondaryButton', title, props.onPress);
  return (
    <Button {...common(props)} isError={isError} variant="SECONDARY">
      {title}
    </Button>
  );
};

export const SecondaryWhiteButton = (props: Common & Pick<ButtonProps, 'isError'>) => {
  const { title = '', isError } = props;
  useHandlerWarning('SecondaryWhiteButton', title, props.onPress);
  return (
    <Button {...common(props)} isError={isError} variant="SECONDARY_WHITE">
      {title}
    </Button>
  );
};

export const TertiaryButton = (props: WithPosition & Pick<ButtonProps, 'isError'>) => {
  const { title = '', isError, iconPosition } = props;
  useHandlerWarning('TertiaryButton', title, props.onPress);
  return (
    <Button {...common(props)} {...{ isError, iconPosition }} variant="TERTIARY">
      {title}
    </Button>
  );
};

/**
 * Gives no warning about a missing handler. A missing title reaches Button as undefined, which
 * selects the even padding of WHITE's withoutTitle.
 */
export const WhiteButton = (props: WithPosition & Pick<ButtonProps, 'isLoading'>) => (
  <Button
    {...common(props)}
    isLoading={props.isLoading}
    iconPosition={props.iconPosition}
    variant="WHITE"
  >
    {props.title}
  </Button>
);

/**
 * containerStyle is barred by the type and also reset after the spread of common, so a value that
 * slips past the type check has no effect.
 */
export const HyperLinkButton = (
  props: Omit<WithPosition, 'containerStyle'> & Pick<ButtonProps, 'isLoading'>,
) => (
  <Button
    {...common(props)}
    containerStyle={undefined}
    isLoading={props.isLoading}
    iconPosition={props.iconPosition}
    variant="HYPERLINK"
  >
    {props.title}
  </Button>
);
