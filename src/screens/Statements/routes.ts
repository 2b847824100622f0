import type { RouteRegistration } from '@/common/navigation/types';

/** The way for those who bring bank statements instead of linking a bank. */
export const routes: RouteRegistration[] = [
  { name: 'ShareStatement', load: () => import('./ShareStatement') },
  { name: 'EmailSent', load: () => import('./EmailSent') },
  { name: 'AlmostDone', load: () => import('./AlmostDone') },
  { name: 'UploadStatementSteps', load: () => import('./UploadStatementSteps') },
  { name: 'UploadStatements', load: () => import('./UploadStatements') },
  { name: 'UploadStatementsErrored', load: () => import('./UploadStatementsErrored') },
];
