/**
 * Gathers the texts by which events, kinds of clicks, screens and widgets are known outside the
 * code that uses them. The keys are for the code and the values are what gets compared or sent,
 * and the two may differ widely: INCOME_ACTION stands for 'deposits_action'. Some texts, such as
 * 'plaid_load', occur in the tables of two services; they are independent copies, so changing one
 * leaves the other as it was. `DEFAULT_ANALYTICS_PLATFORMS` switches on Firebase, WebEngage and
 * Amplitude and leaves Mixpanel and UXCam off, so an event meant for those two has to ask for
 * them.
 */
export const FIREBASE_EVENT_CATEGORIES = {
  DRAWER_VIEW: 'drawer_view',
  POPUP_VIEW: 'popup_view',
  CLICK: 'click',
  DEBUG: 'debug',
  INFO: 'info',
} as const;

/**
 * Written in another style than the categories above, and case counts when the texts are matched.
 */
export const FIREBASE_EVENT_TYPE = {
  REACHED_SCREEN: 'ReachedScreen',
  BUTTON_PRESS: 'ButtonPress',
} as const;

// The services know the events by exactly these texts, odd spellings included.
export const FIREBASE_OTHER_EVENTS = {
  HELP_TUTORIAL_START: 'help_tutorial_start',
  HELP_TUTORIAL_END: 'help_tutorial_end',
  PLAID_STATUS: 'plaid_status',
  EXPENSE_ACTION: 'expense_action',
  INCOME_ACTION: 'deposits_action',
  PLAID_LOAD: 'plaid_load',
  PLAID_INSTITUTION_SELECT: 'plaid_institution_select',
  PLAID_SEARCH: 'plaid_search',
  PLAID_SUBMIT_CREDENTIALS: 'plaid_submit_credentials',
  PLAID_CLOSE: 'plaid_close',
  POSSIBLE_COMPLETE: 'possible_complete',
  OTP_ATTEMPT: 'otp_attempt',
  OTP_STATUS: 'otp_status',
  PLAID_LINK_SUCCESS: 'plaid_link_success',
  PLAID_FIRST_LINK_SUCCESS: 'plaid_first_link_success',
  ALLOWED_NOTIFICATION: 'allowed_notification',
  USER_QUALITY_V2: 'user_quality_v2',
  INCOME_50K_PLUS: 'income_more_than_50k',
} as const;

export const CLICK_EVENT_TYPE = {
  PRIMARY: 'PRIMARY',
  SECONDARY: 'SECONDARY',
  TERTIARY: 'TERTIARY',
  BACK: 'BACK',
  TEXT: 'TEXT',
  CHECKBOX: 'CHECKBOX',
  RADIO: 'RADIO',
  LIST_ITEM: 'LIST_ITEM',
  IMAGE: 'IMAGE',
  TAB: 'TAB',
  OPTION: 'OPTION',
  INPUT: 'INPUT',
  DATE_PICKER: 'DATE_PICKER',
  SWIPE: 'SWIPE',
  ICON: 'ICON',
  SWITCH: 'SWITCH',
  CARD: 'CARD',
} as const;
/**
 * Follows the object above: a kind of click added there is accepted here without further change.
 */
export type ClickEventType = (typeof CLICK_EVENT_TYPE)[keyof typeof CLICK_EVENT_TYPE];

/**
 * The values follow no single pattern. Some repeat the key, some are answers in camel case, such
 * as 'WFHYes' for AF_WFH_YES, and some are lower case, so a value must be read from here and not
 * formed from its key. The same fact can also have another name per service: income above 50K is
 * 'IncomeMorethan50K' here and 'income_more_than_50k' in the Firebase table. Judging by their
 * texts the income events overlap, as 60K fits both '50kTo75K' and 'Morethan50K', so they are not
 * steps of one scale to be added up.
 */
export const APPSFLYER_EVENT_NAMES = {
  AF_SDK_INIT: 'AF_SDK_INIT',
  AF_NEW_USER_SIGNIN: 'AF_NEW_USER_SIGNIN',
  AF_NEW_USER_LINKED_ACCOUNT: 'AF_NEW_USER_LINKED_ACCOUNT',
  AF_NEW_USER_SUBMIT_CREDS: 'AF_NEW_USER_SUBMIT_CREDS',
  AF_FREELANCER_NO_HS_HIGH_INCOME: 'AF_FREELANCER_NO_HS_HIGH_INCOME',
  AF_FREELANCER_YES: 'YesInFreelancerQuestion',
  AF_FREELANCER_NO: 'NoInFreelancerQuestion',
  AF_FIRST_OPEN: 'AF_FIRST_OPEN',
  AF_EXISTING_USER_SIGNIN: 'AF_EXISTING_USER_SIGNIN',
  AF_WFH_YES: 'WFHYes',
  AF_WFH_NO: 'WFHNo',
  AF_TRAVEL_YES: 'TravelYes',
  AF_TRAVEL_NO: 'TravelNo',
  AF_BUSINESS_MEALS_YES: 'BusinessMealslYes',
  AF_BUSINESS_MEALS_NO: 'BusinessMealslNo',
  AF_INCOME_LESS_THAN_25K: 'IncomeLessThan25K',
  AF_INCOME_25k_TO_50K: 'Income25kTo50K',
  AF_INCOME_50K_TO_75K: 'Income50kTo75K',
  AF_INCOME_MORE_THAN_75K: 'IncomeMorethan75K',
  AF_INCOME_50K_PLUS: 'IncomeMorethan50K',
  AF_USER_QUALITY_V2: 'user_quality_v2',
  FIRST_INTERACTION: 'first_interaction',
  PLAID_LOAD: 'plaid_load',
  PLAID_SEARCH: 'plaid_search',
  PLAID_SUBMIT_CREDENTIALS: 'plaid_submit_credentials',
  PLAID_ERROR: 'plaid_error',
  LESS_EXPENSES: 'less_expenses',
  DEEP_LINK_ONELINK: 'deep_link_onelink',
  DEEP_LINK_ONELINK_USED: 'deep_link_onelink_used',
} as const;

