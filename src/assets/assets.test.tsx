import { render } from '@testing-library/react-native';
import { type AssetName, assetIndex } from './images';

test('every picture of the index is there', () => {
  const names = Object.keys(assetIndex) as AssetName[];
  expect(names.length).toBeGreaterThanOrEqual(349);
  expect(names.filter((name) => !assetIndex[name])).toEqual([]);
});

test('a drawing has its own size until it is given another', () => {
  const { Home, W2LessSuitedGrid } = assetIndex;
  expect(render(<Home />).toJSON()).toMatchObject({ props: { bbWidth: 24, bbHeight: 24 } });
  expect(render(<Home width={10} />).toJSON()).toMatchObject({
    props: { bbWidth: 10, bbHeight: 24 },
  });
  expect(render(<W2LessSuitedGrid width="100%" />).toJSON()).toMatchObject({
    props: { bbWidth: '100%' },
  });
});
