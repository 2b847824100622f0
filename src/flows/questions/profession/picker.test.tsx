/*
 * Runs the real picker hook and its body together, without the screen around them, to check that
 * choices outlive a late list of professions and are saved with the newest first.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import '@/store';
import type { ProfessionEntry } from '@/contract/records/professions';
import { PickerBody } from './PickerBody';
import { useProfessionPicker } from './useProfessionPicker';

const save = jest.fn();
/**
 * Stands in for the owner: the stored answer never changes here, so later choices can only come
 * from the hook's own state.
 */
const Picker = ({ allProfessions }: { allProfessions: ProfessionEntry[] }) => {
  const inputs = { answer: ['Astronaut of the moon'], allProfessions, saveAnswerToLocal: save };
  const picker = useProfessionPicker(inputs);
  return <PickerBody picker={picker} onFocus={() => {}} onBlur={() => {}} />;
};

test('choices stay when the list arrives, the newest first', async () => {
  const { rerender } = await render(<Picker allProfessions={[]} />);
  const field = screen.getByPlaceholderText('Nurse, Real Estate Agent, etc.');
  await fireEvent.changeText(field, 'Baker');
  await fireEvent.press(screen.getByRole('checkbox', { name: 'Baker' }));
  // With an empty list the typed text itself is offered as a row, and the new choice goes in front
  // of the stored one.
  expect(save).toHaveBeenLastCalledWith(22, ['Baker', 'Astronaut of the moon']);

  await rerender(<Picker allProfessions={[{ title: 'Baker' }, { title: 'Bank Teller' }]} />);
  expect(screen.getByText('Astronaut of the m...')).toBeTruthy();
  await fireEvent.changeText(field, 'ba');
  // "ba" matches both titles, but Baker is already chosen and is therefore left out of the
  // results.
  expect(screen.getAllByRole('checkbox').map((row) => row.props.accessibilityLabel)).toEqual([
    'Bank Teller',
  ]);
  await fireEvent.press(screen.getByRole('button', { name: 'Remove Baker' }));
  expect(save).toHaveBeenLastCalledWith(22, ['Astronaut of the moon']);
});
