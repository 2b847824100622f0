/*
 * Maps the upload status to a picture, texts and button props for the status screen. While
 * statements are awaited the buttons open the email app or repeat the request; afterwards a single
 * button calls onDone.
 */
import { assetIndex } from '@/assets/images';
import { STATEMENTS_MAILBOX } from '@/constants/support';
import type { MissingExpensesInfo } from '@/contract/records/missingExpenses';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { openEmailApp } from '@/services/openEmailApp';
import { MISSING_EXPENSES_UPLOAD_STATUS } from '@/store/slices/missingExpenses';

type Options = { showFinishReview: boolean; onDone: () => void; requestAgain: () => unknown };

/** What people read, and can do, while their statements are awaited and afterwards. */
export const statusTextsOf = (
  status: MissingExpensesInfo['upload_status'],
  { showFinishReview, onDone, requestAgain }: Options,
) => {
  // AWAITING is the one status singled out; every other value gets the result for processed
  // statements below.
  if (status === MISSING_EXPENSES_UPLOAD_STATUS.AWAITING)
    return {
      picture: assetIndex.WaitingEmail,
      title: 'We’re still waiting for your bank statements',
      text: `Email your statements in CSV format to ${STATEMENTS_MAILBOX}. We’ll take 2 business days for processing.`,
      buttonCase: BUTTON_GROUP.PRIMARY_TERTIARY,
      primaryButtonTitle: 'Open email app',
      primaryButtonOnPress: openEmailApp,
      tertiaryButtonTitle: 'Request again',
      tertiaryButtonOnPress: requestAgain,
    };
  // showFinishReview changes the wording, not the action: true gives "Review now" with a hint,
  // false gives "Next" without one, and both call onDone.
  return {
    picture: assetIndex.BankAccountStatement,
    title: showFinishReview
      ? 'Your bank statements have \n been processed.'
      : ' Missing expenses were added and classified',
    text: showFinishReview ? 'Please review the newly added expenses \n for deductions' : undefined,
    buttonCase: BUTTON_GROUP.ONLY_PRIMARY,
    primaryButtonTitle: showFinishReview ? 'Review now' : 'Next',
    primaryButtonOnPress: onDone,
  };
};
