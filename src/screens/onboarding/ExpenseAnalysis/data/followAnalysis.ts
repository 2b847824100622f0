import { toTimeText } from '@/constants/helpers/dates';
import { getNonSensitiveErrStringForLogging } from '@/constants/helpers/errors';
import { checkHasOnlyUploadedStatements } from '@/constants/helpers/season';
import { OVERLAY_TYPE, type OverlayType } from '@/constants/loadStatus';
import type { HistoricalTxnsStatus } from '@/contract/records/analysis';
import type { LinkedAccount } from '@/contract/records/linkedAccount';
import type { UploadedStatement } from '@/contract/records/statements';
import { setHistoricalTxns } from '@/services/actions/historicalTxns';
import { logDebugEvent, logInfoEvent } from '@/services/analytics/events';
import { getHistoricalTxnsStatus } from '@/services/api/users';
import {
  getPlaidAccountsOrUploadStatementsInfo,
  getPlaidInstitutionStatusMap,
  getUploadedStatementsStatus,
  type InstitutionStatusMap,
} from '@/services/transactions/institutions';
import type { RootState } from '@/store/rootState';
import { dispatch, getState } from '@/store/storeRef';

export type StatementRow = Pick<UploadedStatement, 'name' | 'status'>;

export type AnalysisState = {
  overlay: { overlayType: OverlayType; visible: boolean };
  /** The sheet about banks or statements that take long. */
  showWebhookPopUp: boolean;
  /** That sheet offers no way on. */
  isUserBlockedOnOverlay: boolean;
  plaidInstitutions: InstitutionStatusMap;
  uploadedStatements: StatementRow[];
  continuePolling: boolean;
  canMoveFwd: boolean;
  firstTrySuccessful: boolean;
};

export const POLL_INTERVAL_MS = 5000;
const PATIENCE_MS = 60_000;

const COMPLETE = 200;
/** Nothing is known yet. */
export const FETCHING = 202;
const PARTIAL = 206;

export const hasOnlyStatements = ({ levelsReached, webBucketInfo }: RootState) =>
  checkHasOnlyUploadedStatements(levelsReached.levelsReached, webBucketInfo.webSignupFlow);

const countOf = ({ total_expenses }: HistoricalTxnsStatus) =>
  Object.values(total_expenses ?? {}).reduce((sum, count) => sum + count, 0);

const polling = (shortDesc: string, moreInfo: string, more?: object) => ({
  short_desc: shortDesc,
  extraParams: { moreInfo, time: toTimeText(), ...more },
});

export const logPollingStopped = () =>
  logDebugEvent(
    polling('AnalyzingExpensesStopped', 'Polling Backend APIs stopped on AnalyzingExpense Screen'),
  );

type Options = {
  isSheetOpen: boolean;
  /** How long the backend has kept the user waiting; goes on over several visits. */
  waited: { ms: number };
  update: (change: Partial<AnalysisState>) => void;
};

/**
 * Asks the backend how far the analysis is, at once and then again and again, until it is complete,
 * takes too long, or the returned function ends it. An answer that comes after the end leaves its
 * counts in the store and changes nothing else.
 */
