/*
 * Checks the icon's measures, its table of names and its colours on the rendered tree, since the
 * drawings' inner elements are easiest to inspect as JSON.
 */
import { render } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { ShimmerProvider } from '../Shimmer';
import { ICON_MAP, Icon } from '.';

type Node = { type: string; props: Record<string, unknown>; children: unknown[] | null };

const root = (element: React.ReactElement) => render(element).toJSON() as unknown as Node;

test.each([
  ['XXS', 16],
  ['XS', 20],
  [undefined, 24],
  ['M', 32],
  ['L', 48],
] as const)('an icon of size %s is %d points wide and high, also while loading', (size, points) => {
  // An undefined size falls back to S, hence the 24 points.
  const icon = <Icon type={Icon.TYPE.HOME} size={size} />;
  expect(root(icon).props).toMatchObject({ bbWidth: points, bbHeight: points });

  // The loading block must have the icon's exact size, or the layout would jump when loading ends.
  const block = root(<ShimmerProvider isLoading>{icon}</ShimmerProvider>);
  expect(StyleSheet.flatten(block.props.style as object)).toMatchObject({
    width: points,
    height: points,
    backgroundColor: '#212121',
  });
});

test('every one of the 95 names has a drawing', () => {
  const names = Object.values(Icon.TYPE);
  expect(names).toHaveLength(95);
  expect(names.filter((name) => !ICON_MAP[name])).toEqual([]);
  expect(Icon.TYPE.DEPOSITS).toBe('DEPOSTIS');
  expect(ICON_MAP).not.toHaveProperty('DEPOSITS');
});

test('an icon paints in the colour it is given, and nearly black without one', () => {
  // Collects the distinct colours of a drawing. They appear as whole numbers with the alpha byte
  // first: #FF0000 becomes 0xffff0000, written as 4294901760.
  const inks = (element: React.ReactElement) =>
    new Set(JSON.stringify(root(element)).match(/"payload":\d+/g));
  const red = inks(<Icon type={Icon.TYPE.TICK_FILLED} color="#FF0000" />);
  expect([...red]).toContain(`"payload":${0xffff0000}`);
  expect([...inks(<Icon type={Icon.TYPE.TICK_FILLED} />)]).toContain(`"payload":${0xff0d0f0f}`);
});
