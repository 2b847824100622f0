/*
 * Checks the logic behind the onboarding questions: which ones are asked, how many deduction
 * categories the answers open up, how presses change a selection, and how a tax profile fills in
 * answers after login. All but the last are plain function calls with tables of inputs. The last
 * goes through the shared store, so what it dispatches stays there for later tests in this file.
 */
import { TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import { APP_CURR_YEAR, APP_PREV_YEAR, type AppYearMap } from '@/constants/years';
import { store } from '@/store';
import type { TaxProfileAnswerMap } from '@/store/slices/taxProfile';
import { ONBOARDING_ANSWER_CATEGORIES_MAP } from './answerCategories';
import { type AnswerMap, calculateDeductionCategoryCountExperimentP } from './deductionCategories';
import { getBusinessTravelOptions, getNewIntentOptions } from './options';
import { getPreLoginOnboardingQuestionLevel } from './preLoginQuestions';
import { fillPreSignUpAnswersFromTaxProfile, savePreSignUpAnswerById } from './preSignUpAnswers';

/**
 * The order matters, because the result is compared as a list. The same ids also serve as the
 * questions left blank further down.
 */
const seven = [Q.WFH, Q.TRAVEL, Q.MEALS, Q.PERSONAL_DEDUCTIONS, Q.WORK_TYPE, Q.PROFESSION, 58];

// Buckets 6 and 12 put the intent question in front and 13 asks nothing. Bucket 1, 11 and a
// missing bucket get the plain seven.
test.each([
  [6, [Q.INTENT, ...seven]],
  [11, seven],
  [12, [Q.INTENT, ...seven]],
  [13, []],
  [1, seven],
  [undefined, seven],
])('the questions before the sign-up in bucket %s', (bucket, questions) => {
  expect(getPreLoginOnboardingQuestionLevel(bucket as number)).toEqual(questions);
});

const everything: [number, unknown][] = [
  [Q.WORK_TYPE, ['Self employed', 'Business owner']],
  [Q.WFH, 'Yes'],
  [Q.TRAVEL, ['Personal vehicle', 'Public Transport', 'Flights']],
  [Q.MEALS, 'Sometimes (2-4/month)'],
  [
    Q.PERSONAL_DEDUCTIONS,
    'Rent,Utilities,Medical,Charitable Contributions,Student Loan,Childcare,Mortgage'.split(','),
  ],
  [Q.PROFESSION, ['Designer', 'Something of my own']],
];

// Counts are of distinct categories, not sums. The travel lists hold 13, 12 and 13, so any two add
// up to at least 25, yet the pairs here give 13 and 24 because shared categories count once.
// "constructor" must give 0: every plain object inherits that name, so a lookup without an
// own-property check would find something.
test.each<[count: number, answers: [number, unknown][]]>([
  [0, []],
  [0, seven.map((id) => [id, ''])],
  [0, [[Q.WORK_TYPE, ['Salaried employee']]]],
  [10, [[Q.WORK_TYPE, ['Self employed', 'Business owner']]]],
  [10, [[Q.WORK_TYPE, 'Freelance only']]],
  [0, [[Q.WFH, 'No']]],
  [0, [[Q.WFH, 'constructor']]],
  [13, [[Q.TRAVEL, ['Public Transport', 'Flights']]]],
  [24, [[Q.TRAVEL, ['Personal vehicle', 'Public Transport']]]],
  [0, [[Q.TRAVEL, ["I don't"]]]],
  [0, [[Q.PERSONAL_DEDUCTIONS, ['Education Expenses', 'None of the above']]]],
  [93, [[Q.PROFESSION, ['Designer']]]],
  [204, everything],
])('%d deduction categories follow from %j', (count, answers) => {
  // Wraps each answer in the shape in which the store keeps it, keyed by question id.
  const map = Object.fromEntries(answers.map(([id, answer]) => [id, { answer }])) as AnswerMap;
  expect(calculateDeductionCategoryCountExperimentP(map)).toBe(count);
});

test('every list of categories is complete and names none twice', () => {
  const lengths = Object.values(ONBOARDING_ANSWER_CATEGORIES_MAP['Question ID']).map((options) =>
    Object.values(options).map((list) => {
      // A set drops repeats, so equal sizes prove that no category is listed twice.
      expect(new Set(list).size).toBe(list.length);
      return list.length;
    }),
  );
  // One inner array per question and one number per option. Adding or dropping a category means
  // updating its number here, and possibly the counts above.
  expect(lengths).toEqual([
    [10, 10],
    [93],
    [38, 0],
    [13, 12, 13, 0],
    [10, 10, 10, 0],
    [3, 4, 8, 1, 1, 4, 7],
  ]);
});

test('an option that excludes the others stays until another one is pressed', () => {
  const presses = ['Flights', 'Personal vehicle', "I don't", "I don't", 'Flights', 'Flights'];
  const selections: string[][] = [];
  // Each result becomes the current selection of the next press, so the rows below read as one
  // continuous session.
  for (const option of presses)
    selections.push(getBusinessTravelOptions({ option, currentOptions: selections.at(-1) ?? [] }));
  expect(selections).toEqual([
    ['Flights'],
    ['Flights', 'Personal vehicle'],
    ["I don't"],
    ["I don't"],
    ['Flights'],
    [],
  ]);
  expect(getNewIntentOptions({ currentOptions: ['b', 'a'], newOption: 'b' })).toEqual(['a']);
});

test.each([
  [false, 'of last year'],
  [true, 'of this year'],
])(
  'after the login the profile fills in the answers (last year filed: %s)',
  async (filed, meals) => {
    // Saved before the profile arrives and absent from it, to show that the bulk save merges
    // instead of replacing the whole slice.
    store.dispatch(savePreSignUpAnswerById(Q.WFH, 'Yes'));
    // The SSN appears only in last year's answers, so the case that reads last year is the one
    // that proves the filter.
    const profile: AppYearMap<TaxProfileAnswerMap> = {
      [APP_PREV_YEAR]: { [Q.MEALS]: { answer: 'of last year' }, [Q.SSN]: { answer: '1' } },
      [APP_CURR_YEAR]: { [Q.MEALS]: { answer: 'of this year' } },
    };
    await store.dispatch(fillPreSignUpAnswersFromTaxProfile(profile, filed));
    const answers = store.getState().preSignUpQuestions;
    expect(answers).toMatchObject({ [Q.WFH]: { answer: 'Yes' }, [Q.MEALS]: { answer: meals } });
    expect(answers).not.toHaveProperty(String(Q.SSN));
  },
);
