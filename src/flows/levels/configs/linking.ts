/*
 * Builds the part of the onboarding machine that runs from the name to the linking of a bank, in
 * variants chosen by a bucket id. One builder makes all variants: it picks the questions and the
 * screens that may open the linking, then merges its own states with those of the shared parts.
 * The result is only a fragment, because some targets, such as SelectAccount and LinkLater, are
 * states of other configs under the same `levels` machine.
 */
import { CONNECT_STATEMENT_BUCKET_ID } from '@/constants/buckets';
import { isIOS } from '@/platform/device';
import {
  isAnyPostSignUpQuestionNotPreAnswered,
  shouldShowDynamicWebFlow,
  shouldShowSecondaryEmailScreen,
} from '@/services/actions/levelsConditions';

import type { Candidate, StateMap } from '../types';
import {
  getAllowNotificationStateConfig,
  getEmailStatementMachineConfig,
  getPlaidMachineConfig,
  getPostSignUpQuestionMachineConfig,
  getPostSignUpQuestionSingleActionConfig,
  getUploadStatementsMachineConfig,
} from './linkingParts';

/**
 * The order matters: NEXT looks for a question further down this list and PREV for one further up.
 */
const QUESTIONS = [
  'INTENT',
  'WORK_TYPE',
  'W2LessSuited',
  'WFH',
  'TRAVEL',
  'MEALS',
  'PROFESSION',
  'ANNUAL_INCOME_RANGE',
];

/**
 * Closing the linking can lead back to these screens, so each name must also be a state directly
 * under `levels`.
 */
const SCREENS_THAT_OPEN_LINKING = [
  'ConnectStatementsIntro',
  'SelectAccount',
  'LinkMoreAccounts',
  'LessExpenses',
  'AnalyzingExpenses',
  'LinkLater',
  'EmailSent',
  'UploadStatementsErrored',
  'NotComfortableConnectingAccounts',
];

/**
 * The prefix is needed because the questions are nested in PostSignUpQuestions, while the callers
 * sit outside it. 'WFH' becomes '#levels.PostSignUpQuestions.WFH', which enters that question
 * directly and skips the initial state of the group.
 */
const questionEntries = (questions: readonly string[]) =>
  getPostSignUpQuestionSingleActionConfig({
    questions,
    targetPreFix: '#levels.PostSignUpQuestions.',
  });

type Variant = {
  asksForIntent: boolean;
  /** Lets the user look for the bank before the linking opens. */
  searchesBank?: boolean;
};

