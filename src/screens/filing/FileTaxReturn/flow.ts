import type { RouteProp } from '@react-navigation/native';
import type { AppFlow } from '@/constants/routeNames';
import type { AppNavigation } from '@/kit/navigation/types';

/** What the tax profile is told by the flow that opens it. */
type ProfileFlowParams = {
  appFlow: AppFlow;
  onDone: () => void;
  infoText: string;
  middleTitle: string;
  title?: string;
  subTitle?: string;
};

/** The steps of the filing, with their parameters. */
export type FileTaxScreens = {
  FiledTaxesPrevYear: undefined;
  FileTaxReturnIntro: undefined;
  FileTaxProgressStatus: undefined;
  FileTaxReturnLinkAccount: undefined;
  MissingExpenses: { onIgnore: () => void };
  MissingExpensesStatusIntervention: {
    status: string;
    /** Undecided expenses come next. */
    showFinishReview: boolean;
    onDone: () => void;
  };
  FileTaxFinishReview: undefined;
  FileTaxRejectPendingExpenses: undefined;
  FileTaxConfirmCategoryTaxonomy: undefined;
  FileTaxMissingL2Intro: undefined;
  FileTaxMissingInformation: ProfileFlowParams | undefined;
  FileTaxReviewTaxProfile: ProfileFlowParams | undefined;
  FileTaxChoosePersonalDeduction: undefined;
  FileTaxBusinessDeduction: undefined;
  FileTaxTotalDeduction: undefined;
  StandardDeductions: undefined;
  ScheduleADeduction: undefined;
  FileTaxDocumentIntro: undefined;
  FileTaxMailDocuments: { formFileTaxStatusScreen?: boolean } | undefined;
  FileTaxReturnSummary: undefined;
  ReviewAndEsignViewDoc: undefined;
  FileTaxAskCpaQuery: { onSuccess: () => void };
  FileTaxEsignReturn: undefined;
  FileTaxEsignSuccess: { docId?: number } | undefined;
  FileTaxPayment: undefined;
  FileTaxAccountDetails: { onDone: () => unknown; isForRefund?: boolean } | undefined;
  FileTaxExtensionIntro: undefined;
  FileTaxBusinessType: undefined;
  FileTaxExtensionDetails: undefined;
  FileTaxExtensionSuccess: undefined;
};
export type FileTaxScreen = keyof FileTaxScreens;
export type FilingNavigation = AppNavigation<FileTaxScreens>;

/** What a step hands on when it is done. */
export type StepParams = {
  pendingStatus?: number | null;
  pendingSubStatus?: number | null;
  linkNewAccount?: boolean;
  /** Some amount of the return, federal or of a state, is to be paid or comes back. */
  hasPayments?: boolean;
};

export type StepProps<Name extends FileTaxScreen> = {
  navigation: FilingNavigation;
  route: RouteProp<FileTaxScreens, Name>;
};
