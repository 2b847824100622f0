/*
 * Keeps the home office choice in the persisted user data, as two id lists for the current app
 * year: the deductions the user added and the ids that are ticked. Both exported functions read a
 * stored list, merge it with the new ids and save the whole list again without repeats.
 */
import type { TransactionId, TransactionRecord } from '@/contract/records/transactions';
import { PERSIST_REDUX_PATHS, savePersistedData } from '@/store/slices/persistedUserData';
import { dispatch, getState } from '@/store/storeRef';
import { withoutRepeats } from './homeOffice';

const { userSelectedHomeOfficeIdsPath, finalUserListSelectedIdsPath } = PERSIST_REDUX_PATHS;
type Path = typeof userSelectedHomeOfficeIdsPath | typeof finalUserListSelectedIdsPath;

const idsAt = (path: Path): readonly TransactionId[] => {
  const { persistedUserData, appYear } = getState();
  return persistedUserData[path][appYear] ?? [];
};
const saveAt = (path: Path, ids: readonly TransactionId[]) =>
  dispatch(savePersistedData(`${path}[${getState().appYear}]`, withoutRepeats(ids)));

/** Adds deductions to those of the home office; they start ticked. */
export const addToUserSelectedList = (selected: Iterable<TransactionId>) => {
  // Copied first, because an iterator could be used up by the first list and leave nothing for the
  // second.
  const ids = [...selected];
  saveAt(userSelectedHomeOfficeIdsPath, [...idsAt(userSelectedHomeOfficeIdsPath), ...ids]);
  saveAt(finalUserListSelectedIdsPath, [...idsAt(finalUserListSelectedIdsPath), ...ids]);
};

/** Ticks exactly these of a merchant's expenses. */
export const handleMerchantTxnSelection = (
  selected: Iterable<TransactionId>,
  group: readonly TransactionRecord[],
) => {
  const ofGroup = new Set(group.map(({ id }) => id));
  // With 1, 2 and 9 ticked, a group of 1, 2, 3 and only 3 selected, this keeps 9 and the save
  // writes 9, 3.
  const others = idsAt(finalUserListSelectedIdsPath).filter((id) => !ofGroup.has(id));
  saveAt(finalUserListSelectedIdsPath, [...others, ...selected]);
};
