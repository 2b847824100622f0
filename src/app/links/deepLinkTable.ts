/*
 * Maps link paths to routes, nested as the navigators are, for the navigation library to match
 * against. A path inside a group normally stands behind the group's path, so LINK_ACCOUNT opens
 * only as FILE_TAX_RETURN/LINK_ACCOUNT; entries made by `exactly` open both ways. Parameters
 * arrive as text and pass through the parsers of their entry: "12" becomes the number 12, while
 * "12a" becomes undefined. Screens must be ready for such an absent value.
 */
import type { RouteName } from '@/kit/navigation/types';

/**
 * Keyed by the parameter's name in the path; a parameter without a parser stays text.
 */
type Parse = Record<string, (text: string) => unknown>;
/**
 * A bare string is an entry with a path and nothing else.
 */
type Entry =
  | string
  | {
      /**
       * Left out where a navigator adds nothing to the address: `tabBarScreens` has none, so
       * CLASSIFICATION_STATUS_BUCKETS opens the home screen without a prefix.
       */
      path?: string;
      /**
       * Makes the path count from the root instead of behind the paths of the groups around it.
       */
      exact?: true;
      parse?: Parse;
      /**
       * Further paths to the same screen. Each brings its own parsers, as those of the entry are
       * not applied to it.
       */
      alias?: { path: string; parse?: Parse }[];
      /**
       * The same shape again, so groups can nest to any depth.
       */
      screens?: LinkTable['screens'];
    };
/**
 * Takes any route name, whereas the table below restricts its top level to registered ones; a
 * misspelt inner screen is not caught by this type.
 */
export type LinkTable = { screens: { [route: string]: Entry } };

/** A link can carry anything; what is no whole number counts as absent. */
const wholeNumber = (text: string) => (/^-?\d+$/.test(text) ? Number(text) : undefined);

/** Another path of this table, in which "|" stands for "/". */
const pathWithin = (text: string) => `/${text.replaceAll('|', '/')}`;

/** A path that stands alone as well as behind the path of its group. */
const exactly = (path: string, parse?: Parse): Entry => {
  // Used for the entry and its alias alike, so a parameter is parsed the same on both paths. The
  // key `parse` is left out when there are no parsers.
  const own = { path, ...(parse && { parse }) };
  // The entry matches from the root and the alias, not being exact, behind the group:
  // SHARE_DOCUMENTS and FILE_TAX_RETURN/SHARE_DOCUMENTS open the same screen. Without the alias
  // the longer form would match nothing.
  return { ...own, exact: true, alias: [own] };
};

/** Which path opens which route. The navigation decodes the parameters before they are parsed. */
export const DEEPLINK_CONFIG: { screens: Partial<Record<RouteName, Entry>> } = {
  screens: {
    PossibleCards: {
      path: 'POSSIBLE/notificationTxnId/:notificationTxnId?',
      parse: { notificationTxnId: wholeNumber },
    },
    tabBarScreens: {
      screens: { Home: { screens: { HomeScreen: 'CLASSIFICATION_STATUS_BUCKETS' } } },
    },
    ImageReward: 'IMAGE_REWARD',
    FileTaxReturn: {
      path: 'FILE_TAX_RETURN',
      screens: {
        FileTaxDocumentIntro: exactly('SHARE_DOCUMENTS'),
        FileTaxReturnLinkAccount: 'LINK_ACCOUNT',
        FileTaxFinishReview: 'FINISH_REVIEW_POSSIBLE',
        FileTaxMissingInformation: 'MISSING_TAX_PROFILE_INFORMATION',
        FileTaxReviewTaxProfile: 'REVIEW_TAX_PROFILE',
        FileTaxChoosePersonalDeduction: 'DEDUCTION_SELECTION',
        FileTaxExtensionIntro: 'TAX_EXTENSION',
        FileTaxReturnSummary: exactly('REVIEW_ESIGN_INTRO'),
        FileTaxEsignSuccess: exactly('REVIEW_ESIGN_ESIGN_SUCCESS/:docId', { docId: wholeNumber }),
        FileTaxPayment: exactly('TAX_PAYMENT_INTRO'),
      },
    },
    ExportData: 'EXPORT_DATA',
    PreFinicity: 'PRE_FINICITY',
    PlanTaxWithCPA: 'PLAN_TAX_WITH_CPA',
    SelectAccount: 'SELECT_ACCOUNT',
    QtcFlow: 'QTC',
    QTCReengagementRedirect: 'QUARTERLY_TAX_REENGAGEMENT',
    DynamicDeeplinkWebViewRedirect: 'DYNAMIC_WEBVIEW/:webPath',
    RtoNotificationRedirect: 'RTO_EXPENSES_ANALYZED',
    EmailSent: 'CSV_EXPENSES_ANALYZED',
    RecommendationEngine: 'TAX_RECOMMENDATIONS',
    'velmor.ManageReminder.ManageReminderNotificationRedirect': 'REVIEW_EXPENSES',
    'FinancialTracker.Introduction': 'FINANCIAL_TRACKER_INTRO',
    'SharableStories.SharableStoryNotificationRedirect': 'SHARABLE_STORIES',
    'velmor.ManageReminder.SetupMyReminder': 'ManageReminder',
    IncomeRemindersList: 'INCOME_REMINDER',
    AppRateAndFeedback: 'RateUs/:flowType',
    MyCards: 'MY_CARDS',
    'SharableStories.IntroLanding': 'SHARABLE_STORIES_INTRO',
    PossibleIncomeCards: 'INCOME_POSSIBLE_CARDS',
    CPAQueries: {
      path: 'CPA_QUERIES',
      screens: {
        CPAResponse: exactly('CPA_RESPONSE/:question_id', { question_id: wholeNumber }),
      },
    },
    CPACenter: {
      path: 'CPA_CENTER_QUERIES',
      screens: {
        CpaCenterQueries: exactly('CPA_CENTER_QUERY_TYPE/:type'),
        CpaCenterResponse: exactly('TAX_CPA_RESPONSE/:question_id', { question_id: wholeNumber }),
        CpaMessageCenter: 'CPA_MESSAGE_CENTER',
        CpaCenterCalendly: exactly('CPA_CENTER_CALENDLY/:question_id/:message_id', {
          question_id: wholeNumber,
          message_id: wholeNumber,
        }),
        CpaCenterCallStatus: exactly('CPA_CALL_STATUS/:callStatusType/:cpaMessageId', {
          cpaMessageId: wholeNumber,
        }),
      },
    },
    TaxProfile: { path: 'TAX_PROFILE', screens: { TaxProfileDetails: 'TAX_PROFILE_DETAILS' } },
    L2FlowPreviousUsers: 'L2_FLOW_OLD_USERS',
    ReferAndEarnInvite: 'ReferAndEarnInvite',
    SwitchYearScreen: {
      path: 'SWITCH_YEAR_SCREEN/:switchToYear/:nextScreenDeepLink',
      parse: { switchToYear: wholeNumber, nextScreenDeepLink: pathWithin },
    },
    AccountDetails: 'ACCOUNT_DETAILS',
    ReferAndEarnPossibleComplete: 'REFER_EARN_POSSIBLE_COMPLETE',
    ExpenseClassificationFeedback: 'EXPENSE_CLASSIFICATION_FEEDBACK',
    DeductionSummary: {
      path: 'DEDUCTION_SUMMARY/:year/:month',
      parse: { year: wholeNumber, month: wholeNumber },
    },
    SetAsideResultOngoing: 'SET_ASIDE_RESULT',
  },
};
