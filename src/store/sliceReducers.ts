import { actionCenter } from './slices/actionCenter';
import { app } from './slices/app';
import { appUpdatePopupStatus } from './slices/appUpdatePopupStatus';
import { appVersion } from './slices/appVersion';
import { appYear } from './slices/appYear';
import { bankList } from './slices/bankList';
import { bucketInfo } from './slices/bucketInfo';
import { calendlyResponseTime } from './slices/calendlyResponseTime';
import { categoryTaxonomy } from './slices/categoryTaxonomy';
import { cpaCenter } from './slices/cpaCenter';
import { cpaQueriesData } from './slices/cpaQueriesData';
import { cpaReport } from './slices/cpaReport';
import { deeplinkInfo } from './slices/deeplinkInfo';
import { dynamicWebFlow } from './slices/dynamicWebFlow';
import { expenseActionTaken } from './slices/expenseActionTaken';
import { fileTaxNudge } from './slices/fileTaxNudge';
import { fileTaxReturn } from './slices/fileTaxReturn';
import { freshChatIconAndBottomSheet } from './slices/freshChatIconAndBottomSheet';
import { historicalTransactions } from './slices/historicalTransactions';
import { initialOnboardingQuestions } from './slices/initialOnboardingQuestions';
import { internetStatus } from './slices/internetStatus';
import { lastRestartedMachineTime } from './slices/lastRestartedMachineTime';
import { levelsReached } from './slices/levelsReached';
import { linkAccountLater } from './slices/linkAccountLater';
import { manageReminder } from './slices/manageReminder';
import { missingExpenses } from './slices/missingExpenses';
import { onboardingQuestions } from './slices/onboardingQuestions';
import { pendingAccountInfo } from './slices/pendingAccountInfo';
import { persistedUserData } from './slices/persistedUserData';
import { plaidAccountInfo } from './slices/plaidAccountInfo';
import { plaidLinkData } from './slices/plaidLinkData';
import { popUpDetails } from './slices/popUpDetails';
import { possibleTxnsData } from './slices/possibleTxnsData';
import { preSignUpQuestions } from './slices/preSignUpQuestions';
import { professions } from './slices/professions';
import { profile } from './slices/profile';
import { qtcFlow } from './slices/qtcFlow';
import { resumeActionPopUp } from './slices/resumeActionPopUp';
import { sharableStories } from './slices/sharableStories';
import { taxEngineStaticData } from './slices/taxEngineStaticData';
import { taxInfoRTOnboardingQuestions } from './slices/taxInfoRTOnboardingQuestions';
import { taxProfile } from './slices/taxProfile';
import { taxReport } from './slices/taxReport';
import { total } from './slices/total';
import { transactionsData } from './slices/transactionsData';
import { transactionUpdateTime } from './slices/transactionUpdateTime';
import { txnsTotalSummary } from './slices/txnsTotalSummary';
import { uploadStatements } from './slices/uploadStatements';
import { userAuthDetails } from './slices/userAuthDetails';
import { userVisitedScreens } from './slices/userVisitedScreens';
import { webBucketInfo } from './slices/webBucketInfo';
import { webviewJSON } from './slices/webviewJSON';

/** Every slice under its name in the store, in the order in which they are registered. */
export const sliceReducers = {
  app,
  onboardingQuestions,
  preSignUpQuestions,
  transactionsData,
  taxInfoRTOnboardingQuestions,
  historicalTransactions,
  total,
  txnsTotalSummary,
  profile,
  transactionUpdateTime,
  pendingAccountInfo,
  levelsReached,
  plaidAccountInfo,
  popUpDetails,
  categoryTaxonomy,
  calendlyResponseTime,
  appYear,
  lastRestartedMachineTime,
  expenseActionTaken,
  fileTaxNudge,
  initialOnboardingQuestions,
  appVersion,
  userAuthDetails,
  plaidLinkData,
  appUpdatePopupStatus,
  bucketInfo,
  webBucketInfo,
  resumeActionPopUp,
  taxReport,
  manageReminder,
  persistedUserData,
  fileTaxReturn,
  possibleTxnsData,
  internetStatus,
  taxEngineStaticData,
  userVisitedScreens,
  professions,
  linkAccountLater,
  deeplinkInfo,
  freshChatIconAndBottomSheet,
  sharableStories,
  cpaQueriesData,
  qtcFlow,
  actionCenter,
  taxProfile,
  missingExpenses,
  bankList,
  cpaCenter,
  uploadStatements,
  dynamicWebFlow,
  cpaReport,
  webviewJSON,
};
