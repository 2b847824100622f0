/*
 * Drives the personal deductions editor through the app as a user would, by pressing labels, then
 * reads the outcome from the screen, the store and the requests sent. The session that opening
 * returns can hold requests back or make them fail, which lets the tests look at the moments
 * between choosing, saving and leaving. Amounts come from the itemized summary of the current app
 * year, so a chosen deduction is checked both as a saved answer and as a category in that summary.
 */
import { screen } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import { TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import { expectReports } from '@/platform/crashReporting/testing';
import { getCurrentAppYearTaxProfileQuestionDetails } from '@/store/slices/taxProfile';
import { getState } from '@/store/storeRef';

/**
 * What is passed as before can already act on the session while the screen's first requests are
 * still to come.
 */
const open = (before?: NonNullable<Parameters<typeof openScreen>[2]>['before']) =>
  openScreen('TaxProfile', { screen: 'TaxProfileEditPersonalDeductionDetails' }, { before });
const answerOf = (question: number) =>
  getCurrentAppYearTaxProfileQuestionDetails(getState(), question).answer;
/**
 * Category names come from the store, not from what is rendered. Each call reads the current
 * state, so a result kept from earlier can be compared with a later one.
 */
const rows = () => {
  const { transactionsData, appYear } = getState();
  return transactionsData.itemizedData[appYear].sch_a_category_wise_data.map(
    ({ category_display_name }) => category_display_name,
  );
};
const SCHEDULE_A = /^Schedule A \(Itemized\) deductions/;

test('chosen deductions show their amounts at once, and nothing of it stays when discarded', async () => {
  const { press, pressBack, sent } = await open();
  const before = rows();
  expect(before).toContain('Charitable contributions');
  expect(before).toContain('Medical & dental');

  await press(SCHEDULE_A);
  await press('Medical & dental', 'checkbox');
  await press('Home mortgage interest', 'checkbox');
  // Emptying the log leaves just the requests that Done causes, so the one picked out below cannot
  // stem from the first load.
  sent.length = 0;
  await press('Done');
  const [{ url }] = sent.filter((request) => request.url.includes('schedule_wise'));
  // The names contain an ampersand, so they must be encoded in the address; otherwise the value
  // would end after "Medical ".
  expect(new URLSearchParams(url.split('?')[1]).get('deductions')).toBe(
    'Medical & dental,Home mortgage interest',
  );
  // A deduction that was not chosen keeps its field and falls to $0, while the chosen ones are
  // listed by name.
  screen.getByRole('button', { name: 'Charitable contributions: $0' });
  screen.getByText('Medical & dental, Home mortgage interest');

  await pressBack();
  await press('Discard');
  // Discarding has to bring back the sums as well as the answer, because the tried-out deductions
  // had already replaced the summary in the store.
  expect(rows()).toEqual(before);
  expect(answerOf(Q.ITEMIZE_DEDUCTION)).toEqual([]);
});

test('saved deductions hold from then on', async () => {
  const { press, session } = await open();
  await press(SCHEDULE_A);
  await press('Medical & dental', 'checkbox');
  await press('Done');
  await press('Other personal deduction: Select that apply');
  await press('Student Loan', 'checkbox');
  await press('Done');
  await press('Save');
  expect(answerOf(Q.ITEMIZE_DEDUCTION)).toEqual(['Medical & dental']);
  expect(answerOf(Q.OTHER_PERSONAL_DEDUCTIONS)).toEqual(['Student Loan']);
  expect(rows()).not.toContain('Charitable contributions');
  const { transactionsData, appYear } = getState();
  // The summary is asked for again without a deductions parameter, so it rests on the saved
  // answer. The store must agree with it.
  expect(
    await session.get(`/transaction/schedule_wise_deduction_summary/?year=${appYear}`),
  ).toEqual(transactionsData.itemizedData[appYear]);
});

test('who leaves while the deductions are saved finds them in the sums', async () => {
  const { hold, press, pressBack, release, settled } = await open();
  await press(SCHEDULE_A);
  await press('Medical & dental', 'checkbox');
  await press('Done');
  // The save stays pending until release, so the editor is left while its answer is still on the
  // way.
  hold('/save_tax_profile_question_bulk');
  await press('Save');
  await pressBack();
  release();
  await settled();
  expect(answerOf(Q.ITEMIZE_DEDUCTION)).toEqual(['Medical & dental']);
  expect(rows()).not.toContain('Charitable contributions');
});

test('amounts that cannot be loaded keep nobody from saving', async () => {
  expectReports('fetchItemizedData_failed');
  const { failing, press } = await open();
  // Set after opening, so the first load succeeds and only trying out the choice fails.
  failing.add('schedule_wise');
  await press(SCHEDULE_A);
  await press('None of the above', 'radio');
  await press('Done');
  screen.getByText(/amounts could not be updated/);
  // Requests work again from here, and the save can load the sums that were missed.
  failing.clear();
  await press('Save');
  expect(answerOf(Q.ITEMIZE_DEDUCTION)).toEqual(['None of the above']);
  expect(rows()).not.toContain('Medical & dental');
});

describe('an amount that has not come is not shown as nothing', () => {
  const charity = () => screen.getByRole('button', { name: /^Charitable/ });
  // A dollar sign followed by a digit tells a real amount from the texts for a missing one.
  const expectAmount = () => expect(charity()).toHaveAccessibleName(/: \$\d/);

  test('while it is on its way', async () => {
    // The hold has to be in place before the screen opens, since the summary is loaded as soon as
    // the screen gets focus.
    const { release, settled } = await open(({ hold }) => hold('schedule_wise'));
    expect(charity()).toHaveAccessibleName(/: not known yet$/);
    release();
    await settled();
    expectAmount();
  });

  test('after a failure, until the next visit', async () => {
    expectReports('fetchItemizedData_failed');
    const { failing, press, pressBack } = await open((session) =>
      session.failing.add('schedule_wise'),
    );
    expect(charity()).toHaveAccessibleName(/: -$/);
    failing.clear();
    // Going to another screen and back gives the editor focus anew, which starts another load
    // without any button for it.
    await press(/^Charitable/);
    await pressBack();
    expectAmount();
  });
});

// Medical expenses open the list of expenses, while mortgage interest opens the screen for
// changing a percentage.
test('each amount leads to where it can be changed', async () => {
  const { press, routes } = await open();
  await press(/^Medical & dental/);
  expect(routes().at(-1)).toBe('ModifyExpenses');
  await press('Back');
  await press(/^Home mortgage interest/);
  expect(routes().at(-1)).toBe('ModifyPercentage');
});
