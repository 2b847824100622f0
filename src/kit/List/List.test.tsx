/*
 * Counts the Line elements in a drawn list, since each stands for one stretch of path between two
 * bullets. A null child must not count as an item, or the last bullet shown would get a line that
 * leads nowhere.
 */
import { render, screen } from '@testing-library/react-native';
import { Line } from 'react-native-svg';
import { Text } from '../Text';
import { LI, UL } from '.';

const item = (name: string) => (
  <LI key={name}>
    <Text>{name}</Text>
  </LI>
);

test.each([
  ['three items', [item('a'), item('b'), item('c')], true, 2],
  ['an item left out at the end', [item('a'), item('b'), null], true, 1],
  ['one item', [item('a')], true, 0],
  ['no path wanted', [item('a'), item('b')], false, 0],
])('%s: the path ends at the last bullet', (_, items, shouldShowPath, paths) => {
  render(<UL shouldShowPath={shouldShowPath}>{items}</UL>);
  // The query gives an empty list when it finds none, which the cases with 0 rely on.
  expect(screen.UNSAFE_queryAllByType(Line)).toHaveLength(paths);
});
