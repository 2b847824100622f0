/*
 * Supplies the building blocks of the linking flow: the questions after sign-up, uploading or
 * emailing statements, the Plaid linking and the request for notifications. Each function returns
 * a map of states that the caller spreads into one machine, so targets may name states that
 * another map provides. Lists of candidates are ordered, with guarded ones first and an unguarded
 * fallback last. Where the way back depends on the screen the user came from, the events for it
 * are generated from a map of screens to targets.
 */
import {
  getMachineStateFromQuestionId,
  getQuestionIdFromMachineState,
  TAX_PROFILE_QUESTIONS,
} from '@/constants/taxProfileVocabulary';
import { isIOS } from '@/platform/device';
import {
  getInitialOnboardingQuestionId,
  shouldShowGivenPostSignUpQuestion,
  shouldShowW2LessSuitedInPostSignUpQuestion,
} from '@/services/actions/levelsConditions';
import { getPossibleEventsForPrevScreen, type Opener } from '@/services/actions/levelsNavigation';

import type { Candidate, StateMap } from '../types';
import { isFirstFetch, mayAskForNotifications } from './guards';
import { childOr } from './shared';

const W2_LESS_SUITED = 'W2LessSuited';

/**
 * Returns a function so that the answer is looked up at the moment of the transition. W2LessSuited
 * has a check of its own instead of being looked up by a question id.
 */
const shouldShow = (question: string) => () =>
  question === W2_LESS_SUITED
    ? shouldShowW2LessSuitedInPostSignUpQuestion()
    : shouldShowGivenPostSignUpQuestion(getQuestionIdFromMachineState(question));

/** Leads to the first of the questions that is still to be asked. */
export const getPostSignUpQuestionSingleActionConfig = ({
  questions,
  targetPreFix = '',
}: {
  questions: readonly string[];
  /**
   * Without a prefix the target is a sibling, which suits moves between questions. Every candidate
   * has a guard, so the caller must add a fallback for when nothing is left to ask.
   */
  targetPreFix?: string;
}): Candidate[] =>
  questions.map((question) => ({
    target: `${targetPreFix}${question}`,
    guard: shouldShow(question),
  }));

const startQuestion = (): string => {
  const { INTENT, WORK_TYPE } = TAX_PROFILE_QUESTIONS;
  const current = getInitialOnboardingQuestionId();
  // iOS starts with WORK_TYPE where the current question is INTENT. The swap is made on question
  // ids, before the translation into a state name.
  return getMachineStateFromQuestionId(isIOS && current === INTENT ? WORK_TYPE : current);
};

export const getPostSignUpQuestionMachineConfig = ({
  questionsInSequence,
  questionsInSequenceWithoutW2LessSuited,
  nextScreenConfig,
  prevScreenConfig,
}: {
  /**
   * Each of these becomes a state, including W2LessSuited, which moves on with STILL_TRY instead
   * of NEXT.
   */
  questionsInSequence: readonly string[];
  /**
   * Used only to choose the question on entering the group.
   */
  questionsInSequenceWithoutW2LessSuited: readonly string[];
  /**
   * Used from inside the nested question states, so a target outside the group has to be absolute,
   * such as '#levels.PostSignUpFantasticWork'.
   */
  nextScreenConfig: readonly Candidate[];
  prevScreenConfig: readonly Candidate[];
}): StateMap => {
  const states: StateMap = Object.fromEntries(
    questionsInSequence.map((question, index) => {
      // For the last question this is empty, so only the next screen remains.
      const following = questionsInSequence.slice(index + 1);
      // The nearest question comes first: in the full sequence, WFH goes back to W2LessSuited,
      // then WORK_TYPE, then INTENT. The slice is a copy, so reversing it leaves the sequence as
      // it was. For the first question it is empty and PREV leaves the group.
      const preceding = questionsInSequence.slice(0, index).reverse();
      return [
        question,
        {
          on: {
            [question === W2_LESS_SUITED ? 'STILL_TRY' : 'NEXT']: [
              ...getPostSignUpQuestionSingleActionConfig({ questions: following }),
              ...nextScreenConfig,
            ],
            PREV: [
              ...getPostSignUpQuestionSingleActionConfig({ questions: preceding }),
              ...prevScreenConfig,
            ],
          },
        },
      ];
    }),
  );
  // Settled when the config is built, not each time the group is entered.
  const start = childOr(states, startQuestion(), questionsInSequence[0]);
  // The initial state passes straight on. It tries the start question, then the others in order,
  // and finally takes the start without a guard. Without that last candidate the machine would
  // stay in the initial state once every question is answered.
  return {
    PostSignUpQuestions: {
      id: 'PostSignUpQuestions',
      initial: 'POST_SIGNUP_QUESTION_INITIAL',
      states: {
        POST_SIGNUP_QUESTION_INITIAL: {
          always: [
            ...getPostSignUpQuestionSingleActionConfig({
              questions: [start, ...questionsInSequenceWithoutW2LessSuited],
            }),
            { target: start },
          ],
        },
        ...states,
      },
    },
  };
};

