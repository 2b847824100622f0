/*
 * Renders the row in three states and checks its border colour and what a tap reports.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { CheckBoxWithTitle } from '.';

test.each([
  [true, true, '#4AFFE0'],
  [true, false, 'transparent'],
  [false, true, 'transparent'],
])('ticked %s and bordered %s: a tap reports the opposite', (checked, isBordered, borderColor) => {
  const onPress = jest.fn();
  render(<CheckBoxWithTitle {...{ checked, isBordered, onPress }} value="car" title="Car" />);
  // The query matches on `checked` too, so a wrong accessibility state fails here, before the
  // border is looked at.
  const row = screen.getByRole('checkbox', { name: 'Car', checked });
  expect(StyleSheet.flatten(row.props.style).borderColor).toBe(borderColor);
  fireEvent.press(row);
  expect(onPress.mock.calls).toEqual([[!checked, 'car']]);
});
