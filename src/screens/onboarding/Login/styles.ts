/*
 * Lays out a centred row of terms and links that wraps on narrow screens.
 */
import { Dimensions, StyleSheet } from 'react-native';
import { themeColor } from '@/kit/theme';
import { isSmallDevice } from './code/components/smallDevice';

/**
 * Read once on loading, so the margin of 3% (24 for a height of 800) does not follow a later
 * resize.
 */
const { height } = Dimensions.get('window');

/** Shared by the screens of the sign-up. */
export const styles = StyleSheet.create({
  terms: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    alignSelf: 'center',
    width: '80%',
    columnGap: 4,
    marginTop: isSmallDevice ? 0 : 10,
    marginBottom: height * 0.03,
  },
  termsText: { fontSize: 12, lineHeight: 20, color: themeColor.silver },
  termsLink: { textDecorationLine: 'underline' },
});
