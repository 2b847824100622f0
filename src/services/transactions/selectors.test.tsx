/*
 * Draws a row for each expense from the real store and logs the ids of the rows that draw, to
 * prove that a decision reaches just the records it changes. The expenses must be loaded before
 * the first render, since the ids are read once.
 */
import { act, render } from '@testing-library/react-native';
import { memo } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import type { TransactionId } from '@/contract/records/transactions';
import { store } from '@/store';
import { useSelector } from '@/store/useSelector';
import { classifyExpense } from './changes';
import { getTransactionById } from './selectors';
import { expenses, startAsReturningUser } from './testing';

let drawn: TransactionId[] = [];

const Row = memo(({ id }: { id: TransactionId }) => {
  const record = useSelector((state) => getTransactionById(state, id));
  drawn.push(id);
  return <Text>{record?.merchant_name}</Text>;
});

test('a decision redraws the rows of the decided expenses and no other', async () => {
  await startAsReturningUser();
  const ids = expenses().map(({ id }) => id);
  render(
    <Provider store={store}>
      {ids.map((id) => (
        <Row key={id} id={id} />
      ))}
    </Provider>,
  );
  expect(drawn).toEqual(ids);

  // The first draw is cleared from the log, so what follows comes from the decision alone.
  drawn = [];
  const decided = [ids[3], ids[8]];
  await act(() => store.dispatch(classifyExpense({ action: 'Reject', expenseIds: decided })));
  // Exact equality also fails if a decided row draws twice.
  expect(drawn).toEqual(decided);
});
