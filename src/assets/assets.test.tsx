/*
 * Guards the asset indexes: pictures must be present, drawings must take a size, and animations
 * and videos must have usable entries.
 */
import { render } from '@testing-library/react-native';
import { animationIndex } from './animations';
import { type AssetName, assetIndex } from './images';
import { videoIndex } from './videos';

test('every picture of the index is there', () => {
  const names = Object.keys(assetIndex) as AssetName[];
  // A lower bound, so added pictures pass while a shrunken index fails.
  expect(names.length).toBeGreaterThanOrEqual(349);
  expect(names.filter((name) => !assetIndex[name])).toEqual([]);
});

test('a drawing has its own size until it is given another', () => {
  const { Home, W2LessSuitedGrid } = assetIndex;
  expect(render(<Home />).toJSON()).toMatchObject({ props: { bbWidth: 24, bbHeight: 24 } });
  // Width and height are overridden separately: the height keeps its own 24.
  expect(render(<Home width={10} />).toJSON()).toMatchObject({
    props: { bbWidth: 10, bbHeight: 24 },
  });
  expect(render(<W2LessSuitedGrid width="100%" />).toJSON()).toMatchObject({
    props: { bbWidth: '100%' },
  });
});

test('animations that are played in parts have these parts', () => {
  const lengths = Object.fromEntries(
    Object.entries(animationIndex).map(([name, file]) => [name, (file as { op: number }).op]),
  );
  // The negated form also catches an undefined or NaN length, which a test for frames <= 0 would
  // let through.
  expect(Object.values(lengths).filter((frames) => !(frames > 0))).toEqual([]);
  // This count is exact, so adding or removing an animation means changing it.
  expect(Object.keys(lengths)).toHaveLength(40);
  expect(lengths.aiFinancialPlaner).toBeGreaterThan(60);
  expect(lengths.financialTrackerUpdated).toBeGreaterThan(174);
  expect(Object.values(videoIndex).every(Boolean)).toBe(true);
});
