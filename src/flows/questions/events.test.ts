/*
 * Runs the event functions and compares which service was told what, and in which order. The
 * platform recorder collects the calls; told clears it, runs one action and shortens the calls to
 * lines such as 'amplitude Travel'. The expected lists are complete, so an extra, missing or moved
 * call fails its row. An empty list means that nothing told keeps may be sent.
 */
import { TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import { forgetRecordedCalls, recordedCalls } from '@/platform/recorder';
import '@/store';
import { preSignUpQuestionsOnNextEvents } from './nextEvents';
import {
  businessTravelOnCheckboxPressEvent,
  personalDeductionOnCheckBoxClickEvent,
  wfhOnCheckboxPressEvent,
} from './optionEvents';

// Only environmentConfig is replaced; the other exports of the module stay real.
jest.mock('@/constants/buildConfig', () => ({
  ...jest.requireActual('@/constants/buildConfig'),
  environmentConfig: { environment: 'Prod' },
}));

type Params = { short_desc?: string; appVersion?: string } | undefined;

/** What was told to whom, in order: the service and the event or property. */
const told = (act: () => void) => {
  // Calls recorded before this action, by an earlier row for example, would otherwise show up in
  // the result.
  forgetRecordedCalls();
  act();
  return recordedCalls().flatMap(({ service, operation, args }) => {
    // The first two arguments are read the same way for each operation. When the second has no
    // short_desc, the line falls back to the name.
    const [name, params] = args as [string, Params];
    // Copies of one event at the other services.
    const isCopy = service !== 'firebaseAnalytics' && params?.appVersion !== undefined;
    // Returning an empty list makes flatMap drop the call, while a returned string stays as one
    // line. Aggregated events and breadcrumbs are recognized by their operation.
    if (isCopy || ['logAggregatedEvent', 'addBreadcrumb'].includes(operation)) return [];
    return `${service} ${params?.short_desc ?? name}`;
  });
};

/**
 * Returns a function so that the events are sent inside told, after the recorder has been cleared.
 * Without appFlow the default of preSignUpQuestionsOnNextEvents applies, which is the onboarding
 * flow.
 */
const next = (questionId: number, answer: unknown, appFlow?: string) => () =>
  preSignUpQuestionsOnNextEvents({
    questionId,
    answer,
    buttonTitle: 'Next',
    totalDeductionsCount: 12,
    appFlow,
  });

// Working from home takes no flow and therefore reports for any of them. '50K_75K' brings two
// AppsFlyer events, one for its range and one for passing 50K, while '25K_50K' brings only its
// range. An employee who also owns a business counts as a yes, because one matching work type is
// enough, and only a yes adds the Facebook event. Personal deductions have no case on Next, so
// their list is empty.
test.each<[name: string, act: () => void, events: string[]]>([
  [
    'a press on a way to travel',
    () =>
      businessTravelOnCheckboxPressEvent({
        currentOptions: ['Flights'],
        optionTitle: 'Flights',
        totalDeductionsCount: 13,
        appFlow: 'OnboardingQuestions',
      }),
    [
      'firebaseAnalytics OQTravelOnClickChekbox',
      'webengage OQTravelOnClickChekbox',
      'webengage Travel',
      'amplitude Travel',
    ],
  ],
  [
    'the same press in the tax profile',
    () =>
      personalDeductionOnCheckBoxClickEvent({
        answer: ['Rent'],
        optionPressed: 'Rent',
        totalDeductionsCount: 4,
        appFlow: 'TaxProfile',
      }),
    [],
  ],
  [
    'working from home, whoever asks',
    () => wfhOnCheckboxPressEvent({ optionTitle: 'Yes', totalDeductionsCount: 38 }),
    [
      'firebaseAnalytics OQWFHOnClickRadio',
      'webengage OQWFHOnClickChekbox',
      'webengage WFH',
      'amplitude WFH',
    ],
  ],
  [
    'an income above 50K',
    next(Q.ANNUAL_INCOME_RANGE, '50K_75K'),
    [
      'firebaseAnalytics AnnualIncomeRangeOnClickNext',
      'amplitude AnnualIncomeRange',
      'appsflyer Income50kTo75K',
      'firebaseAnalytics income_more_than_50k',
      'appsflyer IncomeMorethan50K',
    ],
  ],
  [
    'an income below 50K',
    next(Q.ANNUAL_INCOME_RANGE, '25K_50K'),
    [
      'firebaseAnalytics AnnualIncomeRangeOnClickNext',
      'amplitude AnnualIncomeRange',
      'appsflyer Income25kTo50K',
    ],
  ],
  [
    'an employee',
    next(Q.WORK_TYPE, ['Salaried employee']),
    [
      'firebaseAnalytics NoInFreelancerQuestion',
      'appsflyer NoInFreelancerQuestion',
      'webengage NoInFreelancerQuestion',
      'firebaseAnalytics OQWorkType',
      'webengage OQWorkType',
      'webengage WorkType',
      'amplitude WorkType',
    ],
  ],
  [
    'an employee with a business',
    next(Q.WORK_TYPE, ['Salaried employee', 'Business owner']),
    [
      'firebaseAnalytics YesInFreelancerQuestion',
      'appsflyer YesInFreelancerQuestion',
      'facebook fb_mobile_level_achieved',
      'webengage YesInFreelancerQuestion',
      'firebaseAnalytics OQWorkType',
      'webengage OQWorkType',
      'webengage WorkType',
      'amplitude WorkType',
    ],
  ],
  ['an employee in the tax profile', next(Q.WORK_TYPE, ['Salaried employee'], 'TaxProfile'), []],
  ['staying at home', next(Q.TRAVEL, ["I don't"]), ['appsflyer TravelNo']],
  ['a trip', next(Q.TRAVEL, ['Flights']), ['appsflyer TravelYes']],
  ['meals', next(Q.MEALS, 'Never'), ['appsflyer BusinessMealslNo']],
  ['personal deductions', next(Q.PERSONAL_DEDUCTIONS, ['Rent']), []],
])('%s', (_name, act, events) => {
  // toEqual on arrays also checks the order, so moving a call within an event function shows up
  // here.
  expect(told(act)).toEqual(events);
});
