/*
 * Names the variants and the position of a tooltip and gives each variant its border colour.
 */
import { themeColor } from '../theme';

export const VARIANT = { PRIMARY: 'PRIMARY', SECONDARY: 'SECONDARY', INCOME: 'INCOME' } as const;
export type ToolTipVariant = keyof typeof VARIANT;

export const POSITIONS = { TOP: 'TOP' } as const;
export type ToolTipPosition = keyof typeof POSITIONS;

/**
 * The Record type makes a variant without a colour fail to compile.
 */
export const borderColors: Record<ToolTipVariant, string> = {
  PRIMARY: themeColor.velmorGreen,
  SECONDARY: themeColor.black60,
  INCOME: themeColor.incomeViolet,
};
