/*
 * Opens the set-aside screen and checks what it shows and where Continue leads. The first two
 * tests use the ordinary answers, with a failure first in one and unfinished onboarding in the
 * other. The last two replace the request to control the numbers.
 */
import { screen } from '@testing-library/react-native';
import { Circle } from 'react-native-svg';
import { openScreen } from '@/app/testing';
import { expectReports } from '@/platform/crashReporting/testing';
import * as api from '@/services/api/taxEngine';
import { getState } from '@/store/storeRef';

// Takes back the replaced request, so that answerWith does not reach into the next test.
afterEach(() => jest.restoreAllMocks());

/** The gradient lies under a copy of the words. */
const expectHeading = (text: string | RegExp) =>
  expect(screen.getAllByText(text)).not.toHaveLength(0);

const part = (field_name: string, amount: number) => ({ field_name, amount, color: 'red' });

/**
 * The change of 12.5 has a fraction on purpose: it has to appear as ~13%.
 */
const answerWith = (total_amount: number, breakdown: ReturnType<typeof part>[]) =>
  jest.spyOn(api, 'getSetAsideResult').mockResolvedValue({
    data: { year: 2026, month: 9, total_amount, percent_amount_changed: 12.5, breakdown },
  } as Awaited<ReturnType<typeof api.getSetAsideResult>>);

test('the amount of a month is shown with its parts after a failure, and leads home', async () => {
  expectReports('FailedToFetchSetAsideResult');
  // The failure is set up before the screen opens, so the first request already meets it.
  const { failing, press, routes } = await openScreen('SetAsideResultOngoing', undefined, {
    before: ({ failing }) => failing.add('set_aside_result'),
  });
  // With the failure lifted, Retry can succeed on the same screen.
  failing.clear();
  await press('Retry');
  expectHeading(/^You need to set aside \$[\d,]+ for June 2026$/);
  for (const name of ['Federal income tax', 'Self-employment tax', 'State income tax'])
    screen.getByText(name);
  expect(getState().userVisitedScreens.data).toContain('SET_ASIDE_RESULT_ONGOING');
  await press('Continue');
  expect(routes()).toEqual(['tabBarScreens']);
});

test('before the end of onboarding the way on leads back into it', async () => {
  const { press } = await openScreen('SetAsideResultOngoing', undefined, {
    scenario: 'onboarding',
  });
  // Remembered before the press, since a changed value is the sign that the onboarding was entered
  // again.
  const { lastRestartedMachineTime } = getState();
  await press('Continue');
  expect(getState().lastRestartedMachineTime).not.toBe(lastRestartedMachineTime);
});

test('amounts are whole, and a part of nothing has a row but no place in the ring', async () => {
  // The total of 1200.5 becomes 1201, while its parts become 1000, 200 and 0, so the shown parts
  // add up to one less.
  answerWith(1200.5, [part('Income', 1000.4), part('State', 200.1), part('Other', 0)]);
  await openScreen('SetAsideResultOngoing');
  expectHeading('You need to set aside $1,201 for September 2026');
  screen.getByText("for Sep. '26");
  screen.getByText(/~13%/);
  screen.getByText('$0');
  // The ground and two sections.
  expect(screen.UNSAFE_getAllByType(Circle)).toHaveLength(3);
});

// A total of 0 must leave out the graph, here recognised by its word Details.
test('nothing to set aside needs no chart', async () => {
  answerWith(0, []);
  await openScreen('SetAsideResultOngoing');
  expectHeading('You need to set aside $0 for September 2026');
  expect(screen.queryByText('Details')).toBeNull();
});
