/*
 * Binds the route names of the statement flow to the components that draw them; the object is
 * typed against the routes, so keys and routes have to change together.
 */
import type { ScreensOf } from '@/kit/navigation/types';
import { AlmostDone } from './AlmostDone';
import { EmailSent } from './EmailSent';
import type { routes } from './routes';
import { ShareStatement } from './ShareStatement';
import { UploadStatementSteps } from './UploadStatementSteps';
import { UploadStatements } from './UploadStatements';
import { UploadStatementsErrored } from './UploadStatementsErrored';

export const screens: ScreensOf<typeof routes> = {
  ShareStatement,
  EmailSent,
  AlmostDone,
  UploadStatementSteps,
  UploadStatements,
  UploadStatementsErrored,
};
