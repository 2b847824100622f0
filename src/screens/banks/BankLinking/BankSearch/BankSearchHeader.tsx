/*
 * Draws the heading and search field over the list and folds them up as the list scrolls. Both
 * animated styles follow the shared scrollY that the list's scroll handler writes, so scrolling
 * needs no render. The search field is tied to the hook through its ref, text and focus handlers.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { TransactionSearchInput } from '@/shared/TransactionSearchInput';
import { HEADER_MAX_HEIGHT, HEADER_MIN_HEIGHT, HEADER_SCROLL_DISTANCE } from './layout';
import type { BankSearchState } from './useBankSearch';

/** Lies over the top of the list; only its search field stays once the list is scrolled. */
export const BankSearchHeader = (props: BankSearchState) => {
  const { scrollY } = props;
  // Moves up point for point with the list, then stops: at a scroll of 50 the shift is -50, at 200
  // it is -82, which leaves 70 of the 152 points in view. A negative scroll counts as 0.
  const folding = useAnimatedStyle(() => ({
    transform: [{ translateY: -Math.min(Math.max(scrollY.value, 0), HEADER_SCROLL_DISTANCE) }],
  }));
  // The texts are gone at about 74.5 points, a little before the fold ends at 82; at 41 the
  // opacity is about 0.45.
  const fading = useAnimatedStyle(() => ({
    opacity: interpolate(scrollY.value, [0, HEADER_SCROLL_DISTANCE / 1.1], [1, 0], 'clamp'),
  }));
  return (
    <Animated.View style={[styles.header, folding]}>
      <Animated.View style={[styles.texts, fading]}>
        <Text type="H6" fontWeight="SemiBold" accessibilityRole="header">
          Find your bank
        </Text>
        <Text type="BASE" color={themeColor.silver}>
          Connect your accounts securely
        </Text>
      </Animated.View>
      <View style={styles.search}>
        <TransactionSearchInput
          ref={props.inputRef}
          placeholder="Search for your bank"
          value={props.searchText}
          onChangeText={props.setSearchText}
          onFocus={props.onInputFocus}
          onBlur={props.onInputBlur}
          selectionColor={themeColor.velmorGreen}
        />
      </View>
    </Animated.View>
  );
};

/**
 * The two inner heights add up to the header's own, so a full fold hides exactly the texts. The
 * background colour covers the rows that pass beneath.
 */
const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: HEADER_MAX_HEIGHT,
    backgroundColor: themeColor.defaultBGColor,
  },
  texts: { height: HEADER_SCROLL_DISTANCE, justifyContent: 'center', gap: 4 },
  search: { height: HEADER_MIN_HEIGHT, justifyContent: 'center' },
});
