/*
 * Drives the whole bank search screen against a faked session: searching, choosing a bank, failing
 * requests and going back. Each test opens the screen through openSearch, acts by visible labels,
 * and checks the rows shown and the events passed to send. The clock is fake, so nothing delayed
 * happens until a helper advances it.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { expectReports } from '@/platform/crashReporting/testing';
import { runHandlers } from '@/platform/hardwareBack/handlers';
import { renderScreen } from '@/screens/onboarding/Login/testing';
import { startSession } from '@/services/testing';
import { BankSearch } from './BankSearch';

const BANKS = '/institution/top_institutions/';
const TOKEN = '/plaid_item/create_link_token/';

const openSearch = async (...failingPaths: string[]) => {
  const { failing } = await startSession();
  // Paths are marked as failing before the screen renders, since the bank list is asked for on
  // mount. Tests delete a path later to let the next attempt succeed.
  for (const path of failingPaths) failing.add(path);
  const send = renderScreen('BankSearch', BankSearch);
  await pass();
  return { send, failing };
};

const pass = () => act(() => jest.advanceTimersByTimeAsync(600));
const press = async (name: string) => {
  fireEvent.press(screen.getByRole('button', { name }));
  await pass();
};
const search = (text: string) =>
  act(async () => fireEvent.changeText(screen.getByPlaceholderText('Search for your bank'), text));
const shownBanks = () =>
  screen.queryAllByText(/^www\./).map(({ props }) => String(props.children).split('.')[1]);

beforeEach(() => jest.useFakeTimers());
afterEach(async () => {
  // Pending timers run out inside act while the clock is still fake, so that none is left over for
  // the next test.
  await act(async () => jest.runOnlyPendingTimers());
  jest.useRealTimers();
});

test('banks whose name begins with the text come first, in any case of letters', async () => {
  await openSearch();
  expect(shownBanks()[0]).toBe('chase');
  await search('CI');
  expect(shownBanks()).toEqual(['citibank', 'citizens']);
  await search('ban');
  expect(shownBanks()).toEqual([
    'bankofamerica',
    'citibank',
    'tdbank',
    'ally',
    'huntington',
    'citizens',
  ]);
  // The space at the end counts as part of the text, which narrows the six banks found by 'ban' to
  // one.
  await search('bank ');
  expect(shownBanks()).toEqual(['bankofamerica']);
});

test('a bank that is not in the list is searched for in the link itself', async () => {
  const { send } = await openSearch();
  expect(screen.getByRole('button', { name: 'Find your bank on Plaid' })).toBeTruthy();
  await search('nowhere');
  expect(shownBanks()).toEqual([]);
  await press('See more banks');
  expect(send.mock.calls).toEqual([
    ['GO_TO_PLAID', { invokeKey: expect.any(String), prevState: 'BankSearch' }],
  ]);
});

test('the link opens at the chosen bank, once it can be had', async () => {
  expectReports('getPlaidLinkTokenForNew_failed');
  const { send, failing } = await openSearch(TOKEN);
  await search('wells');
  await press('Wells Fargo');
  expect(send).not.toHaveBeenCalled();
  failing.delete(TOKEN);
  await press('Go Back');
  // Closing the error overlay leaves the search text, and so the filtered list, as it was.
  expect(shownBanks()).toEqual(['wellsfargo']);
  await press('Wells Fargo');
  // The first call is the one from the second attempt, because the failed attempt sent nothing.
  const [event, { newAccountLinkToken }] = send.mock.calls[0];
  expect(event).toBe('GO_TO_PLAID');
  expect(decodeURIComponent(newAccountLinkToken)).toContain('"name":"Wells Fargo"');
});

test('a list that fails can be loaded again, or done without', async () => {
  expectReports('fetchBankListError');
  const { send, failing } = await openSearch(BANKS);
  await press('Search your bank on Plaid');
  expect(send).toHaveBeenLastCalledWith('GO_TO_PLAID', { invokeKey: expect.any(String) });
  runHandlers();
  expect(send).toHaveBeenLastCalledWith('PREV');
  failing.delete(BANKS);
  await press('Retry');
  expect(shownBanks()[0]).toBe('chase');
  // With the earlier calls cleared, the exact comparison also shows that one back press sends PREV
  // once, though the error screen has given way to the list.
  send.mockClear();
  runHandlers();
  expect(send.mock.calls).toEqual([['PREV']]);
});