const linkingConfig = ({ asksForIntent, searchesBank = false }: Variant): StateMap => {
  const questionsInSequence = QUESTIONS.filter((name) => asksForIntent || name !== 'INTENT');
  // W2LessSuited stays a state of the sequence but is no way in from outside. With the intent
  // asked there are eight questions in sequence and seven here; without it, seven and six.
  const questions = questionsInSequence.filter((name) => name !== 'W2LessSuited');
  // BankSearch is an opener only where its state exists, since a target without a state would
  // break the machine.
  const openers = [...SCREENS_THAT_OPEN_LINKING, ...(searchesBank ? ['BankSearch'] : [])];

  // Candidates are tried in order and the last one has no guard, so it must stay last. The targets
  // are absolute because the nested question states use this list too.
  const previousScreen: Candidate[] = [
    { target: '#levels.SecondaryEmail', guard: shouldShowSecondaryEmailScreen },
    { target: '#levels.EnterName' },
  ];
  // These targets are relative, so the list fits only states directly under `levels`.
  const introOrWebFlow: Candidate[] = [
    { target: 'DynamicWebFlow', guard: shouldShowDynamicWebFlow },
    { target: 'ConnectStatementsIntro' },
  ];
  const bankSearch: StateMap = {
    BankSearch: {
      id: 'BankSearch',
      on: { GO_TO_PLAID: '#plaid.PlaidComp', PREV: 'ConnectStatementsIntro' },
    },
  };

  // PostSignUpFantasticWork goes back through a reversed copy of the questions. Reversing the list
  // itself would also change the order for the states and guards that share it.
  return {
    EnterName: {
      id: 'EnterName',
      on: {
        ENTER_NAME_SUCCESS: [
          { target: 'SecondaryEmail', guard: shouldShowSecondaryEmailScreen },
          ...questionEntries(questions),
          ...introOrWebFlow,
        ],
      },
    },
    SecondaryEmail: {
      id: 'SecondaryEmail',
      on: { NEXT: [...questionEntries(questions), ...introOrWebFlow], PREV: 'EnterName' },
    },
    ...getPostSignUpQuestionMachineConfig({
      questionsInSequence,
      questionsInSequenceWithoutW2LessSuited: questions,
      nextScreenConfig: [{ target: '#levels.PostSignUpFantasticWork' }],
      prevScreenConfig: previousScreen,
    }),
    PostSignUpFantasticWork: {
      on: {
        NEXT: introOrWebFlow,
        PREV: [...questionEntries([...questions].reverse()), ...previousScreen],
      },
    },
    DynamicWebFlow: {
      id: 'DynamicWebFlow',
      on: {
        GO_TO_SECURELY_LINK_EXPENSES: 'ConnectStatementsIntro',
        PREV: [
          {
            target: 'PostSignUpFantasticWork',
            // Wrapped in a function so that the answers are checked when the user goes back, not
            // when the config is built.
            guard: () => isAnyPostSignUpQuestionNotPreAnswered(questions),
          },
          ...previousScreen,
        ],
      },
    },
    ConnectStatementsIntro: {
      id: 'ConnectStatementsIntro',
      on: {
        NEXT: searchesBank ? 'BankSearch' : '#plaid.PlaidComp',
        BANK_LINK_SUCCESS: 'SelectAccount',
        UPLOAD_STATEMENTS: 'UploadStatementSteps',
        EMAIL_STATEMENT: 'ShareStatement',
        SKIP_LINKING_ACCOUNTS: 'LinkLater',
      },
    },
    ...getUploadStatementsMachineConfig(),
    ...(searchesBank ? bankSearch : {}),
    ...getPlaidMachineConfig(Object.fromEntries(openers.map((name) => [name, `#levels.${name}`]))),
    ...getEmailStatementMachineConfig(),
    ...getAllowNotificationStateConfig(),
  };
};

/**
 * On iOS this variant and the next leave out INTENT, so their sequence begins with WORK_TYPE.
 */
export const plaidExperimentFMachineConfig = () => linkingConfig({ asksForIntent: !isIOS });
export const plaidExperimentHMachineConfig = () =>
  linkingConfig({ asksForIntent: !isIOS, searchesBank: true });
/**
 * This variant and the next ask for the intent on iOS as well.
 */
export const plaidExperimentJMachineConfig = () => linkingConfig({ asksForIntent: true });
export const plaidExperimentKMachineConfig = () => linkingConfig({ asksForIntent: true });

const { ONB_REVAMP, BANK_SEARCH, GIGMOOR_AFFILIATE, SIGN_UP_AS_FIRST_SCREEN } =
  CONNECT_STATEMENT_BUCKET_ID;

/**
 * Holds functions rather than finished configs, because building one reads the current question,
 * which may have changed since this module was loaded.
 */
const builders = new Map<number, () => StateMap>([
  [ONB_REVAMP, plaidExperimentFMachineConfig],
  [BANK_SEARCH, plaidExperimentHMachineConfig],
  [GIGMOOR_AFFILIATE, plaidExperimentJMachineConfig],
  [SIGN_UP_AS_FIRST_SCREEN, plaidExperimentKMachineConfig],
]);

/**
 * A bucket id without an entry gets the F variant, so there is a config for any number.
 */
export const plaidBucketToConfigMapper = (connectStatementBucketId: number): StateMap =>
  (builders.get(connectStatementBucketId) ?? plaidExperimentFMachineConfig)();
