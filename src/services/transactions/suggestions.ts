/*
 * Compares what the user chose with what was recommended for each record, logs agreement or
 * contradiction, and remembers merchants whose recommendation was contradicted. The blacklist is
 * read once at the start and written at most once at the end, after the walk over all records.
 */
import { CLASSIFICATION_STATUS } from '@/constants/classification';
import type { TransactionRecord } from '@/contract/records/transactions';
import { logInfoEvent } from '@/services/analytics/events';
import { withEntries } from '@/store/changes';
import { PERSIST_REDUX_PATHS, savePersistedData } from '@/store/slices/persistedUserData';
import type { Thunk } from '@/store/storeRef';

const { DEDUCTION, NON_DEDUCTION } = CLASSIFICATION_STATUS;
type Status = string | null | undefined;

/**
 * True for exact opposites only. With any other status, or none, on either side this is false.
 */
export const hasNegativeSuggestionActionTaken = (recommended: Status, chosen: Status): boolean =>
  (recommended === DEDUCTION && chosen === NON_DEDUCTION) ||
  (recommended === NON_DEDUCTION && chosen === DEDUCTION);

/**
 * Equality alone is not enough: two missing statuses are equal too, but express no agreement.
 */
export const hasPositiveSuggestionActionTaken = (recommended: Status, chosen: Status): boolean =>
  recommended === chosen && (chosen === DEDUCTION || chosen === NON_DEDUCTION);

/** Merchants about which the user knows better get no more suggestions. */
export const compareWithSuggestions =
  (records: readonly TransactionRecord[], chosen: Status): Thunk<void> =>
  (dispatch, getState) => {
    const path = PERSIST_REDUX_PATHS.merchantWithBlacklistedAISuggestions;
    const blacklist = getState().persistedUserData[path];
    // Collected apart from the stored blacklist, which is not modified. As a set it takes a
    // merchant with several records once.
    const added = new Set<string>();
    for (const { merchant_name: merchantName, recommended_classification_status } of records) {
      const isAgainst = hasNegativeSuggestionActionTaken(recommended_classification_status, chosen);
      if (
        !isAgainst &&
        !hasPositiveSuggestionActionTaken(recommended_classification_status, chosen)
      )
        continue;
      // Merchant names are free text, so an own-key test keeps a name like "constructor" from
      // matching an inherited property.
      const wasBlacklisted = Object.hasOwn(blacklist, merchantName);
      if (isAgainst && !wasBlacklisted) added.add(merchantName);
      logInfoEvent({
        short_desc: isAgainst ? 'AISuggestedNegativeActionTaken' : 'AISuggestedPositiveActionTaken',
        extraParams: {
          merchantName,
          recommended_classification_status,
          action: chosen,
          blacklisted: wasBlacklisted || added.has(merchantName),
        },
      });
    }
    // Agreement alone, or merchants that are all listed already, causes no save.
    if (added.size === 0) return;
    const entries = [...added].map((merchant): [string, true] => [merchant, true]);
    dispatch(savePersistedData(path, withEntries(blacklist, entries)));
  };
