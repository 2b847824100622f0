import { actionCenter } from './slices/data/actionCenter';
import { categoryTaxonomy } from './slices/data/categoryTaxonomy';
import { cpaCenter } from './slices/data/cpaCenter';
import { cpaQueriesData } from './slices/data/cpaQueriesData';
import { cpaReport } from './slices/data/cpaReport';
import { deeplinkInfo } from './slices/data/deeplinkInfo';
import { manageReminder } from './slices/data/manageReminder';
import { missingExpenses } from './slices/data/missingExpenses';
import { possibleTxnsData } from './slices/data/possibleTxnsData';
import { professions } from './slices/data/professions';
import { qtcFlow } from './slices/data/qtcFlow';
import { sharableStories } from './slices/data/sharableStories';
import { taxReport } from './slices/data/taxReport';
import { total } from './slices/data/total';
import { transactionsData } from './slices/data/transactionsData';
import { txnsTotalSummary } from './slices/data/txnsTotalSummary';
import { uploadStatements } from './slices/data/uploadStatements';
import { webviewJSON } from './slices/data/webviewJSON';
import { app } from './slices/shell/app';
import { bucketInfo } from './slices/shell/bucketInfo';
import { persistedUserData } from './slices/shell/persistedUserData';
import { taxProfile } from './slices/shell/taxProfile';
import { webBucketInfo } from './slices/shell/webBucketInfo';
import { appUpdatePopupStatus } from './slices/user/appUpdatePopupStatus';
import { appVersion } from './slices/user/appVersion';
import { appYear } from './slices/user/appYear';
import { bankList } from './slices/user/bankList';
import { calendlyResponseTime } from './slices/user/calendlyResponseTime';
import { dynamicWebFlow } from './slices/user/dynamicWebFlow';
import { expenseActionTaken } from './slices/user/expenseActionTaken';
import { fileTaxNudge } from './slices/user/fileTaxNudge';
import { fileTaxReturn } from './slices/user/fileTaxReturn';
import { freshChatIconAndBottomSheet } from './slices/user/freshChatIconAndBottomSheet';
import { historicalTransactions } from './slices/user/historicalTransactions';
import { initialOnboardingQuestions } from './slices/user/initialOnboardingQuestions';
import { internetStatus } from './slices/user/internetStatus';
import { lastRestartedMachineTime } from './slices/user/lastRestartedMachineTime';
import { levelsReached } from './slices/user/levelsReached';
import { linkAccountLater } from './slices/user/linkAccountLater';
import { onboardingQuestions } from './slices/user/onboardingQuestions';
import { pendingAccountInfo } from './slices/user/pendingAccountInfo';
import { plaidAccountInfo } from './slices/user/plaidAccountInfo';
import { plaidLinkData } from './slices/user/plaidLinkData';
import { popUpDetails } from './slices/user/popUpDetails';
import { preSignUpQuestions } from './slices/user/preSignUpQuestions';
import { profile } from './slices/user/profile';
import { resumeActionPopUp } from './slices/user/resumeActionPopUp';
import { taxEngineStaticData } from './slices/user/taxEngineStaticData';
import { taxInfoRTOnboardingQuestions } from './slices/user/taxInfoRTOnboardingQuestions';
import { transactionUpdateTime } from './slices/user/transactionUpdateTime';
import { userAuthDetails } from './slices/user/userAuthDetails';
import { userVisitedScreens } from './slices/user/userVisitedScreens';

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
