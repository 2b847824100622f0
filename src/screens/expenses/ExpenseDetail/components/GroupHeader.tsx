/*
 * Draws a row of equally wide tab titles and marks the selected one; it keeps no state, so the
 * caller decides through the config which tab is selected and what a press does.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

type Props = {
  groupViewModeConfig: readonly {
    /**
     * Also the React key, so it has to be unique within the row.
     */
    key: string;
    title: string;
    selected: boolean;
    handlePress: () => void;
  }[];
};

/** The titles of the tabs. */
export const GroupHeader = ({ groupViewModeConfig }: Props) => (
  <View role="tablist" style={headerStyles.tabs}>
    {groupViewModeConfig.map(({ key, title, selected, handlePress }) => (
      <Touchable
        key={key}
        accessibilityRole="tab"
        aria-selected={selected}
        onPress={handlePress}
        style={[headerStyles.tab, selected && headerStyles.selected]}
      >
        <Text
          type="BASE"
          center
          fontWeight={selected ? 'SemiBold' : 'Regular'}
          color={selected ? themeColor.white : themeColor.silver}
        >
          {title}
        </Text>
      </Touchable>
    ))}
  </View>
);

/**
 * Each tab has the 2-wide bottom border, transparent until it is selected. Selecting a tab thus
 * changes a colour and does not shift the title.
 */
const headerStyles = StyleSheet.create({
  tabs: { flexDirection: 'row', borderBottomWidth: 1, borderBottomColor: themeColor.black80 },
  tab: {
    flex: 1,
    justifyContent: 'center',
    minHeight: 48,
    borderBottomWidth: 2,
    borderBottomColor: 'transparent',
  },
  selected: { borderBottomColor: themeColor.white },
});
