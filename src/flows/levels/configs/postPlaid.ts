/*
 * Builds the states from the choice of a linked account to the end of onboarding. Screens wait for
 * events of the user, while the states named Placeholder invoke a service whose outcome picks the
 * next state. Expenses are checked after the fetch, after the tax questions and after the
 * analysis, and too few of them lead on to a check of the statements. What differs between these
 * three points is where the user continues afterwards.
 */
import { sendTo } from 'xstate';

import { POST_PLAID_BUCKETS } from '@/constants/buckets';
import { getMachineStateFromQuestionId } from '@/constants/taxProfileVocabulary';
import {
  getTaxInfoQuestionId,
  shouldShowPossibleCards,
  shouldShowPreviousYearTaxQuestion,
  shouldShowSwipeTutorial,
} from '@/services/actions/levelsConditions';
import {
  checkLessExpensesOrNavigateFwdLocal,
  checkStatementsErrorsOrMoveToLessExpenses,
  onTaxInfoQuestionComplete,
  shouldShowAnalyzingExpensesScreen,
} from '@/services/actions/levelsServices';

import type { Candidate, FlowEventName, LevelStateConfig, StateMap } from '../types';
import { isFirstFetch, isTaxFilingSignUp, mayAskForNotifications } from './guards';
import { askService, childOr } from './shared';

/** How onboarding ends. */
export const beginClassificationConfig = (): Candidate[] => [
  { target: 'JourneySetup', guard: shouldShowSwipeTutorial },
  { target: 'PossibleCards', guard: shouldShowPossibleCards },
  { target: 'tabBarScreens' },
];

/**
 * Too few expenses do not lead to the LessExpenses screen directly. The states given as `onTooFew`
 * check the statements for errors first.
 */
const checkExpenses = (onEnough: string, onTooFew: string): LevelStateConfig => ({
  invoke: askService(checkLessExpensesOrNavigateFwdLocal, onEnough, onTooFew),
});

/**
 * Few expenses may come from unreadable statements. `linkItLaterAction` is the event with which the
 * screen for few expenses lets the user go on. The machine sends itself an event of its own, so that
 * the screen receives it.
 */
const checkStatements = (linkItLaterAction: FlowEventName): LevelStateConfig => ({
  invoke: askService(checkStatementsErrorsOrMoveToLessExpenses, 'UploadStatementsErrored', {
    actions: sendTo(
      ({ self }) => self,
      () => ({ type: 'MOVE_TO_LESS_EXPENSES', linkItLaterAction }),
    ),
  }),
  on: { MOVE_TO_LESS_EXPENSES: '#lessExpenses' },
});

/**
 * Used for NEXT of FILING_STATUS and for PREV of INCOME_SOURCES, so that FILED_TAXES is left out
 * in both directions when it does not apply.
 */
const filedTaxesOr = (target: string): Candidate[] => [
  { target: 'FILED_TAXES', guard: shouldShowPreviousYearTaxQuestion },
  { target },
];

const taxInfoQuestions = (): StateMap => {
  // Absolute, because the questions are nested two levels below the state it names.
  const complete = '#levels.TaxInfoCompletePlaceholder';
  // FREELANCE_INCOME is no target of the other questions, so it is entered only as the initial
  // one.
  const states: StateMap = {
    MEANWHILE_INTRO_SCREEN: { on: { NEXT: 'FREELANCE_TIME' } },
    FREELANCE_TIME: { on: { NEXT: 'SEPARATE_OFFICE', PREV: 'MEANWHILE_INTRO_SCREEN' } },
    SEPARATE_OFFICE: { on: { NEXT: 'FILING_STATUS', PREV: 'FREELANCE_TIME' } },
    FILING_STATUS: { on: { NEXT: filedTaxesOr('INCOME_SOURCES'), PREV: 'SEPARATE_OFFICE' } },
    FILED_TAXES: { on: { NEXT: 'INCOME_SOURCES', PREV: 'FILING_STATUS' } },
    INCOME_SOURCES: { on: { NEXT: complete, PREV: filedTaxesOr('FILING_STATUS') } },
    FREELANCE_INCOME: { on: { NEXT: complete, PREV: 'INCOME_SOURCES' } },
  };
  // Read while the config is built, so the initial question reflects the answers at that time.
  // FREELANCE_TIME is the fallback.
  const current = getMachineStateFromQuestionId(getTaxInfoQuestionId());
  return {
    TaxInfoQuestions: {
      id: 'TaxInfoQuestions',
      initial: 'CombinedTaxInfoQuestions',
      states: {
        hist: { type: 'history' },
        CombinedTaxInfoQuestions: {
          initial: childOr(states, current, 'FREELANCE_TIME'),
          states,
        },
      },
    },
  };
};

