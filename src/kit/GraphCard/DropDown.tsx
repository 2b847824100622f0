/*
 * Shows the chosen value as a trigger and the options as a radio menu in an overlay. A press
 * measures the trigger in the window, and the position worked out from that both opens the menu
 * and places it. A choice closes the menu, is logged if a logEvent is given, and then goes to the
 * caller, who owns the value and must pass the new one back in.
 */
import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { logClickEvent } from '@/services/analytics/events';
import { type ClickLogEvent, Touchable } from '../Buttons';
import { Icon } from '../Icon';
import { Overlay } from '../Overlay';
import { Text } from '../Text';
import { themeColor } from '../theme';

type Option<Value extends string> = { value: Value; label: string };

type Props<Value extends string> = {
  value: Value;
  options: readonly Option<Value>[];
  onChange: (value: Value) => void;
  logEvent?: ClickLogEvent;
};

/**
 * Used for the row style and also to foretell the menu's height before it is drawn, so rows must
 * keep this fixed height.
 */
const OPTION_HEIGHT = 44;
const GAP = 4;
const TO_EDGE = 10;

/**
 * Fields of the event that have no place of their own travel in extraParams, where an explicit
 * extraParams entry wins over a field of the same name.
 */
const logChoice = ({ shortDesc, screen, extraParams, ...others }: ClickLogEvent, text: string) =>
  logClickEvent({
    short_desc: `${shortDesc}_dropdown_item`,
    type: CLICK_EVENT_TYPE.TERTIARY,
    screen,
    text,
    extraParams: { ...others, ...extraParams },
  });

/** A small menu that opens below the chosen value, or above it where there is no room. */
export const DropDown = <Value extends string>(props: Props<Value>) => {
  const { value, options, onChange, logEvent } = props;
  const window = useWindowDimensions();
  const trigger = useRef<View>(null);
  // Undefined means closed; there is no separate flag that could disagree with it.
  const [place, setPlace] = useState<{ top: number; right: number }>();

  const open = () =>
    trigger.current?.measureInWindow((x, y, width, height) => {
      // With a trigger at y 100, 16 high, the menu starts at 120; three options take 132 and end
      // at 252, which fits a window of 800. At y 700 it would end at 852, beyond 790, so its top
      // becomes 700 - 4 - 132 = 564.
      const below = y + height + GAP;
      const menuHeight = options.length * OPTION_HEIGHT;
      const hasRoom = below + menuHeight <= window.height - TO_EDGE;
      setPlace({
        top: hasRoom ? below : y - GAP - menuHeight,
        right: Math.max(window.width - x - width, TO_EDGE),
      });
    });
  const close = () => setPlace(undefined);
  const choose = (chosen: Value) => {
    close();
    if (logEvent) logChoice(logEvent, chosen);
    onChange(chosen);
  };

  return (
    <>
      <Touchable
        ref={trigger}
        aria-expanded={Boolean(place)}
        hitSlop={HIT_SLOP}
        onPress={open}
        style={styles.trigger}
      >
        <Text type="XS" color={themeColor.velmorGreen}>
          {value}
        </Text>
        <Icon type={Icon.TYPE.EXPAND} size={Icon.SIZES.XXS} color={themeColor.white} />
      </Touchable>
      <Overlay
        isOpen={Boolean(place)}
        backdropColor="transparent"
        onPressOutsideChildren={close}
        onClose={close}
      >
        <View role="radiogroup" style={[styles.menu, place]}>
          {options.map(({ value: own, label }, index) => {
            const isChosen = own === value;
            // Labels serve as keys, so two options must not share one.
            return (
              <Touchable
                key={label}
                accessibilityRole="radio"
                aria-checked={isChosen}
                onPress={() => choose(own)}
                style={[styles.option, index < options.length - 1 && styles.ruled]}
              >
                <Text type="XS">{label}</Text>
                <Icon
                  type={isChosen ? Icon.TYPE.RADIO_BUTTON_CHECKED : Icon.TYPE.RADIO_BUTTON}
                  size={Icon.SIZES.XS}
                  color={isChosen ? themeColor.velmorGreen : themeColor.grey}
                />
              </Touchable>
            );
          })}
        </View>
      </Overlay>
    </>
  );
};

/**
 * Defined below the component but read only when it renders, by which time the module has been
 * evaluated.
 */
const HIT_SLOP = { top: 12, bottom: 12, left: 12, right: 12 };

const styles = StyleSheet.create({
  trigger: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  menu: {
    position: 'absolute',
    borderRadius: 8,
    borderWidth: 1,
    borderColor: themeColor.black70,
    backgroundColor: themeColor.black80,
  },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 24,
    height: OPTION_HEIGHT,
    paddingHorizontal: 12,
  },
  ruled: { borderBottomWidth: 1, borderBottomColor: themeColor.black70 },
});