/**
 * Values here are in camel case with a leading capital, unlike the snake case of the Firebase
 * events, so the tables cannot stand in for each other.
 */
export const WEBENGAGE_EVENT_NAMES = {
  STATUS_COMPLETE_ONPRESS_NEXT: 'StatusCompleteOnPressNext',
  NEW_USER_SIGNUP: 'NewUserSignup',
  TAX_INFO_QUESTION_OPTION: 'TaxInfoQuestionOption',
  SECURELY_LINK_EXPENSES_ON_NEXT: 'SecurelyLinkExpensesOnNext',
  LEARN_ABOUT_SAFETY_AND_SECURITY: 'LearnAboutSafetyAndSecurity',
  POSSIBLE_COMPLETE_MESSAGE: 'PossibleCompleteMessage',
  ENTER_NAME_LETS_GO_BUTTON_PRESS: 'EnterNameLetsGoButtonPress',
} as const;

/** Where an event goes unless it says otherwise. */
export const DEFAULT_ANALYTICS_PLATFORMS = {
  firebase: true,
  webengage: true,
  mixpanel: false,
  uxcam: false,
  amplitude: true,
} as const;

/**
 * Key and value can differ in more than case: `laterBucket` is 'LaterScreen' and `cpaBucket` is
 * 'CPAScreen', while 'learn' stays in lower case. Two keys also begin with a capital, so take care
 * when typing them.
 */
export const SCREENS = {
  possibleCards: 'PossibleCards',
  nonDeductions: 'NonDeductions',
  laterBucket: 'LaterScreen',
  cpaBucket: 'CPAScreen',
  deductionsToReview: 'DeductionsToReview',
  deductionsReviewed: 'DeductionsReviewed',
  expenseTab: 'ExpenseTab',
  expenseDetail: 'ExpenseDetail',
  phoneInternetExpenseList: 'PhoneInternetExpenseList',
  DeductionExpenseList: 'DeductionExpenseList',
  quarterlyTaxQuestions: 'QuarterlyTaxQuestions',
  taxInfoQuestions: 'TaxInfoQuestions',
  homeScreen: 'HomeScreen',
  merchantWiseTxnList: 'MerchantWiseTxnList',
  learn: 'learn',
  allDeposits: 'AllDeposits',
  allTransactions: 'AllTransactions',
  ItemizedVsStandard: 'ItemizedVsStandard',
  congrats: 'Congrats',
} as const;

/**
 * Kept apart from `SCREENS`: no text occurs in both, so a value from there is not recognised as
 * one of these. Key and value are equal here, and both have to change together to keep it that
 * way.
 */
export const VISITED_SCREEN_NAMES_IN_BACKEND = {
  REVIEW_COMPLETE: 'REVIEW_COMPLETE',
  SET_UP_REMINDER: 'SET_UP_REMINDER',
  RATE_US: 'RATE_US',
  TAX_RECOMMENDATION: 'TAX_RECOMMENDATION',
  INCOME_REVIEW_COMPLETE: 'INCOME_REVIEW_COMPLETE',
  DEDUCTION_SUMMARY: 'DEDUCTION_SUMMARY',
  IRS_CAT_BUG_INTERVENTION: 'IRS_CAT_BUG_INTERVENTION',
  FINANCIAL_TRACKER: 'FINANCIAL_TRACKER',
  TAX_PLANNING_CALL_LATER: 'TAX_PLANNING_CALL_LATER',
  COMPLETED_SET_ASIDE_WEB: 'COMPLETED_SET_ASIDE_WEB',
  SET_ASIDE_RESULT_ONGOING: 'SET_ASIDE_RESULT_ONGOING',
  TAX_PROFILE_COMPLETE: 'TAX_PROFILE_COMPLETE',
  CPA_REPORT_TIMER: 'CPA_REPORT_TIMER',
} as const;
export type VisitedScreenName =
  (typeof VISITED_SCREEN_NAMES_IN_BACKEND)[keyof typeof VISITED_SCREEN_NAMES_IN_BACKEND];

export const ACTION_WIDGETS = {
  TaxFilingNotStarted: 'TaxFilingNotStarted',
  FindDeductions: 'FindDeductions',
  CompleteAndReviewTaxProfile: 'CompleteAndReviewTaxProfile',
  DocUploadInProgress: 'DocUploadInProgress',
  CPAReviewDocs: 'CPAReviewDocs',
  CPAPreparingTaxReturns: 'CPAPreparingTaxReturns',
  ReviewEsignTaxReturns: 'ReviewEsignTaxReturns',
  ProvideBankDetailsNew: 'ProvideBankDetailsNew',
  CPATeamFilingReturn: 'CPATeamFilingReturn',
  IRSApprovedTaxReturns: 'IRSApprovedTaxReturns',
} as const;
/**
 * Built from the values, which equal the keys, so a widget name of this type can also be used to
 * index the object.
 */
export type ActionWidget = (typeof ACTION_WIDGETS)[keyof typeof ACTION_WIDGETS];
