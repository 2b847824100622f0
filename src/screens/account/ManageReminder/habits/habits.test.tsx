/*
 * Tests the habits sheet together with the hook that loads the user's habits, against a session
 * that stands in for the backend. `Form` joins the two, and `open` starts the session, renders the
 * form and returns helpers to press, add and mount again. The tests read the outcome from the
 * order of the radio buttons, from the requests sent and from `onPressNext`.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { startSession, type TestSession } from '@/services/testing';
import { store } from '@/store';
import { ReminderAfterOptions } from './ReminderAfterOptions';
import { useCustomHabits } from './useCustomHabits';

// Faked timers let `press` skip its half second; the queues left real let awaited work go on
// without a push.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

const onPressNext = jest.fn();

const Form = () => {
  const [customHabits, setCustomHabits] = useCustomHabits();
  return (
    <Provider store={store}>
      <ReminderAfterOptions
        reminderReviewFrequency="TWICE_A_MONTH"
        selectedAfterOption="RECEIVING PAYCHECK"
        customHabits={customHabits}
        setCustomHabits={setCustomHabits}
        onBackdropPress={jest.fn()}
        onPressNext={onPressNext}
      />
    </Provider>
  );
};

const open = async (before?: (session: TestSession) => unknown) => {
  const session = await startSession();
  // Comes before the render because the hook asks for the habits as soon as it mounts. An answer
  // held back or made to fail after that would be too late.
  await before?.(session);
  const settled = () => act(session.settled);
  const { unmount } = render(<Form />);
  await settled();
  const press = async (name: string) => {
    fireEvent.press(screen.getByRole('button', { name }));
    await settled();
    // A second press within half a second would be dropped.
    act(() => jest.advanceTimersByTime(600));
  };
  return {
    ...session,
    settled,
    press,
    add: async (habit: string) => {
      await press('Add custom');
      fireEvent.changeText(screen.getByLabelText('Add your custom habit'), habit);
      await press('Save');
    },
    // Unmounting drops the hook's state, so what the new form lists has come from the session.
    reopen: async () => {
      unmount();
      render(<Form />);
      await settled();
    },
    added: () =>
      session.sent.filter(({ url }) => url.includes('add_new_habit')).map(({ data }) => data),
  };
};

const options = () =>
  screen.getAllByRole('radio').map(({ props }) => props.accessibilityLabel as string);

test('a habit of one’s own is chosen at once, and is there the next time', async () => {
  const { add, added, press, reopen } = await open();
  // The selection still equals the habit that the routine has.
  expect(screen.getByRole('button', { name: 'Next' })).toBeDisabled();
  await add('  Walk the Dog ');
  expect(options().slice(0, 2)).toEqual(['Walk the Dog', 'Receiving paycheck']);
  await press('Next');
  expect(onPressNext).toHaveBeenCalledWith({ type: 'after', payload: 'Walk_the_dog' });

  // Differs from the first only in a capital and gives the same value, so there is still just one
  // request below.
  await add('Walk the dog');
  expect(added()).toEqual([{ habit: 'Walk_the_dog' }]);
  await reopen();
  // The text is now made from the stored value "Walk_the_dog", which has lost the capital of
  // "Dog".
  expect(options().slice(0, 2)).toEqual(['Walk the dog', 'Receiving paycheck']);
});

test('a habit added while the others are on their way joins them', async () => {
  const { add, release, settled } = await open(async (session) => {
    await session.send('POST', '/users/add_new_habit/', { habit: 'Yoga' });
    session.hold('reminder_habits');
  });
  await add('Cooking');
  // Until here the list of own habits held Cooking alone. The answer brings Yoga, and loaded
  // habits go before added ones.
  release();
  await settled();
  expect(options().slice(0, 3)).toEqual(['Yoga', 'Cooking', 'Receiving paycheck']);
});

test('without an answer there are the habits that come with the app, and one’s own', async () => {
  const { add } = await open(({ failing }) => {
    failing.add('reminder_habits');
    failing.add('add_new_habit');
  });
  await add('Cooking');
  // Five built-in habits for this frequency and Cooking, which stays although its request failed.
  expect(options()).toHaveLength(6);
  expect(screen.getByRole('radio', { name: 'Cooking' })).toBeChecked();
});
