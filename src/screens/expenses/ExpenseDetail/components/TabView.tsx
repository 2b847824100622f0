/*
 * Switches between the common details, handed in as a ready element, and the list of single
 * expenses. One boolean drives it all: each tab compares itself with it to know whether it is
 * selected and sets it when pressed, and the body below follows it.
 */
import { type ReactNode, useState } from 'react';
import { trackScreenOpen } from '@/services/analytics/events';
import type { ExpenseDetailValue } from '../hooks/useExpenseDetail';
import { GroupHeader } from './GroupHeader';
import { Transactions } from './Transactions';

type Props = { detail: ExpenseDetailValue; detailsComp: ReactNode };

/** What the expenses of a merchant have in common, and each of them. */
export const TabView = ({ detail, detailsComp }: Props) => {
  // The parameter picks the first tab only; once mounted, presses alone change it.
  const [isListShown, setIsListShown] = useState(detail.params.showTransactionsTab ?? false);
  const tab = (key: string, title: string, isList: boolean, screenView: string) => ({
    key,
    title,
    selected: isListShown === isList,
    handlePress: () => {
      // Runs on each press, also on the tab already shown, but not for the tab shown at first.
      trackScreenOpen(screenView);
      setIsListShown(isList);
    },
  });
  const count = detail.expenses.length;
  return (
    <>
      <GroupHeader
        groupViewModeConfig={[
          tab('details', 'Details', false, 'ExpenseDetail--groupView'),
          tab('transactions', `Transactions (${count})`, true, 'ExpenseDetail--transaction'),
        ]}
      />
      {isListShown ? <Transactions detail={detail} /> : detailsComp}
    </>
  );
};
