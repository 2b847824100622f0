/*
 * Turns what happens in the app into analytics events and hands them to the sinks. Most functions
 * only shape their params and call `logGenericEvent`, which drops untracked staff, adds the
 * standard params, checks the name and passes the event to each service that is switched on.
 * Sign-ins and screen views go around it and call the services themselves, so they repeat the
 * staff check and carry no standard params. User, year and transactions are read from the store at
 * the moment of the event.
 */
import type { TUTORIAL_TYPE } from '@/constants/classification';
import { FIREBASE_EVENT_CATEGORIES, FIREBASE_OTHER_EVENTS } from '@/constants/events';
import { getScreenNameFromLongName } from '@/constants/helpers/texts';
import { APP_DEFAULT_YEAR } from '@/constants/years';
import type { TransactionId, TransactionRecord } from '@/contract/records/transactions';
import { firebaseAnalytics } from '@/platform/analyticsClients';
import { addBreadcrumb } from '@/platform/crashReporting';
import { device } from '@/platform/device';
import { modifyParamValue } from './params';
import { type AnalyticsPlatformsInfo, switchesOf } from './platforms';
import {
  amplitudeLogEvent,
  analyticsLog,
  appsflyerLogEvent,
  mixpanelClient,
  UXCamLogEvent,
  UXCamScreenTrack,
  webengageTrackEvent,
} from './sinks';
import { currentState, isUntrackedStaff } from './userFacts';

export type { AnalyticsPlatformsInfo } from './platforms';

type Params = Record<string, unknown>;
type WithPlatforms = { platformsInfo?: AnalyticsPlatformsInfo };

export type AnalyticsEventArgs = WithPlatforms & {
  /** What happened; also the name under which marketing and session recording keep the event. */
  short_desc: string;
  screen?: string;
  /** Clicks only: the control's label. */
  text?: string;
  /** Clicks only: the kind of control. */
  type?: string;
  extraParams?: Params;
};
type PlainEventArgs = Omit<AnalyticsEventArgs, 'text' | 'type'>;

const selectedYear = () => currentState().appYear ?? APP_DEFAULT_YEAR;

/**
 * `appVersion` is that of the installed app, while `codePushVersion` comes from the store and is 0
 * until it is known there.
 */
const standardParams = () => ({
  appVersion: device.appVersion,
  codePushVersion: currentState().appVersion ?? 0,
  selectedYear: selectedYear(),
});

const IMPROPER_NAME = 'ImproperEventName';
const IMPROPER_NAME_HINT =
  'Change this event name as soon as possible, See the value of `actualEventName` for more help. Contact frontend team';

/**
 * Accepts 1 to 39 letters, digits or underscores. Any other name, such as "two words", is sent as
 * the improper name with the real one in `actualEventName`, so the event is not lost.
 */
const withCheckedName = (name: string, params: Params) =>
  /^\w{1,39}$/.test(name)
    ? { finalEventName: name, finalParams: params }
    : {
        finalEventName: IMPROPER_NAME,
        finalParams: { ...params, actualEventName: name, moreInfo: IMPROPER_NAME_HINT },
      };

/**
 * Lets an empty or non-text short description fall back to the event name, which `??` alone would
 * not do for ''.
 */
const nonEmptyText = (value: unknown) =>
  typeof value === 'string' && value !== '' ? value : undefined;

/**
 * Services are called in a fixed order that the tests check. `params` may be null, and switches
 * left out take the defaults of `switchesOf`.
 */
