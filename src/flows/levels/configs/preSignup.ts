/*
 * Builds the part of the levels machine that lies before and around the sign-up, with a different
 * arrangement of states for each bucket. The mapper at the end finds a builder by bucket id and
 * calls it; the builder spreads partial maps for the login screens, the questions and the sign-up
 * into one flat map. Plain targets name a sibling state, while targets with # look up an id in the
 * whole machine, so some of them, such as #EnterName, resolve only after the other configurations
 * are merged in. The first question is chosen while the map is built, but guards run at each
 * event.
 */
import { COMBINED_LEVEL_ROUTE_NAMES, PRE_SIGNUP_BUCKETS } from '@/constants/buckets';
import { getMachineStateFromQuestionId } from '@/constants/taxProfileVocabulary';
import { getInitialOnboardingQuestionId } from '@/services/actions/levelsConditions';
import { getPossibleEventsForPrevScreen } from '@/services/actions/levelsNavigation';
import { hasOnlyW2Income } from '@/services/actions/workType';

import { LEVELS_TO_LOGIN_STATE_ACTIONS } from '../routing';
import type { StateMap, Transition, TransitionMap } from '../types';
import { childOr } from './shared';

/** Transitions that several states of the login share. */
export const getJumpActions = () => {
  // Each level name yields one event and the state id it leads to: tabBarScreens gives
  // JUMP_TO_TABBARSCREENS with the target #tabBarScreens. A name added to the list therefore needs
  // a state with exactly that id in the finished machine.
  const jumpActionsObj: TransitionMap = Object.fromEntries(
    COMBINED_LEVEL_ROUTE_NAMES.map((name) => [LEVELS_TO_LOGIN_STATE_ACTIONS[name], `#${name}`]),
  );
  // The plain targets work only for a state that has EnterEmail, TOS and PrivacyPolicy as
  // siblings. That holds for LoginComp inside Login and for the Welcome state of
  // _getLoginFlow2MachineConfig; the # targets work at either depth.
  const loginStateActionsObj: TransitionMap = {
    LOGIN_SUCCESS: '#EnterName',
    LOGIN_VIA_EMAIL: 'EnterEmail',
    GO_TO_TOS: 'TOS',
    GO_TO_PRIVACY_POLICY: 'PrivacyPolicy',
    GO_TO_WELCOME_BACK: '#WelcomeBack',
    ...jumpActionsObj,
  };
  // Meant for a state at the top level, where Welcome, LoginOtp and OnboardingQuestions are
  // siblings. The e-mail state is addressed by id because it is nested inside Login here.
  const landingLoginActionsObj: TransitionMap = {
    PREV: 'Welcome',
    GO_TO_LOGIN_OTP: 'LoginOtp',
    NO_ACCOUNT_FOUND: 'AccountNotExist',
    GO_TO_WELCOME_BACK: 'WelcomeBack',
    GO_TO_ONBOARDING: 'OnboardingQuestions',
    GO_TO_WEBVIEW_ONBOARDING_QUESTIONS: 'Welcome',
    // An Apple account that hides its address goes on with an e-mail address.
    LOGIN_VIA_EMAIL: '#enterEmail',
    ...jumpActionsObj,
  };
  // LandingLogin spreads this table over the previous one. The keys they share have equal targets,
  // so the only addition there is LOGIN_SUCCESS; a differing target put here would win for
  // LandingLogin too.
  const loginOtpActionsObj: TransitionMap = {
    LOGIN_SUCCESS: '#EnterName',
    NO_ACCOUNT_FOUND: 'AccountNotExist',
    GO_TO_WELCOME_BACK: 'WelcomeBack',
    ...jumpActionsObj,
  };
  const welcomeBackObj: TransitionMap = { ALMOST_DONE: 'AlmostDone', ...jumpActionsObj };
  return {
    jumpActionsObj,
    loginStateActionsObj,
    landingLoginActionsObj,
    loginOtpActionsObj,
    welcomeBackObj,
  };
};

/**
 * The default target is the history state, so NEXT on the welcome screen returns to the question
 * that was active when the user left, or to the initial one on a first visit. AccountNotExist aims
 * at OnboardingQuestions itself and so enters at the initial question. Whoever merges this map has
 * to supply that state.
 */
