/*
 * Drives the mortgage screens through a test session, from pressing and typing to the records that
 * end up stored. The tests cover entry by hand, number input, paging through found mortgages,
 * skipping, a failed load and marking as inactive. Most of them open a screen first and switch to
 * fake time before they press buttons that need a pause or wait for the progress display. Names
 * and roles are used to find controls, so a changed label can break them.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import type { LinkedAccount } from '@/contract/records/linkedAccount';
import type { MortgageRecord } from '@/contract/records/mortgages';
import type { PendingAccountInfo } from '@/contract/records/pendingAccounts';
import { expectReports } from '@/platform/crashReporting/testing';
import type { TestSession } from '@/services/testing';

/**
 * These two stay real so that asynchronous work which relies on them can finish without the clock
 * being moved.
 */
const useClock = () => jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] });
// Runs after each test, also after a failed one, so fake time does not leak into the next.
afterEach(() => jest.useRealTimers());

/** A button takes the next press only after a while. */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

/**
 * Linking takes two requests: the first offers accounts for the masks, the second accepts them.
 * The returned ids belong to the accepted accounts, which is what the search for mortgages
 * expects.
 */
const linkMortgages = async ({ send }: TestSession, masks: string[]) => {
  const { data: offered } = await send<PendingAccountInfo>('POST', '/plaid_item/create_v2/', {
    institution: { institution_id: 'ins_4', name: 'Wells Fargo' },
    accounts: masks.map((mask) => ({ name: 'Loan', mask, subtype: 'mortgage' })),
    account_filter: 'mortgage',
  });
  const accounts = offered.new_accounts.map(({ id }) => ({ id, card_usage_type: 'PL' }));
  const { data } = await send<{ accounts: LinkedAccount[] }>('POST', '/plaid_account/', {
    accounts,
  });
  return data.accounts.map(({ id }) => id);
};

const field = (name: string | RegExp) => screen.getByLabelText(name);
/**
 * Replaces the whole text of a field at once, unlike typing key by key.
 */
const enter = (name: string | RegExp, text: string) => fireEvent.changeText(field(name), text);

// Covers the refusal first and then a retry with the same answers, so nothing has to be typed
// again in between.
test('a mortgage that is entered by hand counts at once; one refused stays in the form', async () => {
  expectReports('saveMortgageFailed');
  const { press, failing, routes, session } = await openScreen('EnterMortgageDetails', undefined, {
    below: 'Mortgage',
  });
  useClock();
  enter('Mortgage title', 'Beach house');
  enter(/^Total interest/, '$ 12,000');
  enter('Years', '25');
  enter('Months', '6');
  // Title, interest and term are filled by now; only the start date is missing, and that alone
  // keeps Save disabled.
  expect(screen.getByRole('button', { name: 'Save' })).toBeDisabled();
  await press(/^Start date/);
  await press('OK');

  failing.add('POST /api/mortgages');
  await press('Save');
  await pass(500);
  screen.getByText('Your mortgage could not be saved. Please try again.');
  expect(field('Mortgage title').props.value).toBe('Beach house');
  failing.clear();
  await press('Save');
  expect(routes()).toEqual(['Mortgage']);
  screen.getByText('$12,000');
  screen.getByRole('button', { name: /Beach house/ });
  // A mortgage entered by hand belongs to the other group, and a group without entries shows no
  // heading.
  expect(screen.queryByText('Connected mortgages')).toBeNull();
  // The term is stored in months: 25 years and 6 months give 25 * 12 + 6 = 306.
  expect(await session.get('/mortgages/')).toMatchObject([{ loan_term: 306, from_plaid: false }]);
});

// Guards against reading 8214.37 as 821437 or 2.5 years as 25.
test('cents and parts of a year are dropped in sight, not taken for further digits', async () => {
  await openScreen('EnterMortgageDetails');
  const typeInto = (name: string | RegExp, text: string) => {
    // Each key is added to what the field shows after its own formatting, as on a real keyboard;
    // entering the full text at once would miss the steps between.
    for (const key of text) enter(name, field(name).props.value + key);
    const shown = field(name).props.value;
    fireEvent(field(name), 'blur');
    return [shown, field(name).props.value];
  };
  // The point stays visible while typing, the digits after it are dropped, and leaving the field
  // removes the point too.
  expect(typeInto(/^Total interest/, '8214.37')).toEqual(['$ 8,214.', '$ 8,214']);
  expect(typeInto('Years', '2.5')).toEqual(['2.', '2']);
});

