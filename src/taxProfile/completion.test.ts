/*
 * Checks that the app and the backend agree on when a tax profile is complete, and what the
 * backend does after certain answers are saved. Each test starts its own session of the returning
 * scenario and saves answers for the current year. The results are read from the replies, the
 * completion percentage, the store after a reload, or the status of the expense analysis.
 */
import { FIELD_ID as F, TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import { APP_CURR_YEAR } from '@/constants/years';
import { setCurrentYear } from '@/services/actions/session';
import { startSession } from '@/services/testing';
import { getTaxProfileDetailsFromGivenYear } from '@/store/slices/taxProfile';
import { dispatch, getState } from '@/store/storeRef';
import { postTaxProfileBulkDetails } from './answerSaves';
import {
  fetchTaxProfileRulesIfNeeded,
  reloadTaxProfileOfYear,
  setTaxProfileBatchAnswerToStore,
} from './backendActions';
import { fetchTaxProfileCompletePercentage } from './completion';
import { getShowSectionCard } from './sectionCard';
import { TAX_PROFILE_SECTIONS, type TaxProfileSection, TP_SECTION_QUESTION_MAP } from './sections';
import { saveAnswers } from './testing';
import { getYearFacts } from './yearFacts';

const year = APP_CURR_YEAR;
const name = { [F.FIRST_NAME]: 'Kim', [F.LAST_NAME]: 'Lee' };
const address = {
  [F.STREET_NUMBER]: '1 Main St',
  [F.CITY]: 'Reno',
  [F.STATE]: ['Nevada'],
  [F.ZIP_CODE]: '89501',
};
/**
 * One amount among blanks. The walk through all questions ends with a complete profile, so this
 * has to count as answered.
 */
const quarters = {
  // Nothing was paid for the first quarter.
  [F.FIRST_QUARTER_TAX]: '',
  [F.SECOND_QUARTER_TAX]: 100,
  [F.THIRD_QUARTER_TAX]: '',
  [F.FOURTH_QUARTER_TAX]: '',
};

/** Those that open the most further questions; any other question gets a number. */
const ANSWERS: Record<number, unknown> = {
  [Q.LEGAL_NAME]: name,
  [Q.SPOUSE_LEGAL_NAME]: name,
  [Q.HOME_ADDRESS]: address,
  [Q.BUSINESS_ADDRESS]: address,
  [Q.WORK_TYPE]: ['Self employed'],
  [Q.PROFESSION]: ['Designer'],
  [Q.BUSINESS_DETAILS]: {
    [F.BUSINESS_NAME]: 'Lee',
    [F.BUSINESS_REGISTERED]: true,
    [F.EIN]: '01-2345678',
  },
  [Q.HOME_ADDRESS_AS_BUSINESS_ADDRESS]: false,
  [Q.FILING_STATUS]: 'Married filing jointly',
  [Q.DEPENDENT]: true,
  [Q.DEPENDENT_DETAILS]: [
    {
      [F.DEP_FIRST_NAME]: 'Ann',
      [F.DEP_LAST_NAME]: 'Lee',
      [F.DEP_SSN]: '123-45-6789',
      [F.DEP_BIRTHDATE]: '2020-01-01',
      [F.DEP_RELATION]: 'Daughter',
    },
    { [F.DEP_FIRST_NAME]: '', [F.DEP_BIRTHDATE]: null },
  ],
  [Q.EARNING_STATES]: ['Ohio', 'Utah', 'Texas'],
  [Q.INCOME_SOURCES]: ['W2 income', 'Capital gains', 'Income from other sources'],
  [Q.WFH]: 'Yes',
  [Q.HOME_OFFICE_AREA]: { [F.HOME_AREA]: 900, [F.OFFICE_AREA]: 90 },
  [Q.TRAVEL]: ['Personal vehicle'],
  [Q.MILES]: { [F.TOTAL_MILES]: 900, [F.BUSINESS_MILES]: 0 },
  [Q.CLAIM_DEPRECATION]: false,
  [Q.FEDERAL_TAX_PAID]: true,
  [Q.FEDERAL_TAX]: quarters,
  [Q.STATE_TAX_PAID]: { Ohio: true, Utah: false, Texas: null },
  [Q.STATE_TAX]: { Ohio: quarters, Utah: {} },
  [Q.STATE_W2_WITHHELD]: { Ohio: 5, Utah: 0, Texas: '' },
};

/**
 * The app's view: whether any section still shows its card. It reads answers and rules from the
 * store, so both must be loaded before the first call.
 */
const hasCards = () => {
  const { taxProfile } = getState();
  const answers = getTaxProfileDetailsFromGivenYear(year, getState());
  return (Object.keys(TAX_PROFILE_SECTIONS) as TaxProfileSection[]).some((section) =>
    getShowSectionCard(answers, taxProfile.rules, section, getYearFacts(getState(), year)),
  );
};

// Saves one question after another and compares both views after each step, so a disagreement
// shows at the question that causes it, not just at the end.
test('the profile is complete to the backend exactly when no section has a card left', async () => {
  await startSession({ scenario: 'returning' });
  dispatch(setCurrentYear(year));
  await dispatch(fetchTaxProfileRulesIfNeeded());
  // Gives the store the answers that the backend holds, so that both sides start from the same
  // profile.
  await dispatch(reloadTaxProfileOfYear(year));

  const questions = Object.values(TP_SECTION_QUESTION_MAP).flat();
  const steps: [hasCards: boolean, isIncomplete: boolean][] = [];
  for (const { questionId } of questions) {
    // The nullish operator keeps an answer of false, such as the one on depreciation, which a
    // plain "or" would turn into 12.
    const saved = [{ question_id: questionId, answer: ANSWERS[questionId] ?? 12 }];
    // Posts directly, without the merge over the newest answers that saveChangedAnswers does, so
    // the backend gets exactly this answer.
    const { data = [] } = await postTaxProfileBulkDetails({
      appYear: year,
      newAnswerDetails: saved,
    });
    // The backend's rows come last and win over the one just sent, as they do when the app saves.
    dispatch(setTaxProfileBatchAnswerToStore([...saved, ...data], year));
    steps.push([hasCards(), (await fetchTaxProfileCompletePercentage(year)) < 100]);
  }
  // Lists the steps in which the two views differ, so a failure shows the pairs themselves.
  expect(steps.filter(([app, backend]) => app !== backend)).toEqual([]);
  // Together with the last step this rules out an empty agreement: the profile starts incomplete
  // and ends complete on both sides.
  expect(steps[0]).toEqual([true, true]);
  expect(steps.at(-1)).toEqual([false, false]);
});

test('the profile of somebody whose phone is deducted is complete once its share is known', async () => {
  await startSession({ scenario: 'returning' });
  const percentageWith = async (answer: unknown) => {
    await saveAnswers({ [Q.PHONE_PCT]: answer });
    return fetchTaxProfileCompletePercentage(year);
  };
  // The left side is awaited first, so the share is saved as unknown, measured, then saved as 60
  // and measured again.
  expect(await percentageWith(null)).toBeLessThan(await percentageWith(60));
});

test('new earning states bring their questions along, and known ones keep their answers', async () => {
  await startSession({ scenario: 'returning' });
  const save = (question_id: number, answer: unknown) =>
    postTaxProfileBulkDetails({ appYear: year, newAnswerDetails: [{ question_id, answer }] });
  // An amount for Oregon is stored before Oregon is an earning state, and nothing else follows
  // from it.
  expect((await save(Q.STATE_W2_WITHHELD, { Oregon: 40 })).data).toEqual([]);
  const { data } = await save(Q.EARNING_STATES, ['Ohio', 'Oregon']);
  // Ohio is new and gets a blank amount, while Oregon keeps its 40.
  expect(data).toContainEqual({
    question_id: Q.STATE_W2_WITHHELD,
    answer: { Ohio: '', Oregon: 40 },
  });
  // Read back from the backend, to show that the derived answers were stored there and not just
  // sent in the reply.
  await dispatch(reloadTaxProfileOfYear(year));
  const answers = getTaxProfileDetailsFromGivenYear(year, getState());
  // A yes-or-no question starts as null for a new state, where an amount starts as the empty text.
  expect(answers[Q.STATE_TAX_PAID].answer).toEqual({ Ohio: null, Oregon: null });
});

// Reads two statuses per round: that of the save, and that of the endpoint which tells whether the
// analysis is still running.
test('another profession has the expenses analysed again, the same one has not', async () => {
  const { send, pass } = await startSession({ scenario: 'returning' });
  const save = async (profession: string) => {
    const newAnswerDetails = [{ question_id: Q.PROFESSION, answer: [profession] }];
    return (await postTaxProfileBulkDetails({ appYear: year, newAnswerDetails })).status;
  };
  const status = async () => (await send('GET', '/users/historical_txns_status/')).status;
  // The entries are awaited in order, so the status is asked for after the save. 202 means
  // accepted but not finished.
  expect([await save('Baker'), await status()]).toEqual([202, 202]);
  // Lets the session's time run on, so that the first analysis is over before the same profession
  // is saved again.
  pass(10_000);
  expect([await save('Baker'), await status()]).toEqual([200, 200]);
});
