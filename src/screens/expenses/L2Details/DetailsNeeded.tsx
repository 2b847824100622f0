/*
 * Lists the IRS categories whose deductions still lack a detail, or shows the closing screen when
 * there are none. The outer component waits for the year's expenses; the inner one derives the
 * missing categories from them and the taxonomy, so a detail saved on the transaction list changes
 * what is shown here on return. Route parameters decide where done and back lead.
 */
import { type RouteProp, useIsFocused } from '@react-navigation/native';
import { useEffect, useMemo } from 'react';
import type { TransactionRecord } from '@/contract/records/transactions';
import { useBackHandler } from '@/kit/hooks';
import { goTo } from '@/kit/navigation/goTo';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { useEffectEvent } from '@/platform/effectEvent';
import { logInfoEvent } from '@/services/analytics/events';
import { useYearExpenses, WaitForTransactions } from '@/shared/WaitForTransactions';
import { useSelector } from '@/store/useSelector';
import { Awesome } from './components/Awesome';
import { CategoryCards } from './components/CategoryCards';
import { getMissingDetails } from './data/missingDetails';
import type { L2Screens } from './flow';
import { SCREEN_VIEWS } from './screenViews';

type Props = { route: RouteProp<L2Screens, 'DetailsNeeded'> };

const Details = ({ route, expenses }: Props & { expenses: readonly TransactionRecord[] }) => {
  const navigation = useAppNavigation<L2Screens>();
  // Without parameters back goes home; an explicit `false` makes it return to the screen below.
  const { onDone, doneButtonTitle, resetOnBackPress = true, appFlow } = route.params ?? {};
  const categories = useSelector((state) => state.categoryTaxonomy.deduction_categories);
  const missing = useMemo(() => getMissingDetails(expenses, categories), [expenses, categories]);

  // The effect runs once, so this logs the categories missing at opening; later changes are not
  // logged.
  const logOpening = useEffectEvent(() => {
    logInfoEvent({
      short_desc: '',
      screen: SCREEN_VIEWS.DetailsNeeded,
      extraParams: { categories: [...missing.keys()].join(), total_categories: missing.size },
    });
  });
  useEffect(() => logOpening(), []);

  const goHome = () => goTo(navigation, 'tabBarScreens');
  const leave = () => (resetOnBackPress ? goHome() : navigation.goBack());
  // The export goes back to its intro whatever `resetOnBackPress` says.
  const goBack = () =>
    appFlow === 'isExportData'
      ? goTo(navigation, 'ExportData', { screen: 'ExportDataIntro' })
      : leave();
  useBackHandler(() => {
    goBack();
  });

  // `??` also catches a null `onDone`, which then leads home.
  if (missing.size === 0)
    return <Awesome buttonTitle={doneButtonTitle} onDone={onDone ?? goHome} onBackPress={leave} />;
  return (
    <CategoryCards
      missing={missing}
      onBackPress={goBack}
      onChoose={(category) => navigation.navigate('L2TransactionList', { category })}
    />
  );
};

/** The IRS categories whose deductions lack a detail, until none is left. */
export const DetailsNeeded = ({ route }: Props) => {
  const isFocused = useIsFocused();
  const expenses = useYearExpenses();
  // An empty list is truthy and counts as loaded, so it ends in `Awesome`.
  if (!expenses)
    return <WaitForTransactions isFocused={isFocused} screen={SCREEN_VIEWS.DetailsNeeded} />;
  return <Details route={route} expenses={expenses} />;
};
