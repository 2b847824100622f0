/*
 * Fills the wait before a sample card with a box of the card's own height, so the layout does not
 * jump when the card takes its place.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { useCardHeight } from '../hooks/useCardHeight';

/**
 * Keyed by card index. Indexes without an entry, such as 2 and 1, get the text without a kind.
 */
const KINDS: Record<number, string | undefined> = { 4: 'deduction', 3: 'non deduction' };

/** Stands in the place of the next sample card. */
export const CardLoader = ({ currentIndex }: { currentIndex: number }) => (
  <View style={[loaderStyles.box, { height: useCardHeight() }]}>
    <Text center color={themeColor.silver} style={loaderStyles.text}>
      {`Loading sample\n${KINDS[currentIndex] ?? ''} expense...`}
    </Text>
  </View>
);

const loaderStyles = StyleSheet.create({
  box: {
    width: '90%',
    alignSelf: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    borderWidth: 1,
    borderColor: themeColor.black70,
    backgroundColor: themeColor.black90,
  },
  text: { lineHeight: 24 },
});