export const logGenericEvent = (
  name: string,
  params?: Params | null,
  platformsInfo: AnalyticsPlatformsInfo = {},
  appendSuffixIfOnboarded = false,
) => {
  if (isUntrackedStaff()) return;
  const switches = switchesOf(platformsInfo);
  // The standard params come last, so a caller cannot override the versions or the year.
  const paramsWithAppVersion = { ...modifyParamValue(params), ...standardParams() };
  const isOnboarded = currentState().levelsReached?.isOnboardingComplete;
  // The suffix is added before the name is checked and counts towards its length: "tapped" becomes
  // "tapped_exs", but a name of 36 characters grows to 40 and is replaced.
  const eventName = appendSuffixIfOnboarded && isOnboarded ? `${name}_exs` : name;
  const { finalEventName, finalParams } = withCheckedName(eventName, paramsWithAppVersion);

  // The recording and webengage prefer the short description, so a click on "LandingScreenLogin"
  // appears there under that name and not as "click".
  if (switches.uxcam)
    UXCamLogEvent(nonEmptyText(params?.short_desc) ?? finalEventName, finalParams);
  if (switches.webengage)
    webengageTrackEvent(
      nonEmptyText((finalParams as Params).short_desc) ?? finalEventName,
      finalParams,
    );
  if (switches.amplitude) amplitudeLogEvent(finalEventName, finalParams);
  // Called whatever the switches say. It gets `platformsInfo` to choose among its own services,
  // and the unchecked name for the breadcrumb.
  analyticsLog({ eventName, finalEventName, finalParams, platformsInfo, paramsWithAppVersion });
};

/**
 * Does no staff check of its own, so whether staff leave this trail depends on where the caller
 * places it.
 */
const addFamilyBreadcrumb = (message: string | number, family: string) =>
  addBreadcrumb({ message, category: `firebase ${family}`, level: 'info' });

// Clicks, views and notes

const screenIfAny = (screen?: string) => (screen ? { screen } : {});

/**
 * `extraParams` is spread last and can replace the fields before it, even `short_desc`. A missing
 * label is sent as an empty text, a missing screen not at all.
 */
export const logClickEvent = (args: AnalyticsEventArgs) => {
  const { short_desc, text = '', type, screen, extraParams, platformsInfo } = args;
  logGenericEvent(
    FIREBASE_EVENT_CATEGORIES.CLICK,
    { short_desc, text, type, ...screenIfAny(screen), ...extraParams },
    platformsInfo,
  );
};

/**
 * Makes a logger for one category. Without a screen the param is left out.
 */
const noteEvent =
  (name: string) =>
  ({ short_desc, screen, extraParams, platformsInfo }: PlainEventArgs) =>
    logGenericEvent(name, { short_desc, ...screenIfAny(screen), ...extraParams }, platformsInfo);

export const logInfoEvent = noteEvent(FIREBASE_EVENT_CATEGORIES.INFO);
export const logDebugEvent = noteEvent(FIREBASE_EVENT_CATEGORIES.DEBUG);

/**
 * Unlike the notes, a view carries `screen` every time, as an empty text if none is given.
 */
const viewEvent =
  (name: string) =>
  ({ short_desc, screen = '', extraParams, platformsInfo }: PlainEventArgs) =>
    logGenericEvent(name, { short_desc, screen, ...extraParams }, platformsInfo);

export const trackPopUpOpen = viewEvent(FIREBASE_EVENT_CATEGORIES.POPUP_VIEW);
export const trackDrawerOpen = viewEvent(FIREBASE_EVENT_CATEGORIES.DRAWER_VIEW);

// Actions on transactions

type TransactionActionArgs = WithPlatforms & {
  action: string;
  ActionType?: string;
  _interface?: string;
  screen?: string;
};

type ChildExpense = Partial<
  Pick<TransactionRecord, 'current_amount' | 'classification_status' | 'irs_category'>
>;

/**
 * Describes the event by the first expense and counts all ids. Webengage is off here unless the
 * caller switches it on, whatever its default.
 */
