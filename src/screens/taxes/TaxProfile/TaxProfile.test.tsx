/*
 * Checks the tax profile screen against answers that are saved, loaded and then read back from its
 * cards. The helpers save answers as the backend would receive them, reload the year and pick the
 * text after a label. Later tests cover a failing request, the note sent for a completed profile
 * and the choice between the current and the previous tax year.
 */
import { act, screen } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import { TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import { SlideRow } from '@/kit/SnapCarousel';
import { expectReports } from '@/platform/crashReporting/testing';
import { fetchUserVisitedScreen } from '@/services/actions/appData';
import { setCurrentYear } from '@/services/actions/session';
import { dispatch, getState } from '@/store/storeRef';
import { postTaxProfileBulkDetails, saveTaxProfileQuestion } from '@/taxProfile/answerSaves';
import {
  reloadTaxProfileOfYear,
  setTaxProfileBatchAnswerToStore,
} from '@/taxProfile/backendActions';
import { TP_SECTION_QUESTION_MAP } from '@/taxProfile/sections';

// Jest lifts this call above the imports, so the factory has to fetch its replacement with
// require.
jest.mock('@gorhom/bottom-sheet', () => require('@/kit/BottomSheet/kitForTests'));

type Answers = Record<number, unknown>;
/**
 * Object keys are strings, so the question ids are turned back into numbers.
 */
const toList = (answers: Answers) =>
  Object.entries(answers).map(([id, answer]) => ({ question_id: Number(id), answer }));

/** As from another device of this person. */
const save = (answers: Answers) =>
  postTaxProfileBulkDetails({ appYear: APP_CURR_YEAR, newAnswerDetails: toList(answers) });

/**
 * The reload must wait for the save, or it could fetch the answers from before. act lets the
 * screen render the result before the test reads it.
 */
const saveAndLoad = (answers: Answers) =>
  act(async () => {
    await save(answers);
    await dispatch(reloadTaxProfileOfYear(APP_CURR_YEAR));
  });

/** The lines that follow a label. */
const under = (label: string, lines = 1) => {
  // A text may have several children, such as a word and a number; they are joined into one string
  // so that it can be compared with a label.
  const texts = screen.getAllByText(/./).map(({ props }) => [props.children].flat().join(''));
  // Counts from the first text equal to the label: if that is at index 4 and two lines are wanted,
  // the texts at 5 and 6 are returned.
  return texts.slice(texts.indexOf(label) + 1, texts.indexOf(label) + 1 + lines).join('\n');
};

test('the cards show what applies to the person, as it was answered', async () => {
  await openScreen('TaxProfile');
  expect(under('Full name')).toBe('Dana Moreno');
  // Four dashes stand for an answer that is absent.
  expect(under('Social Security number')).toBe('----');
  // The spouse's row appears further down, once the filing status is a joint one.
  expect(screen.queryByText('Spouse name')).toBeNull();

  await saveAndLoad({
    [Q.SSN]: '123-45-6789',
    [Q.HOME_ADDRESS]: { number_and_street: '8 Pine Road', city: 'Salem', state: ['Oregon'] },
    [Q.FILING_STATUS]: 'Married filing jointly',
    [Q.SPOUSE_LEGAL_NAME]: { last_name: 'Moreno' },
    [Q.DEPENDENT]: true,
    [Q.DEPENDENT_DETAILS]: [
      { dependent_first_name: 'Ann', relationship_to_you: 'Daughter' },
      { dependent_first_name: '' },
      { dependent_first_name: 'Ben' },
    ],
    [Q.INCOME_SOURCES]: ['Freelancing', 'W2 income'],
    [Q.W2_INCOME]: 1200,
    [Q.HOME_OFFICE_AREA]: { home_area: 1000, office_area: 200 },
    [Q.MILES]: { business_miles: 'many', total_miles: 900 },
  });
  expect(under('Social Security number')).toBe('123-45-6789');
  expect(under('Home address')).toBe('8 Pine Road, Salem, Oregon');
  // With just a last name given, the row shows it without a gap for the first name.
  expect(under('Spouse name')).toBe('Moreno');
  // The entry with the empty first name is skipped and the numbers close up, so Ben is 2 and not
  // 3.
  expect(under('Dependent details', 2)).toBe('1. Ann, Daughter\n2. Ben');
  expect(under('W2 income (you & your spouse)')).toBe('$1,200');
  // 200 of 1000 square feet are 20%.
  expect(under('Home office usage')).toBe('20% (200 sq.ft./1000 sq.ft.)');
  // "many" is no number, so no share can be worked out although the total is known.
  expect(under('Vehicle business usage')).toBe('----');
});

test('paid and withheld taxes are added up, for each state by itself', async () => {
  await openScreen('TaxProfile');
  await saveAndLoad({
    [Q.EARNING_STATES]: ['Oregon', 'Texas'],
    [Q.INCOME_SOURCES]: ['W2 income'],
    [Q.FEDERAL_TAX]: { first_quarter_tax: 100, second_quarter_tax: '250', third_quarter_tax: '' },
    [Q.FEDERAL_W2_WITHHELD]: 50,
    [Q.STATE_TAX]: { Oregon: { first_quarter_tax: 10 }, Texas: { fourth_quarter_tax: 7 } },
    [Q.STATE_W2_WITHHELD]: { Oregon: 5 },
  });
  // The quarters give 100 + 250 and the withheld tax adds 50, which makes 400. The string "250"
  // counts as a number and the empty third quarter adds nothing.
  expect(under(`Federal tax paid in ${APP_CURR_YEAR}`)).toBe('$400');
  // 10 from the first quarter and 5 withheld. Texas has nothing withheld, so its 7 stands alone.
  expect(under(`Oregon state tax paid in ${APP_CURR_YEAR}`)).toBe('$15');
  expect(under(`Texas state tax paid in ${APP_CURR_YEAR}`)).toBe('$7');
});

test('a year whose deductions fail to load still shows its newest answers', async () => {
  expectReports('fetchItemizedData_failed');
  await openScreen('TaxProfile', undefined, {
    before: ({ failing }) => {
      failing.add('/schedule_wise_deduction_summary');
      // Saved before the screen opens and not put into the store by the test, so the number can be
      // shown only if the answers load despite the failing summary.
      void save({ [Q.SSN]: '123-45-6789' });
    },
  });
  expect(under('Social Security number')).toBe('123-45-6789');
});

// The profile is filled in steps, and the note about its completion may be sent just once, at the
// step that closes the last open section.
test('a card leads to its section, and the completed profile is noted once', async () => {
  const { press, pressBack, sent, settled } = await openScreen('TaxProfile', undefined, {
    before: () => void dispatch(fetchUserVisitedScreen()),
  });
  await press(/^Add your details/);
  screen.getByLabelText('Last name');
  await pressBack();

  // Answers every question of the chosen sections with a filler that fits its shape: an empty
  // object where several answers are possible, "12" for a single field, and otherwise an object
  // with "12" for each field.
  const complete = async (isDone: (section: string) => boolean) => {
    const answers = Object.entries(TP_SECTION_QUESTION_MAP)
      .filter(([section]) => isDone(section))
      .flatMap(([, questions]) => questions)
      .map(({ questionId, fieldIds, hasMultipleAnswer }) => ({
        question_id: questionId,
        answer: hasMultipleAnswer
          ? {}
          : fieldIds.length === 1
            ? '12'
            : Object.fromEntries(fieldIds.map((fieldId) => [fieldId, '12'])),
      }));
    await act(async () => {
      dispatch(setTaxProfileBatchAnswerToStore(answers, APP_CURR_YEAR));
    });
    // The note is sent as a consequence of the new answers, so pending work has to finish before
    // the requests are counted.
    await settled();
  };
  const notes = () => sent.filter(({ data }) => data?.screen_name === 'TAX_PROFILE_COMPLETE');

  // Calls the carousel's handler directly instead of imitating a swipe.
  act(() => screen.UNSAFE_getByType(SlideRow).props.onSettle(4));
  // Income and tax payments stay open at first, then tax payments alone, so the profile comes
  // close to complete without a note.
  await complete((section) => !['INCOME', 'TAX_PAYMENTS'].includes(section));
  await complete((section) => section !== 'TAX_PAYMENTS');
  screen.getByText('1/1');
  expect(notes()).toHaveLength(0);
  await complete(() => true);
  expect(screen.queryByText('1/1')).toBeNull();
  // The same answers once more: the profile is still complete, and no second note may follow.
  await complete(() => true);
  expect(notes()).toHaveLength(1);
});

describe('the tax year', () => {
  // The dates and waits below depend on a clock that the test controls; the callbacks named here
  // stay real so that asynchronous work can finish.
  beforeEach(() =>
    jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] }),
  );
  afterEach(() => jest.useRealTimers());

  // Last year is marked as filed, so the first Save must only ask. Going back leaves the year as
  // it was, and only a second Save followed by "Switch year" changes it.
  test('is asked about before a filed one is opened again', async () => {
    const app = await openScreen('TaxProfile');
    const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
    const press = async (name: string | RegExp, role?: 'radio') => {
      // Time is moved on before each press, since the fake clock does not advance by itself.
      wait(600);
      await app.press(name, role);
    };
    const setFiled = (answer: boolean) =>
      act(() =>
        dispatch(
          saveTaxProfileQuestion({ questionId: Q.FILED_TAXES, answer, appYear: APP_PREV_YEAR }),
        ),
      );
    await setFiled(true);
    await press(`${APP_CURR_YEAR}, change the tax year`);
    await press(`${APP_PREV_YEAR}`, 'radio');
    await press('Save');
    // The question is open at this point and nothing has been switched yet.
    expect(getState().appYear).toBe(APP_CURR_YEAR);
    await press('Go back');
    wait(500);
    await press('Save');
    await press('Switch year');
    expect(getState().appYear).toBe(APP_PREV_YEAR);
    screen.getByText(`Federal tax paid in ${APP_PREV_YEAR}`);
  });

  // Each row gives the month, whether last year is filed, the extension answer and whether the
  // hint is expected. Months count from 0 as in Date, so 2 is March, 6 is July and 10 is November.
  // An unfiled return brings the hint in March, in July only with an extension, and in November
  // not even then.
  test.each([
    [2, true, '', false],
    [2, false, '', true],
    [6, false, '', false],
    [6, false, 'Yes', true],
    [6, true, 'Yes', false],
    [10, false, 'Yes', false],
  ])(
    'leads to last year while its return can be filed: month %i, filed %s, extended "%s"',
    async (month, isFiled, extension, isLed) => {
      // The date is set before the screen opens, so its first render already sees the month under
      // test.
      jest.setSystemTime(new Date(APP_CURR_YEAR, month, 1));
      await openScreen('TaxProfile');
      await act(async () => {
        const answer = { questionId: Q.FILED_TAXES, answer: isFiled, appYear: APP_PREV_YEAR };
        await dispatch(saveTaxProfileQuestion(answer));
        const extended = { question_id: Q.FILED_TAX_EXTENSION, answer: extension };
        dispatch(setTaxProfileBatchAnswerToStore([extended], APP_PREV_YEAR));
        // The hint is looked for while the current year is chosen, after both answers for the
        // previous year are in the store.
        dispatch(setCurrentYear(APP_CURR_YEAR));
      });
      const hint = screen.queryByText(new RegExp(`^Select ${APP_PREV_YEAR} above`));
      if (isLed) expect(hint).toBeOnTheScreen();
      else expect(hint).toBeNull();
    },
  );
});
