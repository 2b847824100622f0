/*
 * Draws a button with three dots and, while it is open, a menu of options in an overlay. A single
 * state value, the menu's top, is both its position and the sign that it is open. Pressing the
 * button measures it in the window and sets that value; closing clears it.
 */
import { type ReactNode, useRef, useState } from 'react';
import {
  Image,
  type ImageSourcePropType,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { type ClickLogEvent, Touchable } from '../Buttons';
import { Overlay } from '../Overlay';
import { Text } from '../Text';
import { themeColor } from '../theme';

/**
 * Either an image source or a function that renders the icon itself. An image source is never a
 * function, so typeof is enough to tell them apart.
 */
type MenuIcon = ImageSourcePropType | (() => ReactNode);

export type TopMenuOption = {
  text: string;
  leftIcon?: MenuIcon;
  rightIcon?: MenuIcon;
  /**
   * Gets the option itself, so that one handler can serve several of them.
   */
  onClick: (option: TopMenuOption) => void;
  /** Tells options with the same text apart. */
  index?: number;
};

/**
 * Counted from the top of the trigger, whose 24 high dots and padding of 8 on both sides add up to
 * 40. A trigger at y 50 thus has its menu start at 90, just under it.
 */
const BELOW_TRIGGER = 40;
/**
 * Gap to the right edge of the window, and the least one to the left: in a window 360 wide the
 * menu grows to 340 at most.
 */
const TO_EDGE = 10;

const OptionIcon = ({ icon }: { icon: MenuIcon }) => (
  <View style={menuStyles.icon}>
    {typeof icon === 'function' ? (
      icon()
    ) : (
      <Image source={icon} resizeMode="contain" style={menuStyles.image} />
    )}
  </View>
);

/** Three dots in the header of a screen, and the menu that they open. */
export const TopMenu = (props: {
  options: readonly TopMenuOption[];
  /** What opening it is called in the analytics. */
  logEvent?: ClickLogEvent;
}) => {
  const { options, logEvent } = props;
  const { width } = useWindowDimensions();
  const trigger = useRef<View>(null);
  // Undefined means closed. Compare with undefined and not by truthiness, because 0 is a possible
  // height.
  const [top, setTop] = useState<number>();
  // The menu opens only when the measurement arrives, and without a mounted trigger it stays
  // closed.
  const open = () => trigger.current?.measureInWindow((_x, y) => setTop(y + BELOW_TRIGGER));
  const close = () => setTop(undefined);
  return (
    <>
      <Touchable
        ref={trigger}
        accessibilityLabel="More options"
        variant={CLICK_EVENT_TYPE.IMAGE}
        logEvent={logEvent}
        onPress={open}
        style={menuStyles.trigger}
      >
        <Image source={assetIndex.menuThreeDots} style={menuStyles.dots} />
      </Touchable>
      <Overlay
        isOpen={top !== undefined}
        backdropColor="transparent"
        onPressOutsideChildren={close}
        onClose={close}
      >
        <View style={[menuStyles.menu, { top, maxWidth: width - 2 * TO_EDGE }]}>
          {options.map((option, place) => (
            <Touchable
              key={`${option.text} ${option.index ?? ''}`}
              onPress={() => {
                // Closing comes first, so the menu goes away even if the handler throws.
                close();
                option.onClick(option);
              }}
              style={[menuStyles.option, place < options.length - 1 && menuStyles.ruled]}
            >
              {option.leftIcon ? (
                <View style={menuStyles.left}>
                  <OptionIcon icon={option.leftIcon} />
                </View>
              ) : null}
              <Text style={menuStyles.text}>{option.text}</Text>
              {option.rightIcon ? (
                <View style={menuStyles.right}>
                  <OptionIcon icon={option.rightIcon} />
                </View>
              ) : null}
            </Touchable>
          ))}
        </View>
      </Overlay>
    </>
  );
};

/**
 * The automatic margin pushes a right icon to the end of its row. Its left padding of 40 keeps it
 * off the text even when the row is no wider than its content.
 */
const menuStyles = StyleSheet.create({
  trigger: { padding: 8, paddingLeft: 20 },
  dots: { width: 24, height: 24 },
  menu: {
    position: 'absolute',
    right: TO_EDGE,
    padding: 8,
    borderRadius: 9,
    backgroundColor: themeColor.black70,
  },
  option: { flexDirection: 'row', alignItems: 'center', height: 48 },
  ruled: { borderBottomWidth: 1, borderBottomColor: '#646464' },
  left: { marginRight: 5 },
  right: { marginLeft: 'auto', paddingLeft: 40 },
  icon: { width: 28, height: 28, alignItems: 'center', justifyContent: 'center' },
  image: { width: 24, height: 24 },
  text: { lineHeight: 20, marginLeft: 3, textAlign: 'center' },
});
