/*
 * Checks what the two option components hand to their callbacks: the list gives the option, its
 * position and the state asked for, while the single card gives back its id.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from '../Text';
import { ObjectiveQuestion, RadioCheckBox } from '.';

test('a tap reports the option with its place and what it asks for', () => {
  const onOptionPress = jest.fn();
  const options = [
    { title: 'Rent', subTitle: 'Of the year' },
    { title: 'Loan' },
    { title: 'Gifts' },
  ];
  render(
    <ObjectiveQuestion
      options={options}
      selectedOption={({ index }) => index === 1}
      onOptionPress={onOptionPress}
      withOtherOption
      otherOptionProps={{ title: 'None of the above', isRadio: true }}
    />,
  );
  fireEvent.press(screen.getByRole('checkbox', { name: 'Rent', checked: false }));
  fireEvent.press(screen.getByRole('checkbox', { name: 'Loan', checked: true }));
  fireEvent.press(screen.getByRole('radio', { name: 'None of the above' }));
  // 'Loan' was checked, so its tap asks for false. The list fills places 0 to 2, so the option
  // after it reports 3, with its title as a plain string.
  expect(onOptionPress.mock.calls).toEqual([
    [{ option: options[0], index: 0 }, true],
    [{ option: options[1], index: 1 }, false],
    [{ option: 'None of the above', index: 3 }, true],
  ]);
});

test('a chosen card can be pressed again', () => {
  const onPress = jest.fn();
  render(
    <RadioCheckBox optionId={7} checked onPress={onPress}>
      <Text>By card</Text>
    </RadioCheckBox>,
  );
  // The card is checked already and still calls back, so a caller must accept the same id twice.
  fireEvent.press(screen.getByText('By card'));
  expect(onPress).toHaveBeenCalledWith(7);
});
