/*
 * Shows a bottom sheet while the persisted status is ACTIVE, and draws nothing otherwise. Closing
 * it saves IDLE, which makes the selector false and removes the sheet; no local state is involved.
 */
import type { AppNavigation } from '@/common/navigation/types';
import { FinishAccountLinkBottomSheetStatus } from '@/constants/categories';
import { saveFinishLinkFlag } from '@/services/actions/pendingAccounts';
import { PERSIST_REDUX_PATHS } from '@/store/slices/shell/persistedUserData';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { FinishAccountLinkingBottomSheet } from './FinishAccountLinkingBottomSheet';

const { ACTIVE, IDLE } = FinishAccountLinkBottomSheetStatus;

/** Reminds once of a bank that was linked, but whose accounts were never chosen. */
export const FinishAccountLinking = (props: { navigation: Pick<AppNavigation, 'navigate'> }) => {
  const isActive = useSelector(
    ({ persistedUserData }) =>
      persistedUserData[PERSIST_REDUX_PATHS.finishAccountLinkBottomSheetStatus] === ACTIVE,
  );
  // Read before the early return, because hooks must run in the same order on each render. A
  // missing name becomes an empty string.
  const name = useSelector(({ pendingAccountInfo }) => pendingAccountInfo.institution.name ?? '');
  if (!isActive) return null;
  return (
    <FinishAccountLinkingBottomSheet
      institutionName={name}
      navigation={props.navigation}
      onClose={() => dispatch(saveFinishLinkFlag(IDLE))}
    />
  );
};
