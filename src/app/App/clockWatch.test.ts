/*
 * Answers two calls with a chosen date header and counts how often watchClock speaks up.
 */
import { getAppVersionData } from '@/services/api/device';
import { getExternalUrl } from '@/services/api/http';
import { answerRequests } from '@/services/api/testing';
import '@/store';
import { watchClock } from './clockWatch';

const HOUR = 3_600_000;

// The limit is one day, so an hour passes. An unknown date becomes 'Invalid Date', whose
// difference is NaN and never above the limit. The second call shows that a wrong day is told of
// once.
test.each([
  ['an hour behind', getAppVersionData, -HOUR, 0],
  ['a year ahead', getAppVersionData, 365 * 24 * HOUR, 1],
  ['a year behind', getAppVersionData, -365 * 24 * HOUR, 1],
  ['unknown', getAppVersionData, Number.NaN, 0],
  ['only that of a file', () => getExternalUrl('https://files.test/a.json'), -365 * 24 * HOUR, 0],
])('a backend whose day is %s is told of once or never', async (_, call, ahead, times) => {
  const date = new Date(Date.now() + ahead);
  answerRequests(() => ({ data: {}, headers: { date: date.toUTCString() } }));
  const onWrong = jest.fn();
  const stop = watchClock(onWrong);
  await call();
  await call();
  stop();
  expect(onWrong).toHaveBeenCalledTimes(times);
});
