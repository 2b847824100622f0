/*
 * Draws the tab titles and marks the active one by weight, colour and a bar below it. Which tab is
 * active is decided by the owner: a press only calls the handlePress of that entry, and the mark
 * moves once a new activeTabIndex comes in.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

/**
 * activeTabIndex counts positions in groupViewModeConfig, so the entries must be in the same order
 * as the slides they stand for.
 */
type Props = {
  groupViewModeConfig: readonly { key: string; title: string; handlePress: () => void }[];
  activeTabIndex: number;
};

/** The titles of the tabs. */
export const Header = ({ groupViewModeConfig, activeTabIndex }: Props) => (
  <View role="tablist" style={headerStyles.tabs}>
    {groupViewModeConfig.map(({ key, title, handlePress }, index) => {
      // An index outside the config leaves all titles unmarked.
      const isActive = index === activeTabIndex;
      return (
        <Touchable
          key={key}
          accessibilityRole="tab"
          aria-selected={isActive}
          onPress={handlePress}
          style={headerStyles.tab}
        >
          <Text
            type="L"
            fontWeight={isActive ? 'SemiBold' : 'Regular'}
            color={isActive ? themeColor.white : themeColor.silver}
          >
            {title}
          </Text>
          <View style={[headerStyles.bar, isActive && headerStyles.active]} />
        </Touchable>
      );
    })}
  </View>
);

/**
 * bar keeps its height of 4 on inactive tabs too and only lacks a background there, so the row
 * does not change height when the active tab changes.
 */
const headerStyles = StyleSheet.create({
  tabs: {
    flexDirection: 'row',
    gap: 24,
    paddingLeft: 16,
    paddingTop: 12,
    borderBottomWidth: 1,
    borderBottomColor: '#A5A5A566',
  },
  tab: { gap: 8 },
  bar: { height: 4, borderTopLeftRadius: 12, borderTopRightRadius: 12 },
  active: { backgroundColor: themeColor.white },
});
