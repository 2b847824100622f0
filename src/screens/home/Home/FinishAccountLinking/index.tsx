/*
 * Turns a persisted status into a reminder sheet over the home. An active status opens the sheet
 * while the home has the focus, and closing it sets the status to idle, which in turn unmounts it.
 */
import { useEffect, useState } from 'react';
import { FinishAccountLinkBottomSheetStatus } from '@/constants/categories';
import type { AppNavigation } from '@/kit/navigation/types';
import { saveFinishLinkFlag } from '@/services/actions/pendingAccounts';
import { PERSIST_REDUX_PATHS } from '@/store/slices/persistedUserData';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { FinishAccountLinkingBottomSheet } from './FinishAccountLinkingBottomSheet';

const { ACTIVE, IDLE } = FinishAccountLinkBottomSheetStatus;

type Props = { navigation: Pick<AppNavigation, 'navigate'>; isFocused: boolean };

/** Reminds once of a bank that was linked, but whose accounts were never chosen. */
export const FinishAccountLinking = ({ navigation, isFocused }: Props) => {
  const isActive = useSelector(
    ({ persistedUserData }) =>
      persistedUserData[PERSIST_REDUX_PATHS.finishAccountLinkBottomSheetStatus] === ACTIVE,
  );
  const name = useSelector(({ pendingAccountInfo }) => pendingAccountInfo.institution.name ?? '');
  // Opens only over the home, but may close while the next screen opens.
  const [isOpen, setIsOpen] = useState(false);
  useEffect(() => {
    // Active and focused opens, and inactive closes whatever the focus. Active without focus
    // changes nothing, so an open sheet can finish closing over the next screen, while a closed
    // one waits for the home.
    if (isFocused || !isActive) setIsOpen(isActive);
  }, [isFocused, isActive]);
  if (!isOpen) return null;
  return (
    <FinishAccountLinkingBottomSheet
      institutionName={name}
      navigation={navigation}
      onClose={() => dispatch(saveFinishLinkFlag(IDLE))}
    />
  );
};