export const getLoginFlow2MachineConfig = (
  welcomeTarget = 'OnboardingQuestions.hist',
): StateMap => {
  const { landingLoginActionsObj, loginOtpActionsObj, welcomeBackObj } = getJumpActions();
  return {
    Welcome: {
      id: 'Welcome',
      on: { NEXT: welcomeTarget, ALREADY_HAVE_ACCOUNT: 'LandingLogin' },
    },
    LandingLogin: {
      id: 'LandingLogin',
      on: { ...landingLoginActionsObj, ...loginOtpActionsObj },
    },
    LoginOtp: {
      id: 'LoginOtp',
      on: {
        ...loginOtpActionsObj,
        ...getPossibleEventsForPrevScreen({
          LandingLogin: '#levels.LandingLogin',
          EnterEmail: '#login.EnterEmail',
        }),
      },
    },
    AccountNotExist: {
      id: 'AccountNotExist',
      on: {
        NEXT: 'OnboardingQuestions',
        GO_TO_WEBVIEW_ONBOARDING_QUESTIONS: 'Welcome',
        LOGIN_FLOW_2: 'LandingLogin',
        ...getPossibleEventsForPrevScreen({
          LandingLogin: '#levels.LandingLogin',
          LoginOtp: '#levels.LoginOtp',
          EnterEmail: '#enterEmail',
        }),
      },
    },
    WelcomeBack: { id: 'WelcomeBack', on: welcomeBackObj },
  };
};

/**
 * The caller decides where PREV leads from the sign-up, since the screen before it differs:
 * FantasticWork when the questions are native, Welcome when the web page asks them.
 */
const getLoginMachineConfig = (previousTarget: string): StateMap => {
  // Gives the event BACK_TO_LOGINCOMP, named after the screen to return to. Its plain target
  // resolves because the states that use it sit beside LoginComp.
  const back = getPossibleEventsForPrevScreen({ LoginComp: 'LoginComp' });
  return {
    Login: {
      id: 'login',
      initial: 'LoginComp',
      states: {
        LoginComp: { on: { ...getJumpActions().loginStateActionsObj, PREV: previousTarget } },
        TOS: { on: back },
        PrivacyPolicy: { on: back },
        EnterEmail: {
          id: 'enterEmail',
          on: {
            ...back,
            ...getPossibleEventsForPrevScreen({ LandingLogin: '#LandingLogin' }),
            NEXT: '#LoginOtp',
            LOGIN_SUCCESS: '#EnterName',
            NO_ACCOUNT_FOUND: '#AccountNotExist',
            GO_TO_WELCOME_BACK: '#WelcomeBack',
          },
        },
      },
    },
  };
};

/**
 * Transitions in an array are tried in order and the first whose guard passes is taken, so the
 * entry without a guard has to stay last. The guard runs when the event arrives and thus sees the
 * answer just given: NEXT on WORK_TYPE leads to W2LessSuited for a mere W2 income, otherwise to
 * WFH.
 */
const w2LessSuitedOr = (target: string): Transition => [
  { target: 'W2LessSuited', guard: () => hasOnlyW2Income(true) },
  { target },
];

const withIntent: StateMap = { INTENT: { on: { NEXT: 'WORK_TYPE', PREV: '#Welcome' } } };

/**
 * The flag has to act in two places at once: it adds the INTENT state and makes it the predecessor
 * of WORK_TYPE. Without INTENT, WORK_TYPE is the first question and its PREV leaves for the
 * welcome screen.
 */
const getQuestionsMachineConfig = (asksForIntent: boolean): StateMap => {
  const states: StateMap = {
    hist: { type: 'history' },
    ...(asksForIntent ? withIntent : {}),
    WORK_TYPE: {
      on: { NEXT: w2LessSuitedOr('WFH'), PREV: asksForIntent ? 'INTENT' : '#Welcome' },
    },
    W2LessSuited: { on: { STILL_TRY: 'WFH', PREV: 'WORK_TYPE' } },
    WFH: { on: { NEXT: 'TRAVEL', PREV: w2LessSuitedOr('WORK_TYPE') } },
    TRAVEL: { on: { NEXT: 'MEALS', PREV: 'WFH' } },
    MEALS: { on: { NEXT: 'PROFESSION', PREV: 'TRAVEL' } },
    PROFESSION: { on: { NEXT: 'ANNUAL_INCOME_RANGE', PREV: 'MEALS' } },
    ANNUAL_INCOME_RANGE: { on: { NEXT: '#levels.FantasticWork', PREV: 'PROFESSION' } },
  };
  // The stored question may be one that this arrangement lacks. With INTENT stored and
  // asksForIntent false, childOr finds no such key and returns WORK_TYPE; an initial state that is
  // not a child would make the machine invalid.
  const current = getMachineStateFromQuestionId(getInitialOnboardingQuestionId());
  return {
    OnboardingQuestions: {
      id: 'onboardingQuestions',
      initial: childOr(states, current, 'WORK_TYPE'),
      states,
    },
    FantasticWork: {
      on: { NEXT: '#login.LoginComp', PREV: '#onboardingQuestions.ANNUAL_INCOME_RANGE' },
    },
  };
};

