/*
 * Holds the measures of both button sizes, which Button looks up by the size key and lays under
 * the variant's look.
 */
import { StyleSheet } from 'react-native';
import { fontFamilyDeterminer } from '@/constants/typography';
import { themefonts } from '../theme';

export const BUTTON_SIZE = { L: 'L', S: 'S' } as const;
export type ButtonSize = keyof typeof BUTTON_SIZE;

export const BUTTON_ICON_POSITION = { LEFT: 'LEFT', RIGHT: 'RIGHT' } as const;
export type ButtonIconPosition = keyof typeof BUTTON_ICON_POSITION;

const fontFamily = fontFamilyDeterminer('SemiBold');

/**
 * gap is a plain number outside StyleSheet.create, because Button turns it into a left or right
 * margin. A one-line title in L takes 12 + 24 + 12 = 48 before any border.
 */
export const buttonMetrics = {
  L: {
    ...StyleSheet.create({
      container: { paddingVertical: 12, paddingHorizontal: 24, borderRadius: 8 },
      title: { fontFamily, fontSize: themefonts.font16, lineHeight: 24 },
      icon: { width: 24, height: 24 },
    }),
    gap: 16,
  },
  S: {
    ...StyleSheet.create({
      container: { paddingVertical: 8, paddingHorizontal: 12, borderRadius: 8 },
      title: { fontFamily, fontSize: themefonts.font13, lineHeight: 18 },
      icon: { width: 20, height: 20 },
    }),
    gap: 4,
  },
};
