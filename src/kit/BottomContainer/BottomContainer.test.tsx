/*
 * Tests which buttons each group shows, in what order and arrangement, and how `ButtonContainer`
 * spaces its items. All three buttons are passed in for each group, so the layout alone decides
 * which appear.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, View } from 'react-native';
import { BottomContainer, BUTTON_GROUP, ButtonContainer } from '.';

const flat = (view: { props: { style?: unknown } }) =>
  StyleSheet.flatten(view.props.style as never) as Record<string, unknown>;

test.each([
  ['NO_BUTTONS', [], 'none'],
  ['ONLY_PRIMARY', ['Save'], 'single'],
  ['ONLY_SECONDARY', ['Edit'], 'single'],
  ['ONLY_TERTIARY', ['Skip'], 'single'],
  ['PRIMARY_TERTIARY', ['Save', 'Skip'], 'column'],
  ['SECONDARY_TERTIARY', ['Edit', 'Skip'], 'column'],
  ['PRIMARY_SECONDARY', ['Save', 'Edit'], 'column'],
  ['SECONDARY_PRIMARY', ['Edit', 'Save'], 'column'],
  ['HORIZONTAL_SECONDARY_PRIMARY', ['Edit', 'Save'], 'row'],
  ['HORIZONTAL_TERTIARY_PRIMARY', ['Skip', 'Save'], 'row'],
  ['PRIMARY_SECONDARY_TERTIARY', ['Save', 'Edit', 'Skip'], 'column'],
] as const)('%s shows %j, arranged as %s', (name, expected, arrangement) => {
  // Collects titles in the order of the presses, which proves that each button got its own handler
  // and not a neighbour's.
  const presses: string[] = [];
  const button = (title: string) => ({ title, onPress: () => presses.push(title) });
  render(
    <BottomContainer
      buttonCase={BUTTON_GROUP[name]}
      primaryButton={button('Save')}
      secondaryButton={button('Edit')}
      tertiaryButton={button('Skip')}
      bottomContainerStyle={{ marginHorizontal: 0 }}
    />,
  );
  expect(screen.queryAllByText(/Save|Edit|Skip/).map((text) => text.props.children)).toEqual(
    expected,
  );
  for (const pressed of screen.queryAllByRole('button')) fireEvent.press(pressed);
  expect(presses).toEqual(expected);

  // The group is recognised by its minimum height of 50, the value in the styles of
  // `BottomContainer`; changing it there means changing it here.
  const group = screen.UNSAFE_getAllByType(View).find((view) => flat(view)?.minHeight === 50);
  // A lone button sits in a plain View without a `flexDirection`, hence the fallback to 'single'.
  expect(group ? (flat(group).flexDirection ?? 'single') : 'none').toBe(arrangement);
  // Only a row keeps its side margins, whatever the caller asks for.
  if (group) expect(flat(group).marginHorizontal).toBe(arrangement === 'row' ? 16 : 0);
});

test('an absent item keeps its place and its gap', () => {
  render(
    <ButtonContainer justify="END" style={{ justifyContent: 'center' }}>
      <View />
      {null}
      <View />
    </ButtonContainer>,
  );
  const [container, ...rest] = screen.UNSAFE_getAllByType(View);
  expect(flat(container).justifyContent).toBe('flex-end');
  // The null child counts as well: of three places, the first two get the medium gap of 16 and the
  // last gets none. Were it skipped, there would be one gap.
  expect(rest.map((view) => flat(view)?.marginBottom).filter(Boolean)).toEqual([16, 16]);
});
