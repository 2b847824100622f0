/*
 * These tests render the choice controls, the card and the section of the form kit and check what
 * reaches their callbacks, the click log and the styles. Press fires an event and then moves a
 * fake clock on, so it relies on the fake timers that are set up around each test.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import * as analytics from '@/services/analytics/events';
import { Text } from '../Text';
import { CheckBoxGroup } from './CheckBoxGroup';
import { ListCard } from './ListCard';
import { RadioGroup } from './RadioGroup';
import { Section } from './Section';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * The label is tried first, then the visible text, and getByText throws if neither is there. The
 * 500 ms let timers started by one press run out before the next press.
 */
const press = (name: string | RegExp) => {
  fireEvent.press(screen.queryByLabelText(name) ?? screen.getByText(name));
  jest.advanceTimersByTime(500);
};

// A tap adds a missing value at the end and removes a ticked one. The last case holds "car" twice,
// and both copies must go: car, home, car becomes home.
test.each<[unknown[] | undefined, string, unknown[]]>([
  [undefined, 'Home', ['home']],
  [['car'], 'Home', ['car', 'home']],
  [['car', 'home', 'car'], 'Car', ['home']],
])('of the ticked %j, a tap on %s makes %j', (value, name, expected) => {
  const onChange = jest.fn();
  render(
    <CheckBoxGroup value={value} onChange={onChange}>
      <CheckBoxGroup.CheckBox value="car" title="Car" />
      <CheckBoxGroup.CheckBox value="home" title="Home" />
      {null}
    </CheckBoxGroup>,
  );
  press(name);
  expect(onChange.mock.calls).toEqual([[expected]]);
});

test('a choice is reported also when it is made already', () => {
  const onChange = jest.fn();
  render(
    <RadioGroup value={1} onChange={onChange}>
      <RadioGroup.Radio value={1} title="One" />
      <RadioGroup.Radio value={2} title="Two" />
    </RadioGroup>,
  );
  expect(screen.getByRole('radio', { checked: true })).toHaveProp('accessibilityLabel', 'One');
  press('One');
  press('Two');
  // The value stays 1 throughout, as nothing here renders the group anew, so the tap on "One"
  // meets a ticked radio.
  expect(onChange.mock.calls).toEqual([[1], [2]]);
});

test('a card logs its press as a tab with its title, however late it learns to', () => {
  const log = jest.spyOn(analytics, 'logClickEvent').mockImplementation(() => undefined);
  const onPress = () => undefined;
  render(<ListCard title="Receipts" onPress={onPress} />);
  press('Receipts');
  expect(log).not.toHaveBeenCalled();
  // Only logEvent changes while onPress stays the same function, so a press handler kept from the
  // first render would fail here.
  screen.rerender(<ListCard title="Receipts" onPress={onPress} logEvent={{ shortDesc: 'late' }} />);
  press('Receipts');
  expect(log).toHaveBeenCalledWith(
    expect.objectContaining({ short_desc: 'late', type: 'TAB', text: 'Receipts' }),
  );
});

test('a disabled card ignores presses, also of its icon', () => {
  const onPress = jest.fn();
  // Card and icon share one callback, so the two calls expected at the end are one from each.
  const card = (disabled: boolean) => (
    <ListCard
      title="Uber"
      suffix="12"
      disabled={disabled}
      onPress={onPress}
      rightIcon={{ type: 'INFORMATION', onPress }}
    />
  );
  render(card(true));
  press('Uber');
  press('information');
  expect(onPress).not.toHaveBeenCalled();
  screen.rerender(card(false));
  press('Uber');
  press('information');
  expect(onPress).toHaveBeenCalledTimes(2);
});

test.each([
  ['S', 16],
  ['M', 28],
  ['L', 28],
] as const)('a section of size %s keeps %d points below all slots but the last', (size, gap) => {
  render(
    <Section size={size}>
      <Text>first</Text>
      {null}
      <Text>last</Text>
    </Section>,
  );
  // The search runs from the root down, so the first match is the outer body, even for M and L,
  // whose slots have a margin of 28 too.
  const body = screen.UNSAFE_root.findAll((node) => node.props.style?.marginBottom === 28).at(0);
  const slots = body?.props.children as { props: { style: object } }[];
  // The null between the texts counts as a slot and keeps its gap.
  expect(slots.map((slot) => StyleSheet.flatten(slot.props.style))).toEqual([
    { marginBottom: gap },
    { marginBottom: gap },
    { marginBottom: 0 },
  ]);
});
