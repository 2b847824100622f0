/*
 * Shows what a category is worth in the chosen period and explains the amount on request. The
 * figures come from `useCategory`, except for capped gifts, whose amount is read from the summary.
 * The label, the second line and the explanation each depend on the category: some show plain
 * spending, some have a tax rule to quote, and others a breakdown of the calculation.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { stateDeductionsCategorySet } from '@/constants/categories';
import { wholeDollars } from '@/constants/helpers/money';
import { MONTH_NAMES } from '@/constants/years';
import { Touchable } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { tappableArea, themeColor } from '@/kit/theme';
import { cardStyles } from '../components/cardStyles';
import { InfoOverlay } from '../components/InfoOverlay';
import { useDeductionSummaryContext } from '../DeductionSummaryContext';
import { getInfoText } from '../data/taxRules';
import type { CategoryDeductionParams } from '../flow';
import { usePeriod } from '../usePeriod';
import { TotalDeductionOverlay } from './TotalDeductionOverlay';
import type { CategoryState } from './useCategory';

/**
 * `charityCap` only tells that a cap applies; its number is not displayed.
 */
type Props = Pick<CategoryDeductionParams, 'isStandard' | 'charityCap'> & {
  category: CategoryState;
};

/** What the category is worth, and on request why. */
export const CategoryFigures = ({ category, isStandard = false, charityCap }: Props) => {
  const { isMonthlyView, selectedMonth, appYear } = usePeriod().view;
  // One icon serves both overlays: a category with a rule title opens the rule, one without opens
  // the breakdown. The icon is missing only when there is no title and the formula is null.
  const [isRuleOpen, setIsRuleOpen] = useState(false);
  const [isBreakdownOpen, setIsBreakdownOpen] = useState(false);
  const { name, shown, expensesTotal } = category;
  // Read from the summary on each render, so after a gift is rejected the amount follows, whereas
  // the number in the route params would stay at, say, 60.
  const { charity_cap } = useDeductionSummaryContext().summaryItemizedData;
  // What counts of the gifts changes with them.
  const amount = typeof charityCap === 'number' ? charity_cap : shown.amount;
  // No title means that there is no rule to show for this category.
  const { title, text = '' } = getInfoText(name, { appYear, isStandard });
  // What an employer withholds comes on top of the expenses.
  const { whole_amount: spent = shown.amount } = shown;
  // True for a listed state category whose whole amount equals the shown one, as with 500 and 500,
  // or when `whole_amount` is undefined. The headline is then labelled as expenses and the second
  // line is dropped. If the two differ, both lines appear.
  const isOnlySpent = stateDeductionsCategorySet.has(name) && spent === shown.amount;
  // For 2024 a monthly view of month 2 gives "MAR 24", and the yearly view gives 2024.
  const period = isMonthlyView
    ? `${MONTH_NAMES[selectedMonth]} ${String(appYear).slice(-2)}`
    : appYear;
  return (
    <View style={[cardStyles.card, styles.card]}>
      <Text type="S" color={themeColor.silver}>
        {`${isOnlySpent ? 'Expenses classified' : 'Deductions'}\u00a0(${period})`}
      </Text>
      <View style={styles.line}>
        <Text type="H5" fontWeight="SemiBold">
          {wholeDollars(amount)}
        </Text>
        {title || shown.formula !== null ? (
          <Touchable
            accessibilityLabel="How this is calculated"
            hitSlop={tappableArea.imgIcon}
            onPress={() => (title ? setIsRuleOpen(true) : setIsBreakdownOpen(true))}
          >
            <Image source={assetIndex.whiteIIcon} style={styles.icon} />
          </Touchable>
        ) : null}
      </View>
      {isOnlySpent ? null : (
        <View style={[styles.line, styles.classified]}>
          <Text type="S" style={styles.label}>
            Expense Classified
          </Text>
          <Text type="S">{wholeDollars(expensesTotal)}</Text>
        </View>
      )}
      {title && isRuleOpen ? (
        <InfoOverlay title={title} infoText={text} onChange={setIsRuleOpen} />
      ) : null}
      {isBreakdownOpen ? (
        <TotalDeductionOverlay
          categoryTxnData={shown}
          classified={expensesTotal}
          onChange={setIsBreakdownOpen}
        />
      ) : null}
    </View>
  );
};

/**
 * `label` takes the free width of its row, which moves the classified total to the right edge.
 */
const styles = StyleSheet.create({
  card: { gap: 4, paddingVertical: 12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 20, height: 20 },
  classified: { marginTop: 8, paddingTop: 12, borderTopWidth: 1, borderColor: themeColor.black70 },
  label: { flex: 1 },
});
