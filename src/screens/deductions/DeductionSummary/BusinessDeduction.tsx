/*
 * Shows the business deductions of the chosen period: a filter, the total, a card for adding or
 * classifying expenses, and the list of categories. The parts receive hardly any props from the
 * screen, because the list takes its rows and total from the summary context and its period label
 * from `usePeriod`. Tapping a category hands its row to the context's `goToCategoryDeduction`.
 */
import { View } from 'react-native';
import { Divider } from '@/kit/Divider';
import { Text } from '@/kit/Text';
import { scrollsToEdges } from '@/kit/VelmorScreen';
import { trackScreenOpen } from '@/services/analytics/events';
import { BusinessDeductionRows } from '@/shared/ExpenseSummary';
import { AddOrClassifyExpenseActionCard } from './components/AddOrClassifyExpenseActionCard';
import { DeductionSummaryFilter } from './components/DeductionSummaryFilter';
import { SummaryFrame } from './components/SummaryFrame';
import { TotalDeductionCard } from './components/TotalDeductionCard';
import { useDeductionSummaryContext } from './DeductionSummaryContext';
import { usePeriod } from './usePeriod';
import { useSummaryFocus } from './useSummaryFocus';

/**
 * Kept apart from the screen so that the context is read inside `SummaryFrame`, below the filter
 * and the total.
 */
const Categories = () => {
  const summary = useDeductionSummaryContext();
  const { period } = usePeriod();
  // Without rows the divider and the heading go too, so no empty section is left behind.
  if (summary.categoryWiseTxnData.length === 0) return null;
  return (
    <>
      <View style={{ marginHorizontal: scrollsToEdges.marginHorizontal }}>
        <Divider />
      </View>
      <View>
        <Text type="XS" accessibilityRole="header" level={2} fontWeight="SemiBold">
          {`BUSINESS categories in ${period}`.toUpperCase()}
        </Text>
        <BusinessDeductionRows
          categoryList={summary.categoryWiseTxnData}
          totalBusinessDeduction={summary.totalBusinessDeduction}
          showExpenses
          allowDetail
          onClick={(data) => summary.goToCategoryDeduction({ data })}
        />
      </View>
    </>
  );
};

/** The period's business deductions, category by category. */
export const BusinessDeduction = () => {
  // Logging is left to the focus hook rather than done while rendering, which would repeat it on
  // each render.
  useSummaryFocus(() => trackScreenOpen('BusinessDeductions'));
  return (
    <SummaryFrame screen="BusinessDeduction" title="Business deductions">
      <DeductionSummaryFilter />
      <TotalDeductionCard isBusinessOnly />
      <AddOrClassifyExpenseActionCard />
      <Categories />
    </SummaryFrame>
  );
};
