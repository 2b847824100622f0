/*
 * Walks the suggestion row through a failed and then a successful send, with the real sheet
 * content inside the portal and toast providers. The text has to survive the failure, and the
 * input has to be gone after the success.
 */
import { PortalProvider } from '@gorhom/portal';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ToastBarProvider } from '@/kit/ToastBar';
import { startSession } from '@/services/testing';
import { HaveSuggestions } from '.';

jest.mock('@gorhom/bottom-sheet', () => require('@/kit/BottomSheet/kitForTests'));

test('a suggestion stays until it could be sent', async () => {
  // These three stay real, so that asynchronous work resting on them can proceed while the other
  // timers move only by hand.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] });
  const { failing, sent, settled } = await startSession();
  render(
    <PortalProvider>
      <ToastBarProvider>
        <HaveSuggestions bottomSheet={{ description: 'We read them all.' }} />
      </ToastBarProvider>
    </PortalProvider>,
  );
  const press = (name: string) =>
    act(async () => {
      jest.advanceTimersByTime(600);
      fireEvent.press(screen.getByRole('button', { name }));
      await settled();
      jest.advanceTimersByTime(600);
    });
  await press('Have any suggestions?');
  screen.getByText('We read them all.');
  expect(screen.getByRole('button', { name: 'Submit' })).toBeDisabled();
  fireEvent.changeText(screen.getByPlaceholderText('I suggest...'), ' More colours ');

  // Makes the endpoint fail until the set is cleared below.
  failing.add('save_user_feedback');
  await press('Submit');
  screen.getByDisplayValue(' More colours ');
  screen.getByText('Your feedback could not be sent. Please try again.');

  failing.clear();
  await press('Submit');
  // The surrounding spaces are expected too: the form sends the text exactly as typed.
  expect(sent.at(-1)?.data).toEqual({
    feedback_category: 'INCOME_TRACKER',
    custom_feedback: ' More colours ',
  });
  expect(screen.queryByPlaceholderText('I suggest...')).toBeNull();
});
