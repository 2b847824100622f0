/*
 * Stands in for an empty list with a message and a link that calls onNewSearch; what a new search
 * means is left to the parent, which here reopens the suggestions.
 */
import { StyleSheet, View } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { Touchable } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { tappableArea, themeColor } from '@/kit/theme';

/**
 * Shared by the title and the visible text of the link, so the two cannot drift apart.
 */
const NEW_SEARCH = 'Start a new search';

export const NothingFound = ({ onNewSearch }: { onNewSearch: () => void }) => (
  <View style={nothingStyles.area}>
    <Text center color={themeColor.silver}>
      No results found.
    </Text>
    <Touchable
      accessibilityRole="link"
      hitSlop={tappableArea.imgIcon}
      title={NEW_SEARCH}
      variant={CLICK_EVENT_TYPE.TEXT}
      logEvent={{
        shortDesc: 'filters_zero_results_new_search',
        extraParams: { subInterface: 'EmptySearchResults' },
      }}
      onPress={onNewSearch}
    >
      <Text center fontWeight="SemiBold" color={themeColor.velmorGreen}>
        {NEW_SEARCH}
      </Text>
    </Touchable>
  </View>
);

const nothingStyles = StyleSheet.create({ area: { marginTop: 48, gap: 16, alignItems: 'center' } });
