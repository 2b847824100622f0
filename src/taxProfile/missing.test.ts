/*
 * Checks which answers `getMissingInformation` reports for a given flow, profile and set of rules.
 * Most tests go through `missing`, which lays answers over the initial profile and reduces the
 * result to ids by section. Tests that need an estimate flag build the profile themselves and call
 * the function directly.
 */
import { FIELD_ID as F, TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import type { SharedThings } from '@/contract/shares';
import { initialYearSpecificState, type TaxProfileAnswerMap } from '@/store/slices/taxProfile';
import { getMissingInformation } from './missing';

/**
 * A rule that is decided for each state: the answer holds one value per state, and a state passes
 * when its value is true.
 */
const perState = (question_id: number, field_id: string) => ({
  left_operand: { question_id, field_id, has_multiple_answer: true },
  operator: 'EQ',
  right_operand: true,
});

/**
 * Sections without gaps are absent from the result, not empty. That is why tests use `?.`, a
 * default of `[]` or `toBeUndefined`.
 */
const missing = (
  flow: string,
  answers: Record<number, unknown> = {},
  rules: Record<number, unknown> = {},
  deducted?: SharedThings,
) => {
  // Wraps the bare answers without `isEstimate`, so nothing given through this helper counts as a
  // guess.
  const given = Object.entries(answers).map(([id, answer]) => [id, { answer }]);
  // The later spread replaces the whole entry of a question, not only its answer.
  const profile: TaxProfileAnswerMap = {
    ...initialYearSpecificState.details,
    ...Object.fromEntries(given),
  };
  // An absent state is filtered out so that such an entry is a pair; a trailing undefined would
  // make the array longer and fail `toEqual`.
  return Object.fromEntries(
    getMissingInformation(profile, rules, flow, { deducted }).map(({ section, missingFields }) => [
      section,
      missingFields.map((one) =>
        [one.questionId, one.fieldId, one.uniqAnswerId].filter((part) => part !== undefined),
      ),
    ]),
  );
};

test('a fresh profile lacks what the quarterly taxes need, in the order of the sections', () => {
  const sections = missing('QtcFlow');
  expect(sections).toEqual({
    TAX_FILING_INFO: [[Q.FILING_STATUS, F.FILING_STATUS]],
    INCOME: [
      [Q.EARNING_STATES, F.EARNING_STATE],
      [Q.INCOME_SOURCES, F.INCOME_SOURCES],
      [Q.FREELANCE_INCOME, F.FREELANCE_INCOME],
      [Q.W2_INCOME, F.W2_INCOME],
    ],
    EXPENSES_DEDUCTIONS: [
      [Q.WFH, F.WFH],
      [Q.HOME_OFFICE_AREA, F.HOME_AREA],
      [Q.HOME_OFFICE_AREA, F.OFFICE_AREA],
      [Q.TRAVEL, F.TRAVEL],
      [Q.MILES, F.BUSINESS_MILES],
      [Q.MILES, F.TOTAL_MILES],
    ],
    TAX_PAYMENTS: [[Q.FEDERAL_W2_WITHHELD, F.FEDERAL_MONTHLY_W2_WITHHELD]],
  });
  // `toEqual` ignores the order of keys in an object, so the order of the sections is compared
  // separately as a list.
  expect(Object.keys(sections)).toEqual([
    'TAX_FILING_INFO',
    'INCOME',
    'EXPENSES_DEDUCTIONS',
    'TAX_PAYMENTS',
  ]);
  // A flow that lacks nothing gives no sections at all.
  expect(missing('MedicalFlow')).toEqual({});
});

test('all gaps of all dependents are one entry, and no dependents are none', () => {
  // Three kinds of gap at once: a null birth date, an empty relation, and a last name and SSN that
  // are not there at all.
  const child = { [F.DEP_FIRST_NAME]: 'Kim', [F.DEP_BIRTHDATE]: null, [F.DEP_RELATION]: '' };
  // Looks at the last entry only, since other filing answers may be missing before it.
  const last = (dependents: unknown[]) =>
    missing('FileTaxReturn', {
      [Q.DEPENDENT]: true,
      [Q.DEPENDENT_DETAILS]: dependents,
    }).TAX_FILING_INFO?.at(-1);
  expect(last([child, child])).toEqual([Q.DEPENDENT, F.DEPENDENT]);
  expect(last([])).not.toEqual([Q.DEPENDENT, F.DEPENDENT]);

  // A name of one space counts as not filled in. Such blank dependents are ignored beside a
  // complete one, but when there are only blank ones the dependents are asked for.
  const nobody = { [F.DEP_FIRST_NAME]: ' ', [F.DEP_BIRTHDATE]: null };
  const complete = {
    [F.DEP_FIRST_NAME]: 'Kim',
    [F.DEP_LAST_NAME]: 'Lee',
    [F.DEP_SSN]: '123-45-6789',
    [F.DEP_BIRTHDATE]: '2020-01-01',
    [F.DEP_RELATION]: 'Son',
  };
  expect(last([nobody, complete, nobody])).not.toEqual([Q.DEPENDENT, F.DEPENDENT]);
  expect(last([nobody, nobody])).toEqual([Q.DEPENDENT, F.DEPENDENT]);
});

test('quarters count once for the country and once for each state that was paid', () => {
  const quarters = { [F.FIRST_QUARTER_TAX]: '', [F.SECOND_QUARTER_TAX]: '' };
  // Ohio's quarters are as empty as the others, but its false keeps the rule from showing them.
  // Utah and Maine have two empty quarters each and still give one entry each.
  const answers = {
    [Q.FEDERAL_TAX_PAID]: true,
    [Q.STATE_TAX_PAID]: { Utah: true, Ohio: false, Maine: true },
    [Q.STATE_TAX]: { Utah: quarters, Ohio: quarters, Maine: quarters },
  };
  const rules = {
    [Q.STATE_TAX]: {
      rule: perState(Q.STATE_TAX_PAID, F.STATE_TAX_PAID),
      field_rules: { [F.FIRST_QUARTER_TAX]: true, [F.SECOND_QUARTER_TAX]: true },
    },
  };
  expect(missing('ExportData', answers, rules).TAX_PAYMENTS).toEqual([
    [Q.FEDERAL_TAX_PAID, F.FEDERAL_TAX_PAID],
    [Q.STATE_TAX_PAID, F.STATE_TAX_PAID, 'Utah'],
    [Q.STATE_TAX_PAID, F.STATE_TAX_PAID, 'Maine'],
  ]);
});

test('a state without income tax has none to ask for, nor an older answer to confirm', () => {
  // Ohio and Texas have the same answers, so any difference in the result comes from the state
  // itself. The false under `STATE_TAX_PAID` is a real answer and is asked for only because it is
  // an estimate.
  const details: TaxProfileAnswerMap = {
    ...initialYearSpecificState.details,
    [Q.STATE_W2_WITHHELD]: { answer: { Texas: '', Ohio: '' } },
    [Q.STATE_TAX_PAID]: { answer: { Texas: false, Ohio: false }, isEstimate: true },
  };
  const payments = getMissingInformation(details, {}, 'FileTaxReturn').at(-1)?.missingFields;
  const withheld = getMissingInformation(details, {}, 'QtcFlow').at(-1)?.missingFields;
  // The `?? []` lets `flatMap` drop entries without a state, such as federal ones.
  const statesOf = (fields: typeof payments) => fields?.flatMap((one) => one.uniqAnswerId ?? []);
  expect([statesOf(payments), statesOf(withheld)]).toEqual([['Ohio'], ['Ohio']]);
});

// Times without a zone are read as local time, so the change at midnight after April 15 does not
// depend on where the test runs. On April 16 the first quarter is missing for the country and for
// Utah, which makes two places.
test.each([
  ['2026-04-15T23:00', '', 0],
  ['2026-04-16T00:00', '', 2],
  // Once one payment is entered, there were none in the empty quarters.
  ['2026-06-16T00:00', '900', 0],
])('at %s, with "%s" paid in June, payments are missing in %i places', (time, second, places) => {
  jest.useFakeTimers({ now: new Date(time) });
  const quarters = { [F.FIRST_QUARTER_TAX]: '', [F.SECOND_QUARTER_TAX]: second };
  const { TAX_PAYMENTS = [] } = missing('ExportData', {
    [Q.FEDERAL_TAX_PAID]: true,
    [Q.FEDERAL_TAX]: quarters,
    [Q.STATE_TAX_PAID]: { Utah: true },
    [Q.STATE_TAX]: { Utah: quarters },
  });
  // The real clock returns before the assertion, so a wrong count does not leave later tests on
  // the fake one.
  jest.useRealTimers();
  expect(TAX_PAYMENTS).toHaveLength(places);
});

test('older guesses at a year are asked about once more, for its payments and its return', () => {
  // Both incomes are filled in, and only the 68,000 is marked as an estimate, so only that one may
  // come up again.
  const details: TaxProfileAnswerMap = {
    ...initialYearSpecificState.details,
    [Q.FREELANCE_INCOME]: { answer: 68_000, isEstimate: true },
    [Q.W2_INCOME]: { answer: 12_000 },
  };
  const incomeOf = (flow: string) =>
    getMissingInformation(details, {}, flow)
      .find(({ section }) => section === 'INCOME')
      ?.missingFields.map(({ questionId }) => questionId);
  for (const flow of ['FileTaxReturn', 'QtcFlow']) {
    expect(incomeOf(flow)).toContain(Q.FREELANCE_INCOME);
    expect(incomeOf(flow)).not.toContain(Q.W2_INCOME);
  }
  // Exporting does not confirm estimates, so the 68,000 stands as answered.
  expect(incomeOf('ExportData')).not.toContain(Q.FREELANCE_INCOME);
});

test('a flat number and the address of a business at home may be missing', () => {
  const home = { [F.STREET_NUMBER]: '1 Main St', [F.CITY]: 'Reno', [F.STATE]: ['Nevada'] };
  const { BASIC_DETAILS, PROFESSION } = missing('FileTaxReturn', {
    [Q.HOME_ADDRESS]: { ...home, [F.APARTMENT_NUMBER]: '', [F.ZIP_CODE]: '89501' },
    [Q.HOME_ADDRESS_AS_BUSINESS_ADDRESS]: true,
  });
  const ids = [...BASIC_DETAILS, ...PROFESSION].map(([questionId]) => questionId);
  // Shows that the list holds real gaps, so the two absences checked next mean something.
  expect(ids).toContain(Q.SSN);
  expect(ids).not.toContain(Q.HOME_ADDRESS);
  expect(ids).not.toContain(Q.BUSINESS_ADDRESS);
});

// Null is a registration not yet answered; it leaves the name optional just as false does.
test.each([
  [null, false],
  [false, false],
  [true, true],
])(
  'the name of a business may be missing unless it is registered (%s)',
  (isRegistered, isNeeded) => {
    const { PROFESSION = [] } = missing('FileTaxReturn', {
      [Q.BUSINESS_DETAILS]: { [F.BUSINESS_NAME]: '', [F.BUSINESS_REGISTERED]: isRegistered },
    });
    const fields = PROFESSION.map(([, fieldId]) => fieldId);
    expect(fields.includes(F.BUSINESS_NAME)).toBe(isNeeded);
  },
);

test('a phone that is deducted needs its business use, and one that is not needs none', () => {
  const answers = { [Q.WFH]: 'No', [Q.TRAVEL]: ['Flights'], [Q.INTERNET_PCT]: 40 };
  // 1 never equals 2, so these rules hide the home office and the miles and leave only phone and
  // internet to decide the result.
  const rules = {
    [Q.HOME_OFFICE_AREA]: { rule: { left_operand: 1, operator: 'EQ', right_operand: 2 } },
    [Q.MILES]: { rule: { left_operand: 1, operator: 'EQ', right_operand: 2 } },
  };
  // Internet is deducted too, but its 40 is already given, so the phone alone is missing.
  const deducted = new Set(['phone', 'internet'] as const);
  expect(missing('QtcFlow', answers, rules).EXPENSES_DEDUCTIONS).toBeUndefined();
  expect(missing('QtcFlow', answers, rules, deducted).EXPENSES_DEDUCTIONS).toEqual([
    [Q.PHONE_PCT, F.PHONE_PERCENTAGE],
  ]);
});
