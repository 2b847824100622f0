/*
 * Renders fields through `InputQuestion`, and once through `UserInput` alone, to check what the
 * input types show and what they report. The expected calls also fix the argument order, which
 * differs: text fields and sliders give the value first, radio pairs and switches the id first.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { InputQuestion, UserInput, type UserInputField } from '.';

const show = (...fields: UserInputField[]) => render(<InputQuestion inputFieldProps={fields} />);

test('a question shows its heading and its fields in order', () => {
  render(
    <InputQuestion
      title="Your car"
      subTitle="All years"
      inputFieldProps={[
        { id: 'a', inputType: 'switch', title: 'First', subTitle: 'Hint' },
        { id: 'b', inputType: 'unheard of' as 'switch', title: 'Second' },
      ]}
    />,
  );
  // Without indentation the JSON is a single line, so `.*` can span all of it and the pattern
  // checks the order of the texts.
  expect(JSON.stringify(screen.toJSON())).toMatch(/Your car.*All years.*First.*Hint.*Second/);
  // The field of unknown type keeps its title but gets no control, which leaves one switch.
  expect(screen.getAllByRole('switch')).toHaveLength(1);
});

test('a text field reports its value with its id', () => {
  const onChangeText = jest.fn();
  const onBlur = jest.fn();
  const onSubmitEditing = jest.fn();
  const calls = { onChangeText, onBlur, onSubmitEditing };
  show({ id: 'miles', inputType: 'textInput', type: 'NUMBER', displayValue: 300, ...calls });
  const box = screen.getByDisplayValue('300');
  fireEvent.changeText(box, '3001');
  fireEvent(box, 'blur');
  fireEvent(box, 'submitEditing');
  // With type 'NUMBER' the typed '3001' arrives as a number. The field adds its id and the dollar
  // prefix flag, which is false unless set.
  expect(onChangeText.mock.calls).toEqual([[3001, 'miles', false]]);
  expect(onBlur.mock.calls).toEqual([['miles']]);
  expect(onSubmitEditing.mock.calls).toEqual([['miles']]);
});

test.each([
  ['Car', 'Car'],
  [['Car'], 'Car'],
  [['Car', 'Bike'], 'Car, Bike'],
  [[], 'Choose'],
  ['', 'Choose'],
  [undefined, 'Choose'],
])('the answer %j is shown as %j', (answer, shown) => {
  const editField = jest.fn();
  show({ id: 'uses', inputType: 'multiChoice', answer, placeholder: 'Choose', editField });
  // An empty list, an empty string and undefined all count as no answer; the colour then tells the
  // placeholder from a real answer.
  const isPlaceholder = shown === 'Choose';
  const { color } = StyleSheet.flatten(screen.getByText(shown).props.style);
  expect(color).toBe(isPlaceholder ? '#A5A5A5' : '#FFFFFF');
  fireEvent.press(screen.getByText(shown));
  expect(editField.mock.calls).toEqual([['uses']]);
});

test('a disabled choice ignores taps, a disabled pair of options does not', () => {
  const editField = jest.fn();
  const onOptionPress = jest.fn();
  show(
    { id: 'uses', inputType: 'multiChoice', answer: 'Car', disabled: true, editField },
    { id: 'owns', inputType: 'binaryRadio', disabled: true, onOptionPress },
  );
  fireEvent.press(screen.getByText('Car'));
  fireEvent.press(screen.getByText('No'));
  expect(editField).not.toHaveBeenCalled();
  // The radio builder does not read `disabled`; for this field it only dims the title and
  // subtitle.
  expect(onOptionPress.mock.calls).toEqual([['owns', false]]);
});

test.each([
  [true, ['Owned']],
  [false, ['Leased']],
  [undefined, []],
])('with the value %j the chosen options are %j', (value, chosen) => {
  const options = { trueOption: 'Owned', falseOption: 'Leased' };
  show({ id: 'owns', inputType: 'binaryRadio', value, ...options });
  // The query may find nothing: undefined is neither true nor false, so neither option is ticked.
  const ticked = screen.queryAllByRole('radio', { checked: true });
  expect(ticked.map((option) => option.props.accessibilityLabel)).toEqual(chosen);
});

test('a slider reports whole numbers between 0 and 100, each once', () => {
  const onSlide = jest.fn();
  show({ id: 'share', inputType: 'slider', title: 'Share', answer: 40, onSlide });
  expect(screen.getByText('40%')).toBeTruthy();
  const slider = screen.getByLabelText('Share');
  // The two coordinates differ by a fixed 30, as they would for a track that starts 30 from the
  // edge of the page.
  const at = (x: number) => ({ nativeEvent: { locationX: x, pageX: x + 30 } });
  fireEvent(slider, 'layout', { nativeEvent: { layout: { width: 316 } } });
  // The sums take 8 off each end of the track: 316 - 16 = 300, or 3 for each point. So this touch
  // lands on 40.2, which rounds to the present answer and reports nothing.
  fireEvent(slider, 'responderGrant', at(8 + 3 * 40.2));
  fireEvent(slider, 'responderMove', at(8 + 3 * 55.4));
  fireEvent(slider, 'responderMove', at(8 + 3 * 55.3));
  fireEvent(slider, 'responderMove', at(900));
  // 55.4 gives 55, and 55.3 gives 55 again and is dropped although `answer` is still 40. The touch
  // at 900 is far past the end and is held to 100.
  expect(onSlide.mock.calls).toEqual([
    [55, 'share'],
    [100, 'share'],
  ]);
});

test('a switch asks for the opposite, and a date field shows no label of its own', () => {
  const onChange = jest.fn();
  show(
    { id: 'reminds', inputType: 'switch', value: true, onChange },
    { id: 'since', inputType: 'date', value: '2021-02-22' },
  );
  fireEvent.press(screen.getByRole('switch'));
  // The field negates its own `value`, so a switch that is on reports false.
  expect(onChange.mock.calls).toEqual([['reminds', false]]);
  expect(screen.getByText('Feb 22, 2021 (Monday)')).toBeTruthy();
  expect(screen.queryByText('Date')).toBeNull();
});

test('a reference reaches the text field', () => {
  const ref = jest.fn();
  render(<UserInput ref={ref} id="name" inputType="textInput" />);
  // The reference passes through `UserInput`, `fieldOf` and `getInputBox` on its way to the box.
  expect(typeof ref.mock.calls[0][0].focus).toBe('function');
});
