/*
 * Holds the place of deposits that were not found. Until the transactions have loaded it shows the
 * waiting view; after that the frame stays empty and an effect leaves the screen.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { REDUX_STATUS } from '@/constants/loadStatus';
import { goBack } from '@/kit/NavBar/goBack';
import type { AppNavigation } from '@/kit/navigation/types';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { WaitForTransactions } from '@/shared/WaitForTransactions';
import { useSelector } from '@/store/useSelector';

/** Until the deposits have arrived; when they are not among them, the way leads back. */
export const NoDeposit = ({ navigation }: { navigation: AppNavigation }) => {
  const isFocused = useIsFocused();
  const hasLoaded = useSelector(
    ({ transactionsData }) => transactionsData.status === REDUX_STATUS.SUCCEEDED,
  );
  // Both conditions are dependencies, so when loading ends while another screen is in front, the
  // way back is taken once this one regains focus.
  useEffect(() => {
    if (hasLoaded && isFocused) goBack(navigation);
  }, [hasLoaded, isFocused, navigation]);
  return (
    <VelmorScreen withBack withoutLogo>
      {hasLoaded ? null : <WaitForTransactions isFocused={isFocused} screen="DepositDetail" />}
    </VelmorScreen>
  );
};
