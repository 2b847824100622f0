/*
 * Merges two sets of drawings into one table and draws an icon from it by name, size and colour.
 * TYPE offers the names to callers and its values are the keys of that table, so the two must
 * change together. While a surrounding provider reports loading, a block of the same size takes
 * the icon's place.
 */
import type { Drawing } from '@/assets/drawings/drawing';
import { assetIndex } from '@/assets/images';
import { Shimmer, useIsShimmering } from '../Shimmer';
import { themeColor } from '../theme';
import { iconDrawings } from './iconDrawings';

const shared = {
  AI_STAR: assetIndex.AiStarIcon,
  DOLLAR: assetIndex.DollarIcon,
  EXPENSES: assetIndex.Expenses,
  EXPENSES_FILLED: assetIndex.ExpensesFilled,
  HOME: assetIndex.Home,
  HOME_FILLED: assetIndex.HomeFilled,
  MORE: assetIndex.More,
  MORE_FILLED: assetIndex.MoreFilled,
};

/**
 * DEPOSITS is taken out so that it does not also stay in the table under this key. Shared drawings
 * come last and win over one of the same name.
 */
const { DEPOSITS, ...drawings } = { ...iconDrawings, ...shared };

/** By the values of TYPE, in which "DEPOSITS" has always been spelt "DEPOSTIS". */
export const ICON_MAP = { ...drawings, DEPOSTIS: DEPOSITS } satisfies Record<string, Drawing>;

export type IconType = keyof typeof ICON_MAP;

type SelfNamed = { readonly [Name in keyof typeof drawings]: Name };

export const TYPE = {
  ...(Object.fromEntries(Object.keys(drawings).map((name) => [name, name])) as SelfNamed),
  DEPOSITS: 'DEPOSTIS',
} as const;

export const SIZES = { XXS: 'XXS', XS: 'XS', S: 'S', M: 'M', L: 'L' } as const;

export type IconSize = keyof typeof SIZES;

const POINTS: Record<IconSize, number> = { XXS: 16, XS: 20, S: 24, M: 32, L: 48 };

export interface IconProps {
  type: IconType;
  color?: string;
  size?: IconSize;
}

export function Icon({ type, color = themeColor.onbRevampBgColor, size = SIZES.S }: IconProps) {
  const isLoading = useIsShimmering();
  const square = { width: POINTS[size], height: POINTS[size] };
  if (isLoading) return <Shimmer style={square} />;
  // The type admits undefined because a name unknown at run time would otherwise crash the render;
  // it draws nothing instead.
  const Picture: Drawing | undefined = ICON_MAP[type];
  // Beside a long text, a browser would make it smaller.
  return Picture ? <Picture {...square} fill={color} style={{ color, flexShrink: 0 }} /> : null;
}

Icon.TYPE = TYPE;
Icon.SIZES = SIZES;
