import { lookupTable } from '@/constants/lookupTable';
import { themeColor } from '../theme';

export const DecoratorTypes = {
  Bold: 'Bold',
  ExtraBold: 'ExtraBold',
  SemiBold: 'SemiBold',
  Medium: 'Medium',
  NoFormat: 'NoFormat',
  color: 'color',
  gradient: 'gradient',
} as const;
export type DecoratorType = keyof typeof DecoratorTypes;

export const DecoratorTypesPlaceHolder = { color: 'color' } as const;

export type TextVariables = Readonly<Record<string, string | number | null | undefined>>;

/** Plain runs and markers by turns, beginning and ending with a run, which may be empty. */
export const getSplittedValuesForDecoratedText = (value: string): string[] =>
  value.split(/(\{\{[^}]+\}\})/);

/** "{{text|decorator|option|option}}" without its braces, cut at the bars. */
export const fieldsOf = (piece: string): string[] =>
  piece.replace('{{', '').replace('}}', '').split('|');

export const getType = (piece: string): string | undefined =>
  piece.startsWith('{{') ? fieldsOf(piece)[1] : DecoratorTypes.NoFormat;

const colors = lookupTable<Record<string, string | undefined>>(themeColor);

/** A name of the theme, or any colour as it is written. */
export const colorOf = (field: string): string => colors[field] ?? field;

export const shownText = (field = '', variables: TextVariables = {}): string =>
  String((Object.hasOwn(variables, field) ? variables[field] : undefined) ?? field);
