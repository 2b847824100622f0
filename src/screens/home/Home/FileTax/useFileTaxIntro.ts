/*
 * Decides what the home prompts for while it is in front. Each run checks whether the user may be
 * invited to file; if so a timer opens the prompt, and if not the pending account information may
 * be passed on for the bank linking sheet. A change in any input cancels the running check and
 * starts over, the delay included.
 */
import { useEffect } from 'react';
import { FinishAccountLinkBottomSheetStatus } from '@/constants/categories';
import { getDaysToFile } from '@/constants/helpers/taxDeadlines';
import { REDUX_STATUS } from '@/constants/loadStatus';
import { APP_PREV_YEAR } from '@/constants/years';
import { setFinishAccountLinkBottomSheetStatus } from '@/services/actions/pendingAccounts';
import { captureSentryException } from '@/services/analytics/sinks';
import { getTaxFilingInitiated } from '@/services/api/taxEngine';
import { isFilingExtended } from '@/store/selectors/filing';
import { PERSIST_REDUX_PATHS } from '@/store/slices/persistedUserData';
import { getFiledTaxesAnswerForPrevYear } from '@/store/slices/taxProfile';
import { dispatch, getState } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { usePrompt } from '../hooks/usePrompt';

const { IDLE } = FinishAccountLinkBottomSheetStatus;
/**
 * Counts 0, 1 and 2 still allow an invitation; 3 ends them for good.
 */
const MOST_SHOWINGS = 3;
const DELAY_MS = 10_000;

type Circumstances = {
  appYear: number;
  shownCount: number;
  isShownInThisRun: boolean;
  isExtended: boolean;
};

/** Whether last year's tax return is still to be started, and the user may be reminded of it. */
const canInvite = async (now: Circumstances): Promise<boolean> => {
  // No number of days means that the time to file is over, with the extension taken into account.
  const isTooLate = getDaysToFile(new Date(), now.isExtended) === undefined;
  if (isTooLate || now.appYear !== APP_PREV_YEAR) return false;
  if (getFiledTaxesAnswerForPrevYear(getState())) return false;
  if (now.shownCount >= MOST_SHOWINGS || now.isShownInThisRun) return false;
  try {
    // The request comes last, so it is sent only if everything known locally speaks for an
    // invitation.
    const { data: isStarted } = await getTaxFilingInitiated({ app_year: APP_PREV_YEAR });
    return !isStarted;
  } catch (error) {
    captureSentryException(error, 'getTaxFilingInitiatedFailed');
    // A failed request counts as no invitation, which also lets the bank linking have its turn.
    return false;
  }
};

/**
 * What the home reminds of, one thing at a time: to file taxes, some seconds after the home has come
 * to the front, or else to finish linking a bank.
 */
export const useFileTaxIntro = (isFocused: boolean, appYear: number) => {
  const { isOpen, ask, close } = usePrompt(isFocused);
  const pending = useSelector((state) => state.pendingAccountInfo);
  const linkStatus = useSelector(
    ({ persistedUserData }) =>
      persistedUserData[PERSIST_REDUX_PATHS.finishAccountLinkBottomSheetStatus],
  );
  const shownCount = useSelector(
    ({ persistedUserData }) =>
      persistedUserData[PERSIST_REDUX_PATHS.fileTaxHomeScreenIntroShownCount] ?? 0,
  );
  const isShownInThisRun = useSelector(({ app }) => app.fileTaxHomeScreenIntroShown);
  const isExtended = useSelector(isFilingExtended);

  useEffect(() => {
    if (!isFocused) return;
    let isSuperseded = false;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const check = async () => {
      const isInvited = await canInvite({ appYear, shownCount, isShownInThisRun, isExtended });
      // The answer may come after blur or a newer run; going on would start a timer that the
      // cleanup has already missed.
      if (isSuperseded) return;
      // Once the overlay has been shown, its flag and count change and this effect runs again;
      // canInvite then says no, and the linking branch is reached.
      if (isInvited) timer = setTimeout(ask, DELAY_MS);
      else if (linkStatus !== IDLE && pending.status === REDUX_STATUS.SUCCEEDED)
        dispatch(setFinishAccountLinkBottomSheetStatus(pending));
    };
    void check();
    // The flag stops a check still waiting for its answer, clearTimeout a prompt already
    // scheduled. Without a timer the call does nothing.
    return () => {
      isSuperseded = true;
      clearTimeout(timer);
    };
  }, [isFocused, appYear, shownCount, isShownInThisRun, isExtended, linkStatus, pending, ask]);

  return { isOpen, close };
};
