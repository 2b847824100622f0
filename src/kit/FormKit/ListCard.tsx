/*
 * Lays out a row of optional icon, animation, texts, children and suffix, ending in a right icon,
 * and puts one of three frames around it. Without onPress the frame is a plain View, and with it a
 * Touchable that holds the content. When the right icon has a press of its own, the Touchable lies
 * beneath the content instead, as its sibling. The two pressable frames share their behaviour
 * through pressArea, while RightIcon settles for itself whether it is a button.
 */
import { memo, type ReactNode } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { Animation, type AnimationProps } from '@/platform/animation';
import { type ClickLogEvent, Touchable } from '../Buttons';
import type { PressHandler } from '../Buttons/useClick';
import { Icon } from '../Icon';
import { sameProps } from '../sameProps';
import { commonStyles, type Size } from '../styles/commonStyles';
import { EdgeTag } from '../Tag';
import { Text } from '../Text';
import { tappableArea, themeColor } from '../theme';
import { type IconDescription, type RightIconDescription, spokenIconName } from './icons';

export type ListCardProps = {
  title: string;
  description?: string;
  /** Drawn under the description. */
  children?: ReactNode;
  leftIcon?: IconDescription;
  leftAnimation?: AnimationProps['source'];
  rightIcon?: RightIconDescription;
  /** A short text before the right icon, such as a number. */
  suffix?: string;
  disabled?: boolean;
  onPress?: PressHandler<GestureResponderEvent>;
  logEvent?: ClickLogEvent;
  tag?: string;
  size?: Size;
  /** Set on the cards of a choice. */
  role?: 'radio' | 'checkbox';
  /**
   * Announced only together with role; it changes nothing in how the card is drawn.
   */
  isChecked?: boolean;
};

const CHEVRON: RightIconDescription = { type: 'CHEVRON_RIGHT', color: themeColor.white };

const BaseListCard = (props: ListCardProps) => {
  const { title, description, children, suffix, leftIcon, leftAnimation, tag } = props;
  const { size = 'M', disabled = false, onPress } = props;
  // A pressable card gets a chevron only if rightIcon is null or undefined. An empty object passes
  // the ?? and has no type, so it is the way to ask for no icon, as BaseRadio does.
  const rightIcon = props.rightIcon ?? (onPress ? CHEVRON : undefined);
  const style = [
    cardStyles.card,
    size === 'S' ? cardStyles.low : cardStyles.high,
    disabled && cardStyles.disabled,
  ];
  // With a button under the content, the texts would catch the touches meant for it, so they are
  // made to ignore them. This covers children too: nothing inside them can be pressed on such a
  // card.
  const letsThrough = rightIcon?.onPress && cardStyles.letsThrough;
  const content = (
    <>
      {tag ? <EdgeTag text={tag} /> : null}
      {leftIcon?.type ? (
        <View style={[cardStyles.left, letsThrough]}>
          <Icon {...leftIcon} type={leftIcon.type} />
        </View>
      ) : null}
      {leftAnimation ? (
        <Animation source={leftAnimation} style={[cardStyles.left, cardStyles.animation]} />
      ) : null}
      <View style={[commonStyles.flex, letsThrough]}>
        <Text type="BASE" fontWeight="SemiBold">
          {title}
        </Text>
        {description ? (
          <Text type="S" color={themeColor.silver}>
            {description}
          </Text>
        ) : null}
        {children}
      </View>
      {suffix ? (
        <Text type="BASE" style={[cardStyles.right, letsThrough]}>
          {suffix}
        </Text>
      ) : null}
      <RightIcon icon={rightIcon} isAfterSuffix={Boolean(suffix)} isDisabled={disabled} />
    </>
  );
  // The hooks for pressing are dropped here, so role, isChecked and logEvent have no effect;
  // disabled still dims the card and blocks the right icon's button.
  if (!onPress) return <View style={style}>{content}</View>;
  // The filter keeps a card without a description from being named "Title, " with a loose comma.
  const name = [title, description].filter(Boolean).join(', ');
  // Without a role, aria-checked comes out undefined, so a plain button does not claim a checked
  // state.
  const pressArea = {
    accessibilityRole: props.role ?? ('button' as const),
    'aria-checked': props.role && props.isChecked,
    disabled,
    variant: CLICK_EVENT_TYPE.TAB,
    logEvent: props.logEvent,
    title,
    onPress,
  };
  // A button may hold no other button, so it lies under the one at the right.
  if (rightIcon?.onPress)
    return (
      <View style={style}>
        <Touchable
          {...pressArea}
          accessibilityLabel={name}
          style={[StyleSheet.absoluteFill, cardStyles.surface]}
        />
        {content}
      </View>
    );
  // For a plain button the label is undefined, which leaves its name to the content. A radio or
  // checkbox is named by title and description alone.
  return (
    // What is read out begins with what is seen.
    <Touchable {...pressArea} accessibilityLabel={props.role && name} style={style}>
      {content}
    </Touchable>
  );
};

const RightIcon = (props: {
  icon?: RightIconDescription;
  isAfterSuffix: boolean;
  isDisabled: boolean;
}) => {
  if (!props.icon?.type) return null;
  // onPress and spokenName are taken out so that they do not reach Icon with the rest of the look;
  // spokenIconName still receives the whole description.
  const { onPress, spokenName, type, ...look } = props.icon;
  const drawing = <Icon {...look} type={type} />;
  // After a suffix the gap is 4 instead of 12, so that the two read as one group.
  const place = props.isAfterSuffix ? cardStyles.afterSuffix : cardStyles.right;
  if (!onPress) return <View style={place}>{drawing}</View>;
  return (
    <Touchable
      accessibilityLabel={spokenIconName(props.icon)}
      hitSlop={tappableArea.imgIcon}
      disabled={props.isDisabled}
      onPress={onPress}
      style={place}
    >
      {drawing}
    </Touchable>
  );
};

/**
 * These three props hold objects that an owner may build anew on each render, as BaseRadio does
 * with its icons, so they are named to the comparison that memo uses.
 */
export const ListCard = memo(BaseListCard, sameProps('leftIcon', 'rightIcon', 'logEvent'));

/**
 * The surface style repeats the card's colour and radius, since that button fills the card from
 * behind and has to look like it.
 */
const cardStyles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: 16,
    paddingHorizontal: 16,
    backgroundColor: themeColor.black90,
    borderWidth: 1,
    borderColor: themeColor.black80,
    borderRadius: 8,
  },
  low: { paddingVertical: 12 },
  high: { paddingVertical: 20 },
  left: { marginRight: 12 },
  right: { marginLeft: 12 },
  afterSuffix: { marginLeft: 4 },
  disabled: { opacity: 0.6 },
  letsThrough: { pointerEvents: 'none' },
  surface: { borderRadius: 8, backgroundColor: themeColor.black90 },
  animation: { width: 24, height: 24 },
});