/**
 * After an upload, a user whose event already lists AnalyzingExpenses among the levels reached
 * goes there directly, while a first fetch passes through FetchingExpenses.
 */
export const getUploadStatementsMachineConfig = (): StateMap => ({
  UploadStatementSteps: {
    id: 'UploadStatementSteps',
    on: {
      NEXT: 'UploadStatements',
      ...getPossibleEventsForPrevScreen({
        ConnectStatementsIntro: '#levels.ConnectStatementsIntro',
        PlaidDropOffErrorScreen: '#levels.PlaidDropOffErrorScreen',
      }),
    },
  },
  UploadStatements: {
    id: 'UploadStatements',
    on: {
      NEXT: [{ target: 'FetchingExpenses', guard: isFirstFetch }, { target: 'AnalyzingExpenses' }],
      ...getPossibleEventsForPrevScreen({
        ConnectStatementsIntro: '#levels.ConnectStatementsIntro',
        UploadStatementSteps: '#levels.UploadStatementSteps',
        LessExpenses: '#levels.LessExpenses',
        UploadStatementsErrored: '#levels.UploadStatementsErrored',
      }),
    },
  },
});

/**
 * The id 'plaid' lets screens anywhere in the machine open the linking with '#plaid.PlaidComp'.
 * The caller decides which screens one can return to.
 */
export const getPlaidMachineConfig = (
  targetOfPrevScreen: Partial<Record<Opener, string>>,
): StateMap => {
  // Shared by the states below except ExpiredAccountIntervention, which only leads into the
  // linking again. Where it is spread after other events, its entry wins if both define the same
  // one.
  const back = getPossibleEventsForPrevScreen(targetOfPrevScreen);
  return {
    Plaid: {
      id: 'plaid',
      initial: 'PlaidComp',
      states: {
        PlaidComp: {
          on: {
            BANK_LINK_SUCCESS: '#levels.SelectAccount',
            BANK_RELINK_SUCCESS: '#levels.LinkMoreAccounts',
            LINK_VIA_FINICITY: 'PreFinicity',
            PLAID_DROP_ERROR: '#levels.PlaidDropOffErrorScreen',
            PLAID_DROP_OFF: '#levels.NotComfortableConnectingAccounts',
            OAUTH_DROP: '#levels.OauthDropIntervention',
            ALL_ACCOUNT_EXPIRED: '#levels.ExpiredAccountIntervention',
            ...back,
            // A login that was to be renewed, closed without doing so.
            ...getPossibleEventsForPrevScreen({
              ExpiredAccountIntervention: '#levels.ExpiredAccountIntervention',
            }),
          },
        },
        PreFinicity: {
          on: {
            PREV: '#levels.ConnectStatementsIntro',
            BANK_LINK_SUCCESS: '#levels.SelectAccount',
            ...back,
          },
        },
      },
    },
    PlaidDropOffErrorScreen: {
      on: {
        GO_TO_PLAID: '#plaid.PlaidComp',
        EMAIL_STATEMENT: 'ShareStatement',
        UPLOAD_STATEMENTS: 'UploadStatementSteps',
        ...back,
      },
    },
    OauthDropIntervention: { on: { GO_TO_PLAID: '#plaid.PlaidComp', ...back } },
    ExpiredAccountIntervention: { on: { GO_TO_PLAID: '#plaid.PlaidComp' } },
  };
};

/**
 * Where notifications may be asked for, that screen comes between sharing the statement and
 * EmailSent.
 */
export const getEmailStatementMachineConfig = (): StateMap => ({
  ShareStatement: {
    id: 'ShareStatement',
    on: {
      NEXT: [
        { target: '#levels.AllowNotifications', guard: mayAskForNotifications },
        { target: 'EmailSent' },
      ],
      ...getPossibleEventsForPrevScreen({
        ConnectStatementsIntro: '#levels.ConnectStatementsIntro',
        LinkLater: '#levels.LinkLater',
        PlaidDropOffErrorScreen: '#levels.PlaidDropOffErrorScreen',
      }),
    },
  },
  EmailSent: {
    id: 'EmailSent',
    on: {
      GO_TO_WELCOME_BACK: 'WelcomeBack',
      PREV: 'ShareStatement',
      GO_TO_PLAID: '#plaid.PlaidComp',
    },
  },
  AlmostDone: { id: 'AlmostDone', on: { NEXT: 'TaxInfoQuestions' } },
});

/**
 * The previous screen decides how to go on: after ShareStatement the user reaches EmailSent, as
 * without the request, and otherwise the expenses are fetched.
 */
export const getAllowNotificationStateConfig = (): StateMap => ({
  AllowNotifications: {
    id: 'AllowNotifications',
    on: {
      NEXT: [
        { target: 'EmailSent', guard: ({ event }) => event.prevScreen === 'ShareStatement' },
        { target: 'FetchingExpenses' },
      ],
      ...getPossibleEventsForPrevScreen({
        LinkMoreAccounts: '#levels.LinkMoreAccounts',
        ShareStatement: '#levels.ShareStatement',
      }),
    },
  },
});