export const followAnalysis = ({ isSheetOpen, waited, update }: Options) => {
  let hasEnded = false;
  let timer: ReturnType<typeof setInterval> | undefined;

  const end = () => {
    hasEnded = true;
    clearInterval(timer);
  };

  const complete = (change?: Partial<AnalysisState>) => {
    end();
    update({ continuePolling: false, canMoveFwd: true, ...change });
  };

  const openSheet = (
    isUserBlockedOnOverlay: boolean,
    {
      plaidAccounts,
      statements,
    }: { plaidAccounts: LinkedAccount[]; statements: UploadedStatement[] },
  ) => {
    end();
    waited.ms = 0;
    update({
      showWebhookPopUp: true,
      isUserBlockedOnOverlay,
      plaidInstitutions: getPlaidInstitutionStatusMap(plaidAccounts),
      uploadedStatements: getUploadedStatementsStatus(statements),
    });
  };

  /** What the transactions come from, or nothing when it could not be loaded or is not wanted any more. */
  const loadSources = async () => {
    if (hasEnded) return undefined;
    try {
      const sources = await getPlaidAccountsOrUploadStatementsInfo(hasOnlyStatements(getState()));
      return hasEnded ? undefined : sources;
    } catch {
      if (!hasEnded) update({ overlay: { overlayType: OVERLAY_TYPE.ERROR, visible: true } });
      return undefined;
    }
  };

  const onPartial = async (data: HistoricalTxnsStatus) => {
    if (waited.ms < PATIENCE_MS) return;
    const sources = await loadSources();
    if (sources) openSheet(countOf(data) === 0, sources);
  };

  const onFetching = () => {
    if (waited.ms < PATIENCE_MS) return;
    const state = getState();
    const isByStatements = hasOnlyStatements(state);
    openSheet(true, {
      plaidAccounts: isByStatements ? [] : state.plaidAccountInfo.plaidAccounts,
      statements: isByStatements ? state.uploadStatements.statements : [],
    });
  };

  const onReply = async (status: number, data: HistoricalTxnsStatus) => {
    const hasOnlyUploadedStatements = hasOnlyStatements(getState());
    switch (status) {
      case COMPLETE: {
        if (!(await loadSources())) return;
        logInfoEvent(
          polling(
            'AnalyzingExpensesSuccess',
            'Polling Backend APIs successfully finished on AnalyzingExpense Screen',
            { ...data, hasOnlyUploadedStatements },
          ),
        );
        complete();
        return;
      }
      case PARTIAL:
        logDebugEvent(
          polling('AnalyzingExpensesContinue206', 'Polling Backend APIs, received 206', {
            ...data,
            hasOnlyUploadedStatements,
          }),
        );
        await onPartial(data);
        return;
      case FETCHING:
        onFetching();
        logDebugEvent(
          polling('AnalyzingExpensesContinue202', 'Polling Backend APIs, received 202', data),
        );
        return;
      default:
        logDebugEvent(
          polling('AnalyzingExpensesOther', `Polling Backend APIs, received ${status}`, data),
        );
    }
  };

  const tick = async () => {
    try {
      const { status, data } = await getHistoricalTxnsStatus();
      if (status === COMPLETE || status === PARTIAL) dispatch(setHistoricalTxns(data));
      if (hasEnded) return;
      waited.ms += POLL_INTERVAL_MS;
      await onReply(status, data);
    } catch (failure) {
      if (hasEnded) return;
      const error = getNonSensitiveErrStringForLogging(failure);
      logDebugEvent(
        polling('AnalyzingExpensesError', 'Polling Backend APIs, Error occurred!', { error }),
      );
    }
  };

  const startPolling = () => {
    timer = setInterval(tick, POLL_INTERVAL_MS);
    logDebugEvent(
      polling('AnalyzingExpensesStart', 'Polling Backend APIs started on AnalyzingExpense Screen'),
    );
    update({ continuePolling: true });
  };

  const firstCheck = async () => {
    const reply = await getHistoricalTxnsStatus().catch(() => undefined);
    if (reply?.status === COMPLETE) {
      dispatch(setHistoricalTxns(reply.data));
      if (await loadSources()) {
        complete({ firstTrySuccessful: true });
        logInfoEvent(
          polling(
            'AnalyzingExpensesSuccess-useFocusEffect',
            'First Try: Polling Backend APIs successfully finished on AnalyzingExpense Screen',
            reply.data,
          ),
        );
        return;
      }
    }
    if (!hasEnded && !isSheetOpen) startPolling();
  };
  void firstCheck();

  return () => {
    end();
    update({ continuePolling: false, canMoveFwd: false, firstTrySuccessful: false });
    logDebugEvent(
      polling(
        'AnalyzingExpensesStopped-useFocusEffect',
        'AnalyzingExpense Screen went out of focus.',
      ),
    );
  };
};
