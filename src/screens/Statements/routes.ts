import { route } from '@/common/navigation/route';

/** Who opened the screen, for the way back during onboarding. */
type Opener = { prevScreen?: string };

type EmailSentParams = {
  isPlaidFlow2?: boolean;
  onBackPress?: () => void;
  sendEmailOnMount?: boolean;
  emailAPIParams?: { missing_expenses?: boolean; year?: number };
};

/** The way for those who bring bank statements instead of linking a bank. */
export const routes = {
  ShareStatement: route<Opener | undefined>(),
  EmailSent: route<EmailSentParams | undefined>(),
  AlmostDone: route({ screenView: 'PF2LandingPageScreenView' }),
  UploadStatementSteps: route<Opener | undefined>({ screenView: 'UploadPDFIntro' }),
  UploadStatements: route<(Opener & { heading?: string; subHeading?: string }) | undefined>({
    screenView: 'UploadPDFScreen',
  }),
  UploadStatementsErrored: route(),
};

export const load = () => import('./screens');
