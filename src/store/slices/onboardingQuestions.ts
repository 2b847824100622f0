/*
 * Holds a fixed table of questions and starting answers, keyed by numeric question id, with a
 * reducer that hands back whatever state it is given. The reducer takes no action, so nothing
 * dispatched changes the table; other content can only come in as state from outside, such as a
 * restored snapshot. The starting shape of an answer differs from question to question, and the
 * type leaves it open, so a reader has to narrow it by question id.
 */
import { CPA_ADVICE_V2_QUESTION, ONBOARDING_QUESTION } from '@/constants/buckets';
import { REDUX_STATUS, type ReduxStatus } from '@/constants/loadStatus';

/**
 * Both fields are optional because the table has entries that lack one: OTHER_INCOME has no answer
 * and QTC_SPOUSE_LAST_YEAR_TAX_AMOUNT has no question text. The answer is `unknown` because the
 * starting values range from strings and lists to null and nested objects, so callers must check
 * the shape before reading into it.
 */
export type OnboardingAnswer = { question?: string; answer?: unknown };

export type OnboardingQuestionsState = {
  /**
   * Starts as IDLE and has no case here that moves it on; a different value can only arrive with a
   * state passed in from outside.
   */
  status: ReduxStatus;
  /**
   * Integer-like keys are enumerated in ascending numeric order, not in the order the entries are
   * written, so moving an entry within the table does not change the order a loop sees. An id
   * without an entry reads as undefined at run time.
   */
  answers: Record<number, OnboardingAnswer>;
};

/** The answers of an older question set, kept so that older snapshots can be carried over. */
export const initialState: OnboardingQuestionsState = {
  status: REDUX_STATUS.IDLE,
  answers: {
    [ONBOARDING_QUESTION.WFH]: { question: 'Do you work from home?', answer: '' },
    [ONBOARDING_QUESTION.TRAVEL]: {
      question: 'Do you travel for your business? If yes, how?',
      answer: [],
    },
    [ONBOARDING_QUESTION.MEALS]: {
      question: 'Are your meals usually related to your business?',
      answer: '',
    },
    [ONBOARDING_QUESTION.PROFESSION]: { question: 'What kind of work do you do?', answer: [] },
    [ONBOARDING_QUESTION.HOME_OFFICE_AREA]: {
      question: 'What’s the size of your home office with respect to total size of home.',
      answer: { homeOffice: { homeArea: '', officeArea: '' } },
    },
    [ONBOARDING_QUESTION.HOME_OFFICE_TXNS]: {
      question: 'Select expenses that are related to Home office deduction',
      answer: [],
    },
    [ONBOARDING_QUESTION.MILES]: {
      question: 'What’s the business and total miles driven for your vehicle.',
      answer: { vehicle: { totalMiles: '', businessMiles: '' } },
    },
    [ONBOARDING_QUESTION.PHONE_PCT]: {
      question: 'What’s percentage of business use for your phone.',
      answer: null,
    },
    [ONBOARDING_QUESTION.INTERNET_PCT]: {
      question: 'What’s percentage of business use for your internet services.',
      answer: null,
    },
    [ONBOARDING_QUESTION.PHONE_INTERNET_PCT]: {
      question: 'What’s percentage of business use for your phone and internet services.',
      answer: null,
    },
    [ONBOARDING_QUESTION.WORK_TYPE]: { question: 'Tell us about your work', answer: [] },
    [ONBOARDING_QUESTION.W2_WORK]: {
      question: 'What kind of work do you do as a W2 employee?',
      answer: '',
    },
    [ONBOARDING_QUESTION.PERSONAL_DEDUCTIONS]: {
      question: 'Which of these personal deductions apply to you?',
      answer: [],
    },
    [ONBOARDING_QUESTION.FREELANCE_TIME]: {
      question: 'How long have you been freelancing?',
      answer: '',
    },
    [ONBOARDING_QUESTION.TAX_FILING_STATUS]: {
      question: "What's your tax filing status?",
      answer: '',
    },
    [ONBOARDING_QUESTION.INCOME_SOURCES]: {
      question: 'Select all income sources that apply to you',
      answer: [],
    },
    [ONBOARDING_QUESTION.W2_INCOME]: {
      question: 'What’s your approximate annual W2 income?',
      answer: '',
    },
    [ONBOARDING_QUESTION.FREELANCE_INCOME]: {
      question: 'What’s your approximate annual freelancing income? ',
      answer: '',
    },
    [ONBOARDING_QUESTION.STATE_SELECTION]: { question: 'Select state for tax filing', answer: [] },
    [ONBOARDING_QUESTION.SPOUSE_FREELANCE_INCOME]: {
      question: 'Spouse’s annual freelancing income?',
      answer: '',
    },
    [ONBOARDING_QUESTION.SPOUSE_W2_INCOME]: { question: 'Spouse’s annual W2 income?', answer: '' },
    [ONBOARDING_QUESTION.FILED_TAXES]: {
      question: 'Have you filed your tax return for previous year?',
      answer: {},
    },
    [ONBOARDING_QUESTION.DEDUCTION_QUESTION_FOR_CPA]: {
      question: 'Which deductions would you like CPA advice on?',
      answer: [],
    },
    [ONBOARDING_QUESTION.INTENT]: { question: 'How can we help?', answer: [] },
    [ONBOARDING_QUESTION.CPA_ADVICE_V2]: { question: CPA_ADVICE_V2_QUESTION, answer: [] },
    [ONBOARDING_QUESTION.OTHER_INCOME]: { question: 'Income from all other sources' },
    [ONBOARDING_QUESTION.FILED_TAX_EXTENSION]: {
      question: 'Have you filed for a tax extension?',
      answer: '',
    },
    [ONBOARDING_QUESTION.QTC_LAST_YEAR_TAX_FILING_STATUS]: {
      question: 'What was your tax filing status last year?',
      answer: '',
    },
    [ONBOARDING_QUESTION.QTC_LAST_YEAR_TAX_AMOUNT]: {
      question: 'How much tax did you pay last year?',
      answer: { federal: null, state: null },
    },
    [ONBOARDING_QUESTION.QTC_LAST_YEAR_AGI]: {
      question: 'What was your Adjusted Gross Income (AGI) last year?',
      answer: '',
    },
    [ONBOARDING_QUESTION.QTC_SPOUSE_LAST_YEAR_TAX_AMOUNT]: {
      answer: { federal: null, state: null },
    },
  },
};

/**
 * The same reference comes back on each call, so subscribers that compare by identity see no
 * change. The default stands in only for an undefined state. A restored state is taken whole and
 * not merged with the defaults here, so an id that is absent from an older snapshot stays absent.
 */
export const onboardingQuestions = (state = initialState): OnboardingQuestionsState => state;
