/*
 * Lets the user tick expenses of a category and change how much of them counts. The route params
 * supply the wording and the kind of share, while the page hook supplies expenses, amounts and the
 * current percentage. Ticked ids go from the list to the change handler, which turns them into
 * records and passes them to the drawer through its ref; from there on the drawer runs the edit
 * itself. The screen keeps neither the selection nor the edited value, only whether the info popup
 * is open.
 */
import { useIsFocused } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import type { ScreenProps } from '@/kit/navigation/types';
import { Text } from '@/kit/Text';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { logClickEvent } from '@/services/analytics/events';
import {
  filterExpensesByTaxIds,
  getTransactionCurrentAmount,
} from '@/services/transactions/selectors';
import { VIEW_MORTGAGES } from '@/shared/PersonalDeduction';
import { TRANSACTION_SELECT_MODES, TransactionListWithContext } from '@/shared/TransactionList';
import { WaitForTransactions } from '@/shared/WaitForTransactions';
import {
  ChangePercentageDrawer,
  type ChangePercentageDrawerHandle,
} from './components/ChangePercentageDrawer';
import { DeductionAmountInfoPopup } from './components/DeductionAmountInfoPopup';
import { NoExpenses, nextStepTitle } from './components/NoExpenses';
import { SpentAndDeducted } from './components/SpentAndDeducted';
import { SCREEN, useModifyPercentage } from './hooks/useModifyPercentage';

/**
 * Shared by all renders, so that a missing overlayInfo gives the drawer the same array each time
 * and not a new one.
 */
const NO_PARAGRAPHS: string[] = [];

/** How much of a category's expenses counts; whoever opens it says what that means. */
export const ModifyPercentage = ({ navigation, route }: ScreenProps<'ModifyPercentage'>) => {
  // The screen can be opened without params; each text then falls back to an empty string or stays
  // undefined.
  const params = route.params ?? {};
  const { category = '', flow = '', primaryButtonTitle = '' } = params;
  const page = useModifyPercentage(params);
  const { expenses, pendingAmount } = page;
  const isFocused = useIsFocused();
  // Opening goes through a handle because the drawer owns its editing state; no open flag for it
  // exists here.
  const drawer = useRef<ChangePercentageDrawerHandle>(null);
  const [isInfoOpen, setIsInfoOpen] = useState(false);

  // Receives the ids ticked in the list. The event is logged before the drawer opens, so
  // current_percent is the share before any change.
  const change = (selected: ReadonlySet<number>) => {
    logClickEvent({
      short_desc: 'change_deduction_amount_click',
      type: CLICK_EVENT_TYPE.PRIMARY,
      text: primaryButtonTitle,
      extraParams: {
        deduction_category: category,
        cta_name: primaryButtonTitle,
        current_percent: page.percentage,
      },
    });
    // The drawer needs whole records, since it works with their amounts and shares. They are
    // looked up at the moment of the tap, and the optional call covers a ref that is not attached.
    drawer.current?.openDrawer(filterExpensesByTaxIds(expenses, [...selected]));
  };
  // An empty list counts as empty only after loading; until then the list is rendered together
  // with the waiting state.
  const isEmpty = page.hasLoaded && expenses.length === 0;
  // A mortgage category can have a deduction without any expense in the list. With a deduction of
  // 500 and no expenses, the empty page speaks of mortgages and the button reads VIEW_MORTGAGES.
  const isFromMortgages = page.isMortgage && page.deductionAmount > 0;
  return (
    <VelmorScreen
      screen={SCREEN}
      withBack
      withoutLogo
      middleTitle={params.middleTitle}
      onBackPress={page.leave}
      buttonCase={isEmpty ? BUTTON_GROUP.ONLY_PRIMARY : BUTTON_GROUP.NO_BUTTONS}
      primaryButtonTitle={isFromMortgages ? VIEW_MORTGAGES : nextStepTitle(pendingAmount)}
      primaryButtonOnPress={() => {
        // Outside mortgages, pendingAmount decides the destination just as it decides the label in
        // nextStepTitle: above 0 leads to the pending expenses, 0 to the bank link with the
        // caller's flow as its key.
        if (page.isMortgage) navigation.navigate('Mortgage');
        else if (pendingAmount > 0) navigation.navigate('PossibleCards');
        else navigation.navigate('PlaidLink', { invokeKey: flow });
      }}
    >
      {page.hasLoaded ? null : <WaitForTransactions isFocused={isFocused} screen={SCREEN} />}
      <Text
        type="H6"
        fontWeight="SemiBold"
        accessibilityRole="header"
        level={2}
        style={styles.heading}
      >
        {params.title}
      </Text>
      <SpentAndDeducted
        totalAmountTitle={params.totalAmountTitle ?? ''}
        totalAmount={page.totalAmount}
        deductionAmountTitle={params.deductionAmountTitle ?? ''}
        deductionAmount={page.deductionAmount}
        percentage={page.percentage}
        onInfoPress={() => {
          const type = CLICK_EVENT_TYPE.IMAGE;
          logClickEvent({ short_desc: 'Info Icon', type, text: '', screen: SCREEN });
          setIsInfoOpen(true);
        }}
      />
      {isEmpty ? (
        <NoExpenses
          category={category.toLowerCase()}
          pendingAmount={pendingAmount}
          isFromMortgages={isFromMortgages}
        />
      ) : (
        <TransactionListWithContext
          items={expenses}
          selectMode={TRANSACTION_SELECT_MODES.MULTIPLE}
          selectAllLabel="Select All"
          isGrouped
          disableRowSwipe
          getGroupExpenseAmount={getTransactionCurrentAmount}
          currentScreen={SCREEN}
          actionIcons={{
            isSingleBtn: true,
            actionButtons: [],
            buttonLabel: primaryButtonTitle,
            buttonAction: change,
            // Keeps the button off while nothing is ticked, so the drawer isn't opened for an
            // empty selection through it.
            getIsSingleButtonDisable: (selected) => selected.size === 0,
          }}
        />
      )}
      <DeductionAmountInfoPopup
        isOpen={isInfoOpen}
        title={params.popupTitle ?? ''}
        subTitle={params.popupInfo ?? ''}
        onClickPrimary={() => setIsInfoOpen(false)}
      />
      <ChangePercentageDrawer
        ref={drawer}
        category={category}
        expensePctType={params.expensePctType}
        overlayInfo={params.overlayInfo ?? NO_PARAGRAPHS}
        overlayHeaderText={params.overlayHeaderText ?? ''}
      />
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({ heading: { marginTop: 8, marginBottom: 16 } });
