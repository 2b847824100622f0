import { route } from '@/kit/navigation/route';
import type { Opener } from '@/services/actions/levelsNavigation';

/** Who opened the screen, for the way back during onboarding. */
type OpenedBy = { prevScreen?: Opener };

type EmailSentParams = {
  isPlaidFlow2?: boolean;
  onBackPress?: () => void;
  sendEmailOnMount?: boolean;
  emailAPIParams?: { missing_expenses?: boolean; year?: number };
};

/** The way for those who bring bank statements instead of linking a bank. */
export const routes = {
  ShareStatement: route<OpenedBy | undefined>(),
  EmailSent: route<EmailSentParams | undefined>(),
  AlmostDone: route({ screenView: 'PF2LandingPageScreenView' }),
  UploadStatementSteps: route<OpenedBy | undefined>({ screenView: 'UploadPDFIntro' }),
  UploadStatements: route<(OpenedBy & { heading?: string; subHeading?: string }) | undefined>({
    screenView: 'UploadPDFScreen',
  }),
  UploadStatementsErrored: route(),
};

export const load = () => import('./screens');
