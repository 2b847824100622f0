/*
 * Checks that a late layout event of a dropped row is swallowed: the handler is taken while three
 * rows exist, the list shrinks to one, and only then does the handler run.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text, View } from 'react-native';
import { VirtualList } from '.';

const list = (data: string[]) => (
  <VirtualList data={data} renderItem={({ item }) => <Text>{item}</Text>} />
);
const measured = { nativeEvent: { layout: { x: 0, y: 0, width: 300, height: 77 } } };

test('a row that is measured after it has left the list does no harm', () => {
  render(list(['one', 'two', 'three']));
  const [last] = screen
    .UNSAFE_getAllByType(View)
    .filter(({ props }) => props.style?.position === 'absolute' && props.onLayout)
    .slice(-1);
  screen.getByText('three');
  // Kept from before the rerender, so it still carries the index its row had.
  const { onLayout } = last.props;
  screen.rerender(list(['one']));
  expect(() => act(() => onLayout(measured))).not.toThrow();
});
