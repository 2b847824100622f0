import type { Insets, ViewStyle } from 'react-native';

const SIDES = ['Top', 'Right', 'Bottom', 'Left'] as const;
type Side = (typeof SIDES)[number];

/** More would take the clicks of what stands beside it. */
const MOST = 8;

/** A bigger box would show, or squeeze what stands in it. */
const HAS_BOX_OF_ITS_OWN =
  /^(border|background|boxShadow|position|flex$|flexGrow|overflow)|width|height/i;

const given = (style: ViewStyle, kind: 'margin' | 'padding', side: Side) => {
  const axis = side === 'Top' || side === 'Bottom' ? 'Vertical' : 'Horizontal';
  return style[`${kind}${side}`] ?? style[`${kind}${axis}`] ?? style[kind] ?? 0;
};

/**
 * Browsers know no `hitSlop`. What is bare, such as an icon or a word, gets its room as a padding
 * that a negative margin takes back from the layout.
 */
export const hitAreaInBrowser = (
  hitSlop: number | Insets | null | undefined,
  style: ViewStyle = {},
): ViewStyle | undefined => {
  const isBare = Object.entries(style).every(
    ([name, value]) => value === undefined || !HAS_BOX_OF_ITS_OWN.test(name),
  );
  if (!hitSlop || !isBare) return undefined;
  const area: ViewStyle = {};
  for (const side of SIDES) {
    const wanted =
      typeof hitSlop === 'number' ? hitSlop : (hitSlop[side.toLowerCase() as keyof Insets] ?? 0);
    const room = Math.min(wanted, MOST);
    const [margin, padding] = [given(style, 'margin', side), given(style, 'padding', side)];
    if (typeof margin !== 'number' || typeof padding !== 'number') return undefined;
    area[`margin${side}`] = margin - room;
    area[`padding${side}`] = padding + room;
  }
  return area;
};
