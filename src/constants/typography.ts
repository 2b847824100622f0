/*
 * Names text sizes and font weights, and turns a weight into a font family name or a style weight.
 * Both functions fall back to defaults when an argument is left out.
 */
import { type LookupTable, lookupTable } from './lookupTable';
import { themeObject } from './themeColors';

export const TEXT_TYPES = {
  H1: 'H1',
  H2: 'H2',
  H3: 'H3',
  H4: 'H4',
  H5: 'H5',
  H6: 'H6',
  L: 'L',
  BASE: 'BASE',
  S: 'S',
  XS: 'XS',
} as const;
export type TextType = (typeof TEXT_TYPES)[keyof typeof TEXT_TYPES];

export const FONT_WEIGHT = {
  ExtraBold: 'ExtraBold',
  Bold: 'Bold',
  Light: 'Light',
  Medium: 'Medium',
  SemiBold: 'SemiBold',
  Regular: 'Regular',
} as const;
export type FontWeight = (typeof FONT_WEIGHT)[keyof typeof FONT_WEIGHT];

export const GRADIENT_ORIENTATION_TYPE = {
  HORIZONTAL: 'HORIZONTAL',
  VERTICAL: 'VERTICAL',
} as const;

const FONT_FAMILIES: readonly string[] = [
  themeObject.font,
  themeObject.fontCaveat,
  themeObject.fontKalam,
];

/**
 * A family outside FONT_FAMILIES is replaced by the theme font, but the weight is not checked:
 * 'Bold' gives the family name followed by "-Bold", and an unknown weight is appended as it
 * stands.
 */
export const fontFamilyDeterminer = (
  weight: string = FONT_WEIGHT.Regular,
  family: string = themeObject.font,
): string => `${FONT_FAMILIES.includes(family) ? family : themeObject.font}-${weight}`;

type StyleWeight = 'normal' | 'bold' | '300' | '500' | '800';

const STYLE_WEIGHTS: LookupTable<StyleWeight> = lookupTable({
  SemiBold: 'bold',
  Bold: 'bold',
  Regular: 'normal',
  Light: '300',
  Medium: '500',
  ExtraBold: '800',
});

/**
 * SemiBold and Bold both give 'bold'; a weight missing from the table gives 'normal'.
 */
export const fontWeightFromFontFamilyWeightDeterminer = (
  weight: string = FONT_WEIGHT.Regular,
): StyleWeight => STYLE_WEIGHTS[weight] ?? 'normal';
