/*
 * Lists the routes for sharing and uploading statements and for what follows an upload.
 * ShareStatement, UploadStatementsErrored and EmailSent have no screenView, and UploadStatements
 * carries UploadPDFScreen, so the label can't be derived from the name.
 */
import type { RouteRegistration } from '@/common/navigation/types';

export const statementsRoutes: RouteRegistration[] = [
  { name: 'ShareStatement' },
  { name: 'UploadStatementSteps', screenView: 'UploadPDFIntro' },
  { name: 'UploadStatements', screenView: 'UploadPDFScreen' },
  { name: 'UploadStatementsErrored' },
  { name: 'EmailSent' },
  { name: 'AlmostDone', screenView: 'PF2LandingPageScreenView' },
  { name: 'ClassificationComplete', screenView: 'ClassificationComplete' },
  { name: 'RtoNotificationRedirect', screenView: 'RtoNotificationRedirect' },
  { name: 'AnalyzingExpenses', screenView: 'AnalyzingExpenses' },
];
