/*
 * Tests how the query hook moves between loading, data and error, and which of several replies
 * counts. Every request is recorded with its year and left open until the test resolves or rejects
 * it, so replies can arrive late or out of order. The year is both the argument of the request and
 * the only dependency, so a new year must start a new request.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useQuery } from './useQuery';

type Pending = { year: number; resolve: (reply: { data: string }) => void; reject: () => void };

/** Requests that the test answers by hand, in any order. */
const setUp = () => {
  const requests: Pending[] = [];
  const ask = (year: number) =>
    new Promise<{ data: string }>((resolve, reject) => {
      requests.push({ year, resolve, reject: () => reject(new Error('No connection')) });
    });
  const hook = renderHook(
    ({ year }: { year: number }) => useQuery({ queryFn: () => ask(year) }, [year]),
    { initialProps: { year: 2024 } },
  );
  // The index is the order in which the requests were made; leaving out the data makes the request
  // fail. The asynchronous act lets the reply reach the state before the next check.
  const answer = (index: number, data?: string) =>
    act(async () => {
      if (data === undefined) requests[index].reject();
      else requests[index].resolve({ data });
    });
  return { requests, answer, ...hook };
};

test('data stays while it is asked for anew and when that fails; the next success ends the error', async () => {
  const { requests, answer, result } = setUp();
  expect(result.current).toMatchObject({ isLoading: true, isFetching: true, data: undefined });
  await answer(0, 'old');
  expect(result.current).toMatchObject({ isLoading: false, isFetching: false, data: 'old' });

  // The promise is not awaited, as it stays open until the test answers. This checks the state in
  // between: a background request leaves the loader off.
  act(() => void result.current.reFetch());
  expect(result.current).toMatchObject({ isLoading: false, isFetching: true, data: 'old' });
  await answer(1);
  expect(result.current).toMatchObject({ isFetching: false, data: 'old' });
  expect(result.current.error).toEqual(new Error('No connection'));

  act(() => void result.current.reLoad());
  // The earlier error is cleared when the request starts, not when it succeeds, while the old data
  // stays beneath the loader.
  expect(result.current).toMatchObject({ isLoading: true, data: 'old', error: undefined });
  await answer(2, 'new');
  expect(result.current).toMatchObject({ isLoading: false, data: 'new', error: undefined });
  expect(requests).toHaveLength(3);
});

test('only a changed dependency asks again, and a late reply of before changes nothing', async () => {
  const { requests, answer, result, rerender } = setUp();
  // Taken from the first drawing on purpose: used again further down, it must ask for the year
  // that is current by then.
  const { reFetch } = result.current;
  rerender({ year: 2024 });
  expect(requests).toHaveLength(1);
  rerender({ year: 2023 });
  expect(requests.map(({ year }) => year)).toEqual([2024, 2023]);
  // The first request ran as number 1. The change of year raised the counter to 2 in the cleanup
  // and to 3 for the new request, so this reply no longer matches and is dropped.
  await answer(0, 'of 2024');
  expect(result.current).toMatchObject({ isLoading: true, data: undefined });
  await answer(1, 'of 2023');
  expect(result.current).toMatchObject({
    isLoading: false,
    data: 'of 2023',
    overlayProps: { isVisible: false },
  });

  act(() => void reFetch());
  expect(requests[2].year).toBe(2023);
  // A changed year empties the data and brings the loader back, even with a background request
  // still open.
  rerender({ year: 2022 });
  expect(result.current).toMatchObject({
    data: undefined,
    overlayProps: { isVisible: true, overlayType: 'loading' },
  });
});
