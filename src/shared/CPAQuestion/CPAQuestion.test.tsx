/*
 * Runs the question form through a started session whose network the tests control. They check
 * three things: what is sent, what the callbacks receive, and what stays on screen after a
 * refusal. Each test starts its own session before it renders, as the expenses are read from it.
 */
import { PortalProvider } from '@gorhom/portal';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { APP_FLOWS } from '@/constants/routeNames';
import { APP_CURR_YEAR } from '@/constants/years';
import { expectReports } from '@/platform/crashReporting/testing';
import { expenses, refuse, startAsReturningUser, until } from '@/services/transactions/testing';
import { CPAQuestion, type CPAQuestionProps } from '.';

const open = (props: CPAQuestionProps) =>
  render(
    <PortalProvider>
      <CPAQuestion {...props} />
    </PortalProvider>,
  );

/**
 * Looked up afresh on each call, so it shows the field as last rendered.
 */
const field = () => screen.getByLabelText('Your question');
/**
 * The async act lets the promises started by the press settle before the test reads on.
 */
const submit = () =>
  act(async () => {
    fireEvent.press(screen.getByRole('button', { name: 'Submit' }));
  });

test('a question about expenses proposes itself, and goes on when it has arrived', async () => {
  const { sent, network } = await startAsReturningUser();
  const [first, second] = expenses();
  const expenseIds = [first.id, second.id];
  const close = jest.fn();
  const continueCPAAction = jest.fn();
  open({ expenseIds, close, continueCPAAction });
  // With several expenses, the proposed text names the merchant of the first.
  expect(field().props.value).toBe(`Can I take ${first.merchant_name} as a deduction?`);
  fireEvent.changeText(field(), '  Is this a work trip? ');
  // The id in this reply must come back as queryId in the action below.
  network.answer = async () => Response.json({ id: 812 });
  await submit();
  // The blanks typed around the question are gone from what is sent.
  expect(sent.at(-1)).toMatchObject({
    url: expect.stringMatching(/cpa_question.$/),
    data: {
      query: 'Is this a work trip?',
      txn_ids: expenseIds,
      app_year: APP_CURR_YEAR,
      type: 'TXN_RELATED',
    },
  });
  expect(continueCPAAction.mock.calls).toEqual([
    [
      {
        ids: expenseIds,
        action: 'CPA',
        showCpaQuestion: false,
        ActionType: 'button',
        queryId: 812,
      },
    ],
  ]);
  // One call without arguments: the outer list holds the calls, the inner one their arguments.
  expect(close.mock.calls).toEqual([[]]);
});

test('blanks are no question, and one that fails waits in its sheet', async () => {
  // The refused post below is reported under this name, which the test announces beforehand.
  expectReports('postUserCPAQuery');
  const { sent, network } = await startAsReturningUser();
  const asked = () => sent.filter(({ method }) => method === 'POST').length;
  // Starting the session may have posted already, so only the difference counts.
  const before = asked();
  const close = jest.fn();
  const continueCPAAction = jest.fn();
  open({ expenseIds: [expenses()[0].id], close, continueCPAAction });
  fireEvent.changeText(field(), '   ');
  await submit();
  // A field of blanks leaves the count as it was, so nothing went out.
  expect(asked()).toBe(before);
  fireEvent.changeText(field(), 'Is it?');
  network.answer = refuse;
  await submit();
  expect(asked()).toBe(before + 1);
  // After the refusal the text is still there, and neither callback has run, so the user can try
  // again.
  expect(field().props.value).toBe('Is it?');
  expect(continueCPAAction).not.toHaveBeenCalled();
  expect(close).not.toHaveBeenCalled();
});

test('a general question is about no expense', async () => {
  const { sent } = await startAsReturningUser();
  const close = jest.fn();
  open({ appFlow: APP_FLOWS.QtcFlow, close });
  fireEvent.changeText(field(), 'When do I pay?');
  await submit();
  // Waits for the sheet to close before it looks at the last request.
  await until(() => close.mock.calls.length > 0);
  expect(sent.at(-1)?.data).toMatchObject({
    query: 'When do I pay?',
    txn_ids: null,
    type: 'GENERAL',
  });
  expect(close.mock.calls).toEqual([[]]);
});
