/*
 * Shows the expenses behind one personal deduction, with the spent and deductible amounts above
 * them; nothing can be edited here. The category hook, keyed by the route's optionId, supplies all
 * the data in one object. The screen hands that object to Content, which chooses between failure,
 * waiting, loading and the loaded page, and derives the bottom button from the same object. The
 * info popup is a sibling of Content, so its open state doesn't depend on which of those branches
 * is showing.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { goBack } from '@/kit/NavBar/goBack';
import type { ScreenProps } from '@/kit/navigation/types';
import { LoadingOverlay } from '@/kit/StatusOverlay';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { useEffectEvent } from '@/platform/effectEvent';
import { logClickEvent, trackScreenOpen } from '@/services/analytics/events';
import { SummaryFailure } from '@/shared/ExpenseSummary';
import { getLeftSubtitle, getRightSubtitle } from '@/shared/TransactionList';
import { WaitForTransactions } from '@/shared/WaitForTransactions';
import { CategoryAmounts } from './components/CategoryAmounts';
import { DeductionAmountInfoPopup } from './components/DeductionAmountInfoPopup';
import { NoExpenses, nextStepTitle } from './components/NoExpenses';
import { TransactionList } from './components/TransactionList';
import { type CategoryExpenses, useCategoryExpenses } from './hooks/useCategoryExpenses';

const SCREEN = 'ModifyExpenses';

type ContentProps = { name: string; category: CategoryExpenses; onInfoPress: () => void };

const Content = ({ name, category, onInfoPress }: ContentProps) => {
  const isFocused = useIsFocused();
  // An early return below may leave these unused; they are shown only once all three checks have
  // passed.
  const { expenses, spentAmount, deductibleAmount, pendingAmount } = category;
  // Failure is tested before the loading states, because a category that failed may also be one
  // that has not loaded, and the user would then wait without a way to retry.
  if (category.hasFailed) return <SummaryFailure onRetry={category.reLoad} />;
  if (!category.hasList) return <WaitForTransactions isFocused={isFocused} screen={SCREEN} />;
  // The overlay is tied to focus, since a screen can stay mounted beneath another one and must not
  // cover it.
  if (!category.hasLoaded) return <LoadingOverlay isVisible={isFocused} screen={SCREEN} />;
  return (
    <>
      <Text
        type="H6"
        fontWeight="SemiBold"
        accessibilityRole="header"
        level={2}
        style={styles.heading}
      >
        Modify deductions
      </Text>
      <CategoryAmounts
        name={name}
        spent={spentAmount}
        deductible={deductibleAmount}
        onInfoPress={onInfoPress}
      />
      {expenses.length === 0 ? (
        <NoExpenses category={name} pendingAmount={pendingAmount} />
      ) : (
        <>
          <View style={styles.columns}>
            <Text color={themeColor.silver}>Expenses</Text>
            <Text color={themeColor.silver}>Amount</Text>
          </View>
          <TransactionList
            items={expenses}
            getLeftTitle={getRightSubtitle}
            getLeftSubtitle={getLeftSubtitle}
            getRightTitle={({ current_amount }) => CurrencyNumberFormatNoDec(current_amount)}
          />
        </>
      )}
    </>
  );
};

/** A personal deduction and the expenses behind it. */
export const ModifyExpenses = ({ navigation, route }: ScreenProps<'ModifyExpenses'>) => {
  // optionId does three jobs: it selects the data, titles the screen and names the category in the
  // texts.
  const { optionId, screen } = route.params;
  const category = useCategoryExpenses(optionId);
  const [isInfoOpen, setIsInfoOpen] = useState(false);

  // Reads the current screen without making it a dependency of the effect. Callers may omit it,
  // and then no opening is logged.
  const logOpening = useEffectEvent(() => {
    if (screen) trackScreenOpen(screen);
  });
  // The empty list ties the event to mounting, so coming back from a screen opened on top does not
  // log a second opening.
  useEffect(() => logOpening(), []);

  // Click events carry the caller's screen name from the route, not the SCREEN constant used for
  // the layout.
  const logImage = (short_desc: string) =>
    logClickEvent({ short_desc, type: CLICK_EVENT_TYPE.IMAGE, text: '', screen });
  // Before loading ends, an empty list only means that nothing is known yet; without hasLoaded the
  // button could appear too early.
  const isEmpty = category.hasLoaded && category.expenses.length === 0;
  return (
    <VelmorScreen
      screen={SCREEN}
      withBack
      withoutLogo
      middleTitle={optionId}
      runsToLowerEdge
      onBackPress={() => {
        logImage('back');
        goBack(navigation, route.name);
      }}
      buttonCase={isEmpty ? BUTTON_GROUP.ONLY_PRIMARY : BUTTON_GROUP.NO_BUTTONS}
      primaryButtonTitle={nextStepTitle(category.pendingAmount)}
      primaryButtonOnPress={() => {
        // Has to stay the same test as in nextStepTitle, or the label and the destination part
        // ways: 120 pending reads "Review pending expense" and opens PossibleCards, while 0 reads
        // "Connect related statements" and opens PlaidLink.
        if (category.pendingAmount > 0) navigation.navigate('PossibleCards', { showHomeBtn: true });
        else navigation.navigate('PlaidLink', { invokeKey: 'TaxProfile' });
      }}
    >
      <Content
        name={optionId}
        category={category}
        onInfoPress={() => {
          logImage('i_icon');
          setIsInfoOpen(true);
        }}
      />
      <DeductionAmountInfoPopup
        isOpen={isInfoOpen}
        isModal
        title={optionId}
        subTitle={category.info}
        buttonTitle="Got it!"
        onClickPrimary={() => setIsInfoOpen(false)}
      />
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({
  heading: { marginTop: 8, marginBottom: 16 },
  columns: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: 24,
    marginBottom: 4,
  },
});
