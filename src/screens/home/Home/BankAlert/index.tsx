/*
 * Shows the warning strip while a linked institution has problems, and opens the explaining sheet
 * on a press. Whether the strip appears comes from the accounts in the store, whereas the banks it
 * speaks of come in as bankData.
 */
import { useState } from 'react';
import type { AppNavigation } from '@/kit/navigation/types';
import { useSelector } from '@/store/useSelector';
import { checkIfAnyInstitutionIsProblematic, type ProblematicBank } from '../data/problematicBanks';
import { PlaidConnectivityIssueBottomSheet } from './PlaidConnectivityIssueBottomSheet';
import { PlaidConnectivityIssueWidget } from './PlaidConnectivityIssueWidget';

const usePlaidConnectivityIssueWidget = () => ({
  isPlaidConnectivityIssueWidgetVisible: useSelector(({ plaidAccountInfo }) =>
    checkIfAnyInstitutionIsProblematic(plaidAccountInfo.plaidAccounts),
  ),
});

type Props = {
  bankData: readonly ProblematicBank[];
  navigation: Pick<AppNavigation, 'navigate'>;
};

/** Tells of banks that are hard to reach; a press explains it. */
export const BankAlert = (props: Props) => {
  const { isPlaidConnectivityIssueWidgetVisible } = usePlaidConnectivityIssueWidget();
  // Independent of the strip: an open sheet stays until it is closed, even if the banks recover
  // meanwhile. It mounts afresh on each opening, and so logs each one.
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  return (
    <>
      {isPlaidConnectivityIssueWidgetVisible ? (
        <PlaidConnectivityIssueWidget
          bankData={props.bankData}
          onPress={() => setIsSheetOpen(true)}
        />
      ) : null}
      {isSheetOpen ? (
        <PlaidConnectivityIssueBottomSheet {...props} onClose={() => setIsSheetOpen(false)} />
      ) : null}
    </>
  );
};
