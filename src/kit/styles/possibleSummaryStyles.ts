/*
 * Builds one static sheet at load: text styles that differ in size or font, and small layout
 * helpers to combine with them.
 */
import { StyleSheet } from 'react-native';
import { fontFamilyDeterminer } from '@/constants/typography';

/**
 * Resolved before the sheet below, whose three text styles take one of these two fonts.
 */
const regular = fontFamilyDeterminer('Regular');
const semiBold = fontFamilyDeterminer('SemiBold');

/** Texts and places that all summaries of deductions and taxes share. */
export const possibleSummaryStyles = StyleSheet.create({
  screenTitleFont: { fontSize: 24, lineHeight: 29, fontFamily: semiBold },
  screenSubTitleFont: { fontSize: 16, lineHeight: 24, fontFamily: regular },
  smallTitle: { fontSize: 16, lineHeight: 24, fontFamily: semiBold },
  flexEnd: { justifyContent: 'flex-end' },
  alignDownImageStyle: { marginBottom: 65 },
  centeredContent: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
