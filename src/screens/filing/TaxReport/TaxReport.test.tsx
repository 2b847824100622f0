/*
 * Walks through the tax report flow in the opened app, from the expense review to the form, the
 * confirmation and the tab bar. `open` wraps the app's test helpers: `press` lets fake time pass
 * first, `type` fills the second address, and `requests` reads back the bodies that were sent. The
 * cases also cover a refused address, a failed request and an answer that comes too late.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import { APP_CURR_YEAR } from '@/constants/years';
import { expectReports } from '@/platform/crashReporting/testing';
import { updateExpense } from '@/services/transactions/changes';
import { expenses } from '@/services/transactions/testing';
import { SUCCESS_TAX_REPORT } from '@/store/actionTypes';
import { dispatch, getState } from '@/store/storeRef';

// These three stay real, so promises and what waits on them can settle while the timers stand
// still.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

const decideAll = () =>
  dispatch(
    updateExpense(
      expenses().map(({ id }) => id),
      { classification_status: 'ND', state: 'USER_ACCEPTED' },
    ),
  );
const isWantedBack = () => getState().resumeActionPopUp.showResumeTaxReportPopUp[APP_CURR_YEAR];

const open = async (
  name: 'velmor.TaxReport.GetYourTaxReport' | 'velmor.TaxReport.RequestTaxReport',
) => {
  const app = await openScreen(name);
  const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
  const press: typeof app.press = async (...target) => {
    // Two presses in a row are thus at least 500 ms of fake time apart.
    await wait(500);
    await app.press(...target);
  };
  const type = (text: string) =>
    fireEvent.changeText(screen.getByLabelText('Send to other (optional)'), text);
  // Filters `app.sent` anew at each call, so it has to be called after the press whose request it
  // should show.
  const requests = () =>
    app.sent.filter(({ url }) => url.includes('request_tax_report')).map(({ data }) => data);
  return { ...app, wait, press, type, requests };
};

test('once the expenses are reviewed the form opens, and the request is sent once', async () => {
  const { press, routes, requests } = await open('velmor.TaxReport.GetYourTaxReport');
  await press('Next');
  screen.getByText(`First, finish reviewing your ${APP_CURR_YEAR} expenses`);
  expect(isWantedBack()).toBe(true);
  // Deciding the last expense is enough: no press stands between this and the form, which takes
  // the place of the review screen in the routes below.
  await act(async () => void (await decideAll()));
  expect(routes().slice(1)).toEqual([
    'velmor.TaxReport.GetYourTaxReport',
    'velmor.TaxReport.RequestTaxReport',
  ]);
  expect(isWantedBack()).toBe(false);
  await press('Request tax report');
  expect(requests()).toEqual([{ year: APP_CURR_YEAR }]);
  screen.getByText('Request sent to CPA team');
  await press('Go to profile');
  expect(routes()).toEqual(['tabBarScreens']);
  expect(getState().taxReport).toEqual({ loading: false, called: false });
});

test('a second address is trimmed, and a mistyped one is refused', async () => {
  const { press, type, requests, failing, wait } = await open('velmor.TaxReport.RequestTaxReport');
  // The request made to fail further down is reported under this name, so the report is announced
  // as expected.
  expectReports('requestPostTaxReport');
  type('ana@studio');
  await press('Request tax report');
  screen.getByText('Kindly check the email format you have entered!');
  expect(requests()).toEqual([]);

  type(' ana@studio.test ');
  failing.add('request_tax_report');
  await press('Request tax report');
  await wait(500);
  screen.getByText(/^Your request could not be sent/);
  screen.getByText('Tax Report');
  // The form has kept the typed address, so the second press sends it without typing it again.
  failing.clear();
  await press('Request tax report');
  expect(requests().at(-1)).toEqual({ year: APP_CURR_YEAR, other_email: 'ana@studio.test' });
  screen.getByText('Request sent to CPA team');
});

test('only its own request takes the form on', async () => {
  const { press, routes, hold, release, settled } = await open('velmor.TaxReport.RequestTaxReport');
  // A success that the form did not ask for changes the store but not the route: the form goes by
  // the result of its own dispatch.
  act(() => void dispatch({ type: SUCCESS_TAX_REPORT }));
  expect(routes().at(-1)).toBe('velmor.TaxReport.RequestTaxReport');
  // The answer is held back until the form has been left. Once released, it must not bring up the
  // confirmation.
  hold('request_tax_report');
  await press('Request tax report');
  await press('Back');
  expect(routes()).toEqual(['tabBarScreens']);
  release();
  await settled();
  expect(routes()).toEqual(['tabBarScreens']);
});