/**
 * The fullest order: welcome, INTENT and the other questions, FantasticWork, then the sign-up,
 * whose PREV returns to FantasticWork.
 */
export const preSignupExperimentFMachineConfig = (): StateMap => ({
  ...getLoginFlow2MachineConfig(),
  ...getQuestionsMachineConfig(true),
  ...getLoginMachineConfig('#levels.FantasticWork'),
});

/**
 * The same order without INTENT, so NEXT on a first visit to the welcome screen opens WORK_TYPE.
 */
export const preSignupExperimentKMachineConfig = (): StateMap => ({
  ...getLoginFlow2MachineConfig(),
  ...getQuestionsMachineConfig(false),
  ...getLoginMachineConfig('#levels.FantasticWork'),
});

/** The welcome screen is a web page that asks the questions itself. */
export const preSignupExperimentLMachineConfig = (): StateMap => ({
  ...getLoginFlow2MachineConfig('#login.LoginComp'),
  ...getQuestionsMachineConfig(true),
  ...getLoginMachineConfig('#Welcome'),
});

/**
 * Here the welcome screen itself takes the login events, so EnterEmail, TOS and PrivacyPolicy move
 * up to the top level to be its siblings. The id enterEmail stays the same, which keeps
 * #enterEmail valid at the new depth. LandingLogin lists its transitions itself because this map
 * has no LoginOtp for the shared table to aim at.
 */
export const _getLoginFlow2MachineConfig = (): StateMap => {
  const { jumpActionsObj, loginStateActionsObj, welcomeBackObj } = getJumpActions();
  const back = getPossibleEventsForPrevScreen({ Welcome: 'Welcome' });
  return {
    Welcome: { id: 'Welcome', on: loginStateActionsObj },
    LandingLogin: {
      id: 'LandingLogin',
      on: {
        PREV: 'Welcome',
        NO_ACCOUNT_FOUND: 'AccountNotExist',
        GO_TO_WELCOME_BACK: 'WelcomeBack',
        LOGIN_SUCCESS: '#EnterName',
        GO_TO_ONBOARDING: 'Welcome',
        LOGIN_VIA_EMAIL: '#enterEmail',
        ...jumpActionsObj,
      },
    },
    AccountNotExist: {
      id: 'AccountNotExist',
      on: {
        NEXT: 'Welcome',
        LOGIN_FLOW_2: 'LandingLogin',
        ...getPossibleEventsForPrevScreen({
          LandingLogin: '#levels.LandingLogin',
          EnterEmail: '#enterEmail',
        }),
      },
    },
    TOS: { on: back },
    PrivacyPolicy: { on: back },
    EnterEmail: {
      id: 'enterEmail',
      on: {
        LOGIN_SUCCESS: '#EnterName',
        GO_TO_WELCOME_BACK: '#WelcomeBack',
        ...back,
        ...getPossibleEventsForPrevScreen({ LandingLogin: '#LandingLogin' }),
      },
    },
    WelcomeBack: { id: 'WelcomeBack', on: welcomeBackObj },
  };
};

/** The welcome screen is the sign-up itself; no questions before it. */
export const preSignupExperimentMMachineConfig = (): StateMap => ({
  ..._getLoginFlow2MachineConfig(),
  OnboardingQuestions: { id: 'onboardingQuestions' },
  Login: { id: 'login' },
});

/**
 * Holds the functions and not their results, so only the chosen map is built, and it starts from
 * the question that is current at that moment.
 */
const builders = new Map<number, () => StateMap>([
  [PRE_SIGNUP_BUCKETS.ONB_REVAMP, preSignupExperimentFMachineConfig],
  [PRE_SIGNUP_BUCKETS.K, preSignupExperimentKMachineConfig],
  [PRE_SIGNUP_BUCKETS.L, preSignupExperimentLMachineConfig],
  [PRE_SIGNUP_BUCKETS.M, preSignupExperimentMMachineConfig],
]);

/**
 * A bucket id without an entry gets the arrangement of ONB_REVAMP.
 */
export const preSignupBucketToConfigMapper = (preSignupBucketId: number): StateMap =>
  (builders.get(preSignupBucketId) ?? preSignupExperimentFMachineConfig)();
