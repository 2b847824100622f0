/*
 * Picks the first screen of the income module: a waiting view, the deposits to review, or the
 * offer to add accounts. The choice is made again on each render, so it changes as soon as the
 * normal pile runs empty.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import type { ScreenProps } from '@/kit/navigation/types';
import { webengageTrackEvent } from '@/services/analytics/sinks';
import { NoDepositScreen } from '@/shared/IncomeScreen/NoDepositScreen';
import { useIsYearLoaded, WaitForTransactions } from '@/shared/WaitForTransactions';
import { getState } from '@/store/storeRef';
import { useDepositPiles } from '../hooks/useDepositPiles';
import { DepositScreen } from './DepositScreen';

/** The way into the income tracker: the deposits to review, or to more accounts where there are none. */
export const IncomeModuleIntro = ({ navigation }: ScreenProps<'IncomeModuleIntro'>) => {
  const isFocused = useIsFocused();
  const isYearLoaded = useIsYearLoaded();
  const { normal } = useDepositPiles();
  // Runs once per mount, even while the year is still loading. The profile is read through
  // getState, so the component does not render again when it changes.
  useEffect(() => {
    webengageTrackEvent('Incomemodulestart', {
      short_desc: 'Income_module_start',
      User_id: getState().profile.id,
      Income_module_started: true,
    });
  }, []);

  // Stands after the hooks, which must run on each render, and before the choice below, where a
  // pile that has not come yet would count as empty.
  if (!isYearLoaded)
    return <WaitForTransactions isFocused={isFocused} screen="IncomeModuleIntro" />;
  const back = () => navigation.goBack();
  return normal.length > 0 ? (
    <DepositScreen onBack={back} possibleDeposits={normal} />
  ) : (
    <NoDepositScreen onBack={back} />
  );
};
