/*
 * Layout shared by the parts of the summary page, with colours taken from the theme. Sections keep
 * 16 points from the sides and end in a thick bottom border that separates them from what follows.
 */
import { StyleSheet } from 'react-native';
import { themeColor } from '@/kit/theme';

export const summaryStyles = StyleSheet.create({
  page: { flex: 1, backgroundColor: themeColor.black },
  header: {
    height: 52,
    borderBottomWidth: 2,
    borderBottomColor: themeColor.black90,
    backgroundColor: themeColor.black,
  },
  content: { paddingBottom: 16 },
  cards: { gap: 20, paddingHorizontal: 16 },
  section: {
    gap: 16,
    marginTop: 32,
    paddingHorizontal: 16,
    paddingBottom: 32,
    borderBottomWidth: 8,
    borderBottomColor: themeColor.black90,
  },
  links: { marginTop: 32, paddingHorizontal: 16 },
});