export const logExpenseActionEvent = ({
  action,
  ActionType = '',
  _interface = '',
  screen,
  expenseIds,
  fromPossibleCards,
  childExpenses,
  newData,
  platformsInfo,
}: TransactionActionArgs & {
  expenseIds?: readonly TransactionId[];
  fromPossibleCards?: boolean;
  childExpenses?: readonly ChildExpense[];
  newData?: object;
}) => {
  // Searches the selected year only. An expense of another year is not found, and its details go
  // out as missing values.
  const expenses = currentState().transactionsData?.allYearsExpenses[selectedYear()];
  // With ids [4, 5] the details are those of 4, while `number_of_expenses` is 2.
  const expense = expenseIds?.length ? expenses?.find(({ id }) => id === expenseIds[0]) : undefined;
  // Copies three fields, so nothing else in a child expense ends up in the event.
  const children = childExpenses?.map(
    ({ current_amount, classification_status, irs_category }) => ({
      current_amount,
      classification_status,
      irs_category,
    }),
  );
  logGenericEvent(
    FIREBASE_OTHER_EVENTS.EXPENSE_ACTION,
    {
      action,
      action_type: ActionType,
      screen,
      interface: _interface,
      txn_category: expense?.txn_category,
      irs_category: expense?.irs_category,
      l2: expense?.l2,
      merchant_name: expense?.merchant_name,
      expense_amount: expense?.current_amount,
      txn_id: expense?.id,
      number_of_expenses: expenseIds?.length ?? 0,
      classification_status: expense?.classification_status,
      fromPossibleCards,
      newData: newData ? JSON.stringify(newData) : '',
      childExpenses: children ? JSON.stringify(children) : '',
    },
    { ...platformsInfo, webengage: platformsInfo?.webengage ?? false },
  );
};

/**
 * Works like the expense event, but leaves webengage at its default.
 */
export const logDepositActionEvent = ({
  action,
  ActionType = '',
  _interface = '',
  screen,
  depositIds,
  platformsInfo,
}: TransactionActionArgs & { depositIds?: readonly TransactionId[] }) => {
  // Without ids this is undefined, the lookup finds nothing, and the event is sent with a count of
  // 0.
  const [id] = depositIds ?? [];
  // Deposits are keyed by id within each year and are searched across all years, so the selected
  // year does not matter here.
  const deposit = Object.values(currentState().transactionsData?.allYearsDeposits ?? {})
    .map((deposits) => deposits[id])
    .find(Boolean);
  logGenericEvent(
    FIREBASE_OTHER_EVENTS.INCOME_ACTION,
    {
      action,
      action_type: ActionType,
      screen,
      interface: _interface,
      txn_category: deposit?.txn_category,
      irs_category: deposit?.irs_category,
      merchant_name: deposit?.merchant_name,
      income_amount: deposit?.current_amount,
      txn_id: deposit?.id,
      number_of_deposits: depositIds?.length ?? 0,
    },
    platformsInfo,
  );
};

// Outcomes

type OtpArgs = { module: 'login' | 'signup'; method: string; status: 'success' | 'failure' };

/**
 * The breadcrumb is added outside the staff check in `logGenericEvent`, so it stays even when the
 * event is dropped. The other outcome events below do the same.
 */
export const logOtpAttemptEvent = ({ module, method, status }: OtpArgs) => {
  logGenericEvent(FIREBASE_OTHER_EVENTS.OTP_ATTEMPT, { module, method, status });
  addFamilyBreadcrumb(module, 'logOtpAttemptEvent');
};

export const logOtpStatusEvent = ({
  module,
  method,
  status,
  status_code,
  platformsInfo,
}: OtpArgs & WithPlatforms & { status_code?: number }) => {
  logGenericEvent(
    FIREBASE_OTHER_EVENTS.OTP_STATUS,
    { module, method, status, status_code },
    platformsInfo,
  );
  addFamilyBreadcrumb(module, 'logOtpStatusEvent');
};

export const logPlaidFinalStatus = ({
  status,
  flow,
  extraParams,
  platformsInfo,
}: WithPlatforms & { status: string; flow?: string; extraParams?: Params }) => {
  logGenericEvent(
    FIREBASE_OTHER_EVENTS.PLAID_STATUS,
    { status, flow, ...extraParams },
    platformsInfo,
  );
  addFamilyBreadcrumb(status, 'logPlaidFinalStatus');
};

export const logPossibleCompleteEvent = ({
  total_deduction,
  platformsInfo,
}: WithPlatforms & { total_deduction: number }) => {
  logGenericEvent(FIREBASE_OTHER_EVENTS.POSSIBLE_COMPLETE, { total_deduction }, platformsInfo);
  addFamilyBreadcrumb(total_deduction, 'logPossibleCompleteEvent');
};

