/*
 * Checks which answers and permission changes lead to a marketing event, by reading the names of
 * the events that the recorded Firebase client was given.
 */
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { forgetRecordedCalls, recordedCalls } from '@/platform/recorder';
import { store } from '@/store';
import { annualIncomeRangeMarketingEvent, onAllowingNotification } from './userMoments';

/**
 * The first argument of a recorded call is the event name.
 */
const events = () => recordedCalls('firebaseAnalytics').map(({ args }) => args[0]);

beforeEach(() => {
  store.dispatch({ type: 'USER_LOGOUT' });
  // Comes after the logout, so that calls recorded during it do not count in the test.
  forgetRecordedCalls();
});

test.each([
  [['Self employed', 'Salaried employee'], '50K_75K', true],
  [['Salaried employee'], '50K_75K', false],
  [['Self employed'], '25K_50K', false],
  [undefined, '50K_75K', false],
])(
  'work as %j with an income of %s is a person the campaigns look for: %s',
  (work, income, isOne) => {
    const answers = {
      [TAX_PROFILE_QUESTIONS.WORK_TYPE]: { answer: work },
      [TAX_PROFILE_QUESTIONS.ANNUAL_INCOME_RANGE]: { answer: income },
    };
    annualIncomeRangeMarketingEvent(answers);
    // The second call repeats the same answers: a suitable person must still give one event, and
    // the others none.
    annualIncomeRangeMarketingEvent(answers);
    expect(events().filter((name) => name === 'user_quality_v2')).toHaveLength(isOne ? 1 : 0);
  },
);

test.each([
  [1, 2, true],
  [2, 2, false],
  [0, 1, false],
])('a permission that goes from %i to %i was just granted: %s', (prev, next, isGranted) => {
  onAllowingNotification({ prevUserResponse: prev, newUserResponse: next });
  expect(events().includes('allowed_notification')).toBe(isGranted);
});
