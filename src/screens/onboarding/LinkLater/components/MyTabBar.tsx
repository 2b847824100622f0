/*
 * Draws the bottom tabs from the navigator's state and turns presses into navigation. Each route
 * is paired by position with an entry of `ICONS`, which gives its two icons and, for one tab, a
 * check for pending actions. A press is logged, then emitted as an event that a screen may
 * prevent, and only then followed by navigation. The back button is handled here too.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { Touchable } from '@/kit/Buttons';
import { useBackHandler } from '@/kit/hooks';
import { Icon, type IconType } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { logClickEvent } from '@/services/analytics/events';
import { isActionRequiredInMoreTab } from '@/services/secondaryEmail';

/** In the order of the tabs. */
const ICONS: readonly { quiet: IconType; focused: IconType; needsAction?: () => boolean }[] = [
  { quiet: 'HOME', focused: 'HOME_FILLED' },
  { quiet: 'EXPENSES', focused: 'EXPENSES_FILLED' },
  { quiet: 'MORE', focused: 'MORE_FILLED', needsAction: isActionRequiredInMoreTab },
];

export const MyTabBar = ({ state, descriptors, navigation }: BottomTabBarProps) => {
  // A browser's back button reaches no navigator by itself.
  useBackHandler(() => {
    // On the first tab the press is reported as not handled. From the other tabs back leads to the
    // first one, not to the tab visited before.
    if (state.index === 0) return false;
    navigation.navigate(state.routes[0].name);
    return true;
  });

  // Pressing the tab in focus still logs and emits, so its screen can react to the event, but does
  // not navigate.
  const press = (index: number, label: string) => {
    const { key, name } = state.routes[index];
    logClickEvent({
      short_desc: 'TabPress',
      text: label,
      type: CLICK_EVENT_TYPE.TAB,
      extraParams: { target: name },
    });
    // Must come before navigating, since a listener can call `preventDefault` to keep the current
    // tab.
    const event = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
    if (state.index !== index && !event.defaultPrevented) navigation.navigate(name);
  };

  return (
    <SafeAreaView edges={['bottom']} role="tablist" style={styles.bar}>
      {state.routes.map(({ key, name }, index) => {
        const { tabBarLabel, title } = descriptors[key].options;
        // The label may also be a render function, which is of no use as text here. In that case,
        // or without a label, the title is taken, and the route name if there is no title.
        const label = typeof tabBarLabel === 'string' ? tabBarLabel : (title ?? name);
        const isFocused = state.index === index;
        const color = isFocused ? themeColor.velmorGreen : themeColor.silver;
        // Every route needs an entry at its position; a fourth tab without one would make this
        // destructuring throw.
        const { quiet, focused, needsAction } = ICONS[index];
        // Tabs without a check give undefined and stay unmarked. The check runs on each render of
        // the bar, and its result adds both the dot and a spoken hint to the label.
        const isMarked = needsAction?.() === true;
        return (
          <Touchable
            key={key}
            accessibilityRole="tab"
            accessibilityLabel={isMarked ? `${label}, needs your attention` : label}
            aria-selected={isFocused}
            activeOpacity={0.8}
            onPress={() => press(index, label)}
            onLongPress={() => navigation.emit({ type: 'tabLongPress', target: key })}
            style={styles.cell}
          >
            <View>
              <Icon type={isFocused ? focused : quiet} color={color} />
              {isMarked ? <assetIndex.ActionRequiredDot style={styles.dot} /> : null}
            </View>
            <Text color={color} style={styles.label}>
              {label}
            </Text>
          </Touchable>
        );
      })}
    </SafeAreaView>
  );
};

/**
 * The dot is placed relative to the view around the icon, slightly beyond its top right corner, so
 * it does not shift the label.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    backgroundColor: themeColor.black,
    borderTopWidth: 1,
    borderTopColor: themeColor.black80,
  },
  cell: {
    minWidth: 96,
    marginVertical: 4,
    paddingVertical: 6,
    paddingHorizontal: 12,
    gap: 2,
    alignItems: 'center',
  },
  dot: { position: 'absolute', top: -2, right: -4 },
  label: { fontSize: 10, lineHeight: 16 },
});
