/*
 * Checks the screen of postponed expenses from empty to filled and back, by changing the store
 * while the screen is open.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import { classifyExpense, updateExpense } from '@/services/transactions/changes';
import { expenses } from '@/services/transactions/testing';
import { store } from '@/store';

const idsOf = (merchant: string) =>
  expenses()
    .filter(({ merchant_name }) => merchant_name === merchant)
    .map(({ id }) => id);

test('what was put off waits by merchant, and whoever returns from the last one is done', async () => {
  const onDoneReview = jest.fn();
  const { press } = await openScreen('LaterScreen', { onDoneReview });
  await screen.findByText('There are no expenses marked for Later');
  expect(onDoneReview).toHaveBeenCalledTimes(1);

  // The first expense is accepted below, so amount and count must leave it out.
  const [decided, ...putOff] = idsOf('Hostwell');
  await act(async () => {
    await store.dispatch(updateExpense([decided, ...putOff], { current_amount: 10.6 }));
    await store.dispatch(classifyExpense({ expenseIds: [decided], action: 'Accept' }));
    await store.dispatch(classifyExpense({ expenseIds: putOff, action: 'Later' }));
  });
  // The sum is rounded, not its parts: three expenses of 10.6 make 31.8 and show as $32, where
  // rounding each first would give 33.
  screen.getByText(`$${Math.round(putOff.length * 10.6)}`);
  screen.getByText(String(putOff.length));

  await press(/Hostwell/);
  // Rejecting the last ones empties the list while the merchant's page is open.
  await act(async () => {
    await store.dispatch(classifyExpense({ expenseIds: putOff, action: 'Reject' }));
  });
  await waitFor(() => screen.getByText('Great Going!'));
  // Still the one call from the empty start; the second comes after going back.
  expect(onDoneReview).toHaveBeenCalledTimes(1);
  await press('Back');
  screen.getByText('There are no expenses marked for Later');
  expect(onDoneReview).toHaveBeenCalledTimes(2);
});
