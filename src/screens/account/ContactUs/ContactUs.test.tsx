/*
 * Runs the contact screen inside the app's test harness: it types a question, sends it and checks
 * the request, the open routes and the message shown. The cases are a question that arrives, a
 * request that fails, and a screen left while the request is still open.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import { expectReports } from '@/platform/crashReporting/testing';

const LABEL = 'Your feedback/question';
const open = async () => {
  const app = await openScreen('ContactUs');
  // A function and not a list, so each call reads what has been sent up to then.
  const requests = () =>
    app.sent.filter(({ url }) => url.includes('create_support_request')).map(({ data }) => data);
  const type = (text: string) => fireEvent.changeText(screen.getByLabelText(LABEL), text);
  return { ...app, requests, type };
};

test('a question is sent without the blanks around it, and the screen closes', async () => {
  const { type, press, requests, routes } = await open();
  screen.getByText('Help & Feedback');
  // Blanks and a line break trim to nothing, so there is no question to send yet.
  type(' \n ');
  expect(screen.getByRole('button', { name: 'Send' })).toBeDisabled();
  type('  Where is my report?\nThanks ');
  await press('Send');
  expect(requests()).toEqual([
    { query: 'Where is my report?\nThanks', usecase: 'CONTACT_US_QUERY' },
  ]);
  expect(routes()).toEqual(['tabBarScreens']);
  await screen.findByText(/^Thanks for your feedback/);
});

test('after a failure the text is still there to be sent again', async () => {
  const { type, press, failing, routes } = await open();
  expectReports('ContactUs');
  failing.add('/users/create_support_request');
  type('Help');
  await press('Send');
  await press('Go Back');
  // The field is emptied only after a success, so the failed text must have survived the overlay.
  expect(screen.getByLabelText(LABEL)).toHaveProp('value', 'Help');
  expect(routes().at(-1)).toBe('ContactUs');
});

test('who leaves while a question is on its way is told how it ended', async () => {
  const { type, hold, release, pressBack, routes, settled } = await open();
  type('Help');
  // Holds the answer back, so that the request is still open when the user goes back.
  hold('/users/create_support_request');
  await act(async () => void fireEvent.press(screen.getByRole('button', { name: 'Send' })));
  await pressBack();
  expect(routes()).toEqual(['tabBarScreens']);
  release();
  await settled();
  screen.getByText(/^Thanks for your feedback/);
  // Checked again after the answer: a late success must not go back a second time and close the
  // screen that is now in front.
  expect(routes()).toEqual(['tabBarScreens']);
});
