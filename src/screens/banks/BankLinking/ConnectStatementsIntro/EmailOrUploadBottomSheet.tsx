import { shouldShowUploadStatementsFlow } from '@/platform/installedBuild';
import { EmailStatementBottomSheet, type StatementsSheetProps } from './EmailStatementBottomSheet';
import { UploadStatementsBottomSheet } from './UploadStatementsBottomSheet';

/** Argues once more for linking, before the user takes the longer way. */
export const EmailOrUploadBottomSheet = (props: StatementsSheetProps) =>
  shouldShowUploadStatementsFlow() ? (
    <UploadStatementsBottomSheet {...props} />
  ) : (
    <EmailStatementBottomSheet {...props} />
  );