type TutorialArgs = WithPlatforms & {
  tutorial: (typeof TUTORIAL_TYPE)[keyof typeof TUTORIAL_TYPE];
};

export const logTutorialStartEvent = ({ tutorial, platformsInfo }: TutorialArgs) => {
  logGenericEvent(FIREBASE_OTHER_EVENTS.HELP_TUTORIAL_START, { tutorial }, platformsInfo);
  addFamilyBreadcrumb(tutorial, 'logTutorialStartEvent');
};

export const logTutorialEndEvent = ({ tutorial, platformsInfo }: TutorialArgs) => {
  logGenericEvent(FIREBASE_OTHER_EVENTS.HELP_TUTORIAL_END, { tutorial }, platformsInfo);
  addFamilyBreadcrumb(tutorial, 'logTutorialEndEvent');
};

/** An event that also goes to the attribution service. */
export const logHighPriorityEvent = ({
  firebaseEventName,
  appsflyerEventName,
  extraParams = {},
  firebaseExplicit = false,
  platformsInfo,
}: WithPlatforms & {
  firebaseEventName: string;
  appsflyerEventName: string;
  extraParams?: Params;
  /** Sends the event under its own name instead of as an "info" event. */
  firebaseExplicit?: boolean;
}) => {
  // As an "info" event the name becomes the short description and is not held to the 39
  // characters; under its own name it is.
  if (firebaseExplicit) logGenericEvent(firebaseEventName, extraParams, platformsInfo);
  else logInfoEvent({ short_desc: firebaseEventName, extraParams, platformsInfo });
  // Runs even if the event above was dropped for staff, so the sink has to do its own filtering.
  // The params go out as given, without the standard ones.
  appsflyerLogEvent({ eventName: appsflyerEventName, eventValues: extraParams });
};

// Signing in and screens: these have events of their own at most services

type SignInArgs = WithPlatforms & { method: string; email?: string | null };

/**
 * Makes the logger for one way of signing in. Each service gets just the method, under the plain
 * name.
 */
const signInEvent =
  (name: 'Login' | 'SignUp') =>
  ({ method, email, platformsInfo }: SignInArgs) => {
    // Passes the address used for signing in, since the store may not hold the profile yet.
    // Returning here also skips the breadcrumb, unlike in the outcome events.
    if (isUntrackedStaff(email)) return;
    const switches = switchesOf(platformsInfo);
    // Builds the client's method name, `logLogin` or `logSignUp`, so the names allowed above must
    // match methods of that client.
    if (switches.firebase) firebaseAnalytics[`log${name}`]({ method });
    if (switches.webengage) webengageTrackEvent(name, { method }, email);
    if (switches.uxcam) UXCamLogEvent(name, { method });
    if (switches.mixpanel) mixpanelClient.track(name, { method });
    if (switches.amplitude) amplitudeLogEvent(name, { method });
    addFamilyBreadcrumb(method, `log${name}Event`);
  };

export const logLoginEvent = signInEvent('Login');
export const logSignUpEvent = signInEvent('SignUp');

/**
 * Takes the full name of the screen, which some services keep as the event name and others get as
 * a param.
 */
export const trackScreenOpen = (
  screen_class: string,
  platformsInfo: AnalyticsPlatformsInfo = {},
) => {
  if (isUntrackedStaff()) return;
  const switches = switchesOf(platformsInfo);
  // "velmor.TaxReport.Request" gives the short name "Request"; the full name is sent beside it.
  const names = { screen_name: getScreenNameFromLongName(screen_class), screen_class };
  if (switches.firebase) firebaseAnalytics.logScreenView(names);
  if (switches.webengage) webengageTrackEvent(`${screen_class}SW`);
  if (switches.uxcam) UXCamScreenTrack(screen_class);
  if (switches.mixpanel) mixpanelClient.track(screen_class);
  // Amplitude gets one event name for all screens and tells them apart by the params.
  if (switches.amplitude) amplitudeLogEvent('screen_view', names);
  addFamilyBreadcrumb(screen_class, 'trackScreenOpen');
};
