/*
 * Draws the bottom tab bar and turns a press into either navigation or a scroll to the top. The
 * items come from config, while the focus and the route keys come from the navigator's state. The
 * two are matched by index, so both must keep the same order.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { TabBarScrollContext } from '@/kit/navigation/TabBarScrollContext';
import { themeColor } from '@/kit/theme';
import { logClickEvent } from '@/services/analytics/events';
import { TabBarItem, type TabPress } from './TabBarItem';
import type { TabEntry } from './tabEntries';

type Props = Pick<BottomTabBarProps, 'state' | 'navigation'> & { config: readonly TabEntry[] };

export const TabBar = ({ state, navigation, config }: Props) => {
  // Without a provider that gives refs, pressing the focused tab scrolls nothing.
  const scrollRefs = useContext(TabBarScrollContext);

  const onPress = ({ name, index, isFocused }: TabPress) => {
    const route = state.routes[index];
    logClickEvent({
      short_desc: 'TabPress',
      text: name,
      type: CLICK_EVENT_TYPE.TAB,
      extraParams: { target: route.name },
    });
    // Emitted before navigating, so that a listener can call preventDefault and keep the current
    // tab. Scrolling the focused tab does not ask for this.
    const event = navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true });
    // With tab 0 open, pressing index 0 scrolls it to the top, and pressing index 1 navigates to
    // the second route.
    if (isFocused) {
      if (scrollRefs) config[index].scrollToTop(scrollRefs);
    } else if (!event.defaultPrevented) navigation.navigate(route.name);
  };

  return (
    <SafeAreaView edges={['bottom']} role="tablist" style={styles.bar}>
      {config.map(({ name, icon, activeIcon }, index) => (
        <TabBarItem
          key={name}
          name={name}
          icon={icon}
          activeIcon={activeIcon}
          index={index}
          isFocused={state.index === index}
          onPress={onPress}
        />
      ))}
    </SafeAreaView>
  );
};

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    backgroundColor: themeColor.defaultBGColor,
    borderTopWidth: 1,
    borderTopColor: themeColor.black80,
  },
});