/**
 * The events passed to `checkStatements` must be handled by LessExpenses, or its way on would do
 * nothing. After the fetch, for example, GO_TO_TAX_INFO leads from there to TaxInfoQuestions;
 * after the tax questions GO_TO_ANALYZING leads to AnalyzingExpenses, and after the analysis DONE
 * leads to ClassificationComplete. The id of LessExpenses begins with a small letter, so
 * '#lessExpenses' finds it by id and '#levels.LessExpenses' by path.
 */
export const postPlaidExperimentDMachineConfig = (): StateMap => ({
  SelectAccount: {
    id: 'SelectAccount',
    on: {
      GO_TO_PLAID: '#plaid.PlaidComp',
      NEXT: 'SelectCardUseType',
      PREV: '#plaid.PlaidComp',
      BANK_ACC_SELECT_SUCCESS: '#levels.LinkMoreAccounts',
    },
  },
  SelectCardUseType: {
    on: { BANK_ACC_SELECT_SUCCESS: 'LinkMoreAccounts', PREV: 'SelectAccount' },
  },
  LinkMoreAccounts: {
    id: 'LinkMoreAccounts',
    on: {
      LINK_MORE: '#plaid.PlaidComp',
      NEXT: [
        {
          target: 'AllowNotifications',
          // A tax filing sign-up is not asked here. It fails `isFirstFetch` as well, so it goes
          // straight to AnalyzingExpenses.
          guard: (args) => mayAskForNotifications(args) && !isTaxFilingSignUp(args),
        },
        { target: 'FetchingExpenses', guard: isFirstFetch },
        { target: 'AnalyzingExpenses' },
      ],
    },
  },

  FetchingExpenses: { id: 'FetchingExpenses', on: { NEXT: 'FetchingExpensesPlaceholder' } },
  FetchingExpensesPlaceholder: checkExpenses('TaxInfoQuestions', 'PostFetchingExpensesPlaceholder'),
  PostFetchingExpensesPlaceholder: checkStatements('GO_TO_TAX_INFO'),

  ...taxInfoQuestions(),
  TaxInfoCompletePlaceholder: {
    invoke: askService(
      onTaxInfoQuestionComplete,
      'LessExpensePostTaxInfoPlaceholder',
      'ErrorScreen',
    ),
  },
  ErrorScreen: { id: 'ErrorScreen', on: { PREV: '#TaxInfoQuestions.hist' } },
  LessExpensePostTaxInfoPlaceholder: checkExpenses(
    'PostTaxInfoPlaceholder',
    'StatementErrorPostTaxInfoPlaceholder',
  ),
  StatementErrorPostTaxInfoPlaceholder: checkStatements('GO_TO_ANALYZING'),
  PostTaxInfoPlaceholder: {
    invoke: askService(
      shouldShowAnalyzingExpensesScreen,
      '#levels.AnalyzingExpenses',
      'ClassificationComplete',
    ),
  },

  AnalyzingExpenses: {
    id: 'AnalyzingExpenses',
    on: {
      ANALYZE_SUCCESS: 'AnalyzingExpensesPlaceholder',
      PREV: '#TaxInfoQuestions.hist',
      LINK_MORE: '#plaid.PlaidComp',
    },
  },
  AnalyzingExpensesPlaceholder: checkExpenses(
    'ClassificationComplete',
    'PostAnalyzingExpensesPlaceholder',
  ),
  PostAnalyzingExpensesPlaceholder: checkStatements('DONE'),

  UploadStatementsErrored: {
    id: 'UploadStatementsErrored',
    on: { UPLOAD_STATEMENTS: 'UploadStatements', NEXT: '#plaid.PlaidComp' },
  },
  LessExpenses: {
    id: 'lessExpenses',
    on: {
      NEXT: '#plaid.PlaidComp',
      DONE: 'ClassificationComplete',
      GO_TO_TAX_INFO: 'TaxInfoQuestions',
      GO_TO_ANALYZING: '#levels.AnalyzingExpenses',
      UPLOAD_STATEMENTS: 'UploadStatements',
    },
  },
  ClassificationComplete: {
    id: 'ClassificationComplete',
    on: {
      NEXT: beginClassificationConfig(),
      GO_TO_BEGIN_CLASSIFICATION_CONFIG: beginClassificationConfig(),
    },
  },
});

/**
 * The builder is called at lookup, so the current tax question is read then and not when the
 * module loads.
 */
const builders = new Map<number, () => StateMap>([
  [POST_PLAID_BUCKETS.ONB_REVAMP, postPlaidExperimentDMachineConfig],
]);

/**
 * An id without an entry gets variant D.
 */
export const postPlaidBucketToConfigMapper = (postPlaidBucketId: number): StateMap =>
  (builders.get(postPlaidBucketId) ?? postPlaidExperimentDMachineConfig)();
