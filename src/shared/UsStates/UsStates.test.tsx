/*
 * Checks the list of states, the picker and its sheet through what a user sees: roles, labels and
 * texts. `show` draws the picker with a mock for the primary button and returns the actions on it,
 * while `rowsOf` reads back which rows are listed or checked. The last test draws the sheet and
 * follows a choice until the sheet has closed.
 */
import { PortalProvider } from '@gorhom/portal';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { SelectState, SelectStateBottomOverlay, type SelectStateProps, US_STATE_LIST } from '.';

jest.mock('@gorhom/bottom-sheet', () => require('@/kit/BottomSheet/kitForTests'));

/**
 * The mock is set after the spread, so it replaces any handler in `props`.
 */
const show = (props: SelectStateProps) => {
  const chosen = jest.fn();
  render(<SelectState {...props} handleOnPressPrimaryButton={chosen} />);
  return {
    search: (text: string) => fireEvent.changeText(screen.getByPlaceholderText('Search'), text),
    press: (name: string) => fireEvent.press(screen.getByText(name)),
    chosen,
  };
};
/**
 * With `checked` left out, rows count whether they are chosen or not.
 */
const rowsOf = (role: 'checkbox' | 'radio', checked?: boolean) =>
  screen.queryAllByRole(role, { checked }).map((row) => row.props.accessibilityLabel);

test('the list has every state once, in order', () => {
  const names = US_STATE_LIST.map(({ name }) => name);
  expect(names).toHaveLength(52);
  // The Set drops duplicates and `sort` orders the rest, so one comparison proves both that names
  // are unique and that they are in order.
  expect(names).toEqual([...new Set(names)].sort());
  expect(US_STATE_LIST).toContainEqual({ name: 'District Of Columbia', abbreviation: 'DC' });
  expect(new Set(US_STATE_LIST.map(({ abbreviation }) => abbreviation)).size).toBe(52);
});

test('a search lists the names that begin with the text first and keeps what is chosen', () => {
  const { search } = show({ savedAnswer: ['Ohio'] });
  search('wa');
  // Washington begins with "wa"; the others merely contain it and follow in alphabetical order.
  expect(rowsOf('checkbox')).toEqual(['Washington', 'Delaware', 'Hawaii', 'Iowa']);
  search('ny');
  // No name contains "ny". New York would be here if abbreviations were searched.
  expect(rowsOf('checkbox')).toEqual([]);
  fireEvent.press(screen.getByLabelText('Clear'));
  search('oh');
  // Ohio was hidden by both earlier searches and is still checked.
  expect(rowsOf('checkbox', true)).toEqual(['Ohio']);
});

test('several states are handed over in the order of choice, none are not', () => {
  const { search, press, chosen } = show({});
  search('o');
  // All three contain "o", so their rows stay listed under the search.
  for (const name of ['Ohio', 'Colorado', 'Oregon']) {
    fireEvent.press(screen.getByRole('checkbox', { name }));
  }
  fireEvent.press(screen.getByLabelText('Remove Ohio'));
  press('Next');
  expect(chosen).toHaveBeenCalledWith(['Colorado', 'Oregon']);
  fireEvent.press(screen.getByLabelText('Remove Colorado'));
  fireEvent.press(screen.getByLabelText('Remove Oregon'));
  // With the last tag gone the choice is empty, and an empty answer cannot be handed over.
  expect(screen.getByRole('button', { name: 'Next' })).toBeDisabled();
});

test('the sheet hands over one state as a list and closes', () => {
  const chosen = jest.fn();
  const onClose = jest.fn();
  render(
    <PortalProvider>
      <SelectStateBottomOverlay
        isSingleSelect
        savedAnswer={['Alaska']}
        onPressPrimaryButton={chosen}
        onClose={onClose}
      />
    </PortalProvider>,
  );
  expect(rowsOf('radio', true)).toEqual(['Alaska']);
  fireEvent.press(screen.getByRole('radio', { name: 'Arizona' }));
  // The new choice replaces Alaska instead of joining it.
  expect(rowsOf('radio', true)).toEqual(['Arizona']);
  fireEvent.press(screen.getByText('Next'));
  expect(chosen).toHaveBeenCalledWith(['Arizona']);
  expect(onClose).toHaveBeenCalledTimes(1);
});