test('found mortgages are looked through one after the other, also backwards', async () => {
  const { container, press, pressBack, routes, session } = await openScreen('Mortgage');
  screen.getByText('No mortgage account linked yet');
  const mortgage_acc_ids = await linkMortgages(session, ['1001', '1002']);
  useClock();
  await act(async () => container.navigate('EditMortgagePlaid', { mortgage_acc_ids }));
  // The search starts only when the progress display is done, so time has to pass first and the
  // request has to settle after it.
  await pass(2000);
  await act(session.settled);

  const title = () => field('Mortgage title').props.value;
  expect(title()).toBe('Loan ••1001');
  // The page is open for editing, yet the interest of a linked mortgage stays locked.
  expect(field(/^Total interest/)).toBeDisabled();
  expect(screen.queryByText('Is this mortgage still active?')).toBeNull();
  enter('Mortgage title', 'Town house');
  await press(/^Type of Mortgage/);
  await press('Office mortgage', 'radio');
  await press('Done');
  await press('Save');
  expect(title()).toBe('Loan ••1002');
  await pressBack();
  // Going back shows the title as it was saved, not the one the mortgage was found with.
  expect(title()).toBe('Town house');
  await pass(500);
  // The first page is saved a second time to move on again; the save after it is on the last page
  // and ends the series.
  await press('Save');
  await pass(500);
  await press('Save');

  expect(routes()).toEqual(['tabBarScreens', 'Mortgage']);
  const stored = await session.get<MortgageRecord[]>('/mortgages/');
  // Only the first mortgage was given another type, so the second must still be HOME.
  expect(stored).toMatchObject([
    { title: 'Town house', mortgage_type: 'OFFICE', from_plaid: true },
    { title: 'Loan ••1002', mortgage_type: 'HOME' },
  ]);
  screen.getByRole('button', { name: 'Town house' });
});

// Each row holds the flow the person comes from and the route that skipping must lead to.
test.each([
  [undefined, 'Mortgage'],
  ['MyFlow', 'PossibleCards'],
])('without a mortgage, those who come from %s skip to %s', async (APP_FLOW, next) => {
  const { press, failing, routes, settled } = await openScreen(
    'EditMortgagePlaid',
    { APP_FLOW },
    {
      // Both must be in place before the screen opens, because its progress display starts at once
      // and would otherwise run on real time.
      before: (session) => {
        session.failing.add('fetch_plaid');
        useClock();
      },
    },
  );
  await pass(2000);
  await act(settled);
  failing.clear();
  // Retry starts the progress display from the beginning, hence the second wait of the same
  // length.
  await press('Retry');
  await pass(2000);
  await act(settled);
  screen.getByText('No mortgage details found');
  await press('Skip for now');
  expect(routes().at(-1)).toBe(next);
});

test('the overview asks again after a failure, and leads to the bank link', async () => {
  const { answeredByPage, press, route } = await openScreen('Mortgage', undefined, {
    before: (session) => session.answeredByPage.add('GET /api/mortgages'),
  });
  // A failed load must not look like an account without mortgages.
  expect(screen.queryByText('No mortgage account linked yet')).toBeNull();
  answeredByPage.clear();
  await press('Retry');
  await press('Connect mortgage accounts');
  expect(route()).toMatchObject({
    name: 'PlaidLink',
    params: { invokeKey: 'MyMortgage', from_mortgage: true },
  });
});

// The warning is answered twice, first with Back and then with consent, to show that only consent
// changes the toggle.
test('a mortgage is called inactive only after a warning, and then counts no more', async () => {
  const { container, press, routes, session } = await openScreen('Mortgage');
  await session.send('POST', '/mortgages/', {
    title: 'Loft',
    interest_amount: 8000,
    loan_term: 120,
    start_date: '2022-01-31',
    year: 2026,
  });
  const [data] = await session.get<MortgageRecord[]>('/mortgages/');
  useClock();
  // The stored record travels as a route parameter, just as when a card is pressed.
  await act(async () => container.navigate('EditMortgage', { data }));
  expect(field('Mortgage title')).toBeDisabled();
  await press('Edit');
  await press('No', 'radio');
  // The year at the end is that of the mortgage itself.
  screen.getByText(/as deduction for 2026$/);
  // The screen behind has a way back too.
  fireEvent.press(screen.getAllByRole('button', { name: 'Back' })[1]);
  await pass(500);
  expect(screen.queryByText('Are you sure?')).toBeNull();
  // Backing out of the warning leaves the answer at Yes.
  expect(screen.getByRole('radio', { name: 'Yes' })).toBeChecked();
  await press('No', 'radio');
  await press('Yes, mark as inactive');
  await press('Save');
  expect(routes().at(-1)).toBe('Mortgage');
  // The only mortgage is now inactive, so its 8,000 drops out of the total.
  screen.getByText('$0');
  // Comparing the whole record shows that the save changed the active flag and nothing else.
  expect(await session.get('/mortgages/')).toEqual([{ ...data, is_mortgage_active: false }]);
});
