/*
 * Shows the year's amounts on cards, the age of the last decision, and the sheet behind the
 * estimated tax. Three cards navigate away; the fourth sets `index` to 0 and so opens the sheet in
 * place. The sheet reports its position through the same setter, which keeps the state right when
 * it is closed from within.
 */
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { timeAgo } from '@/constants/helpers/timeAgo';
import type { FinTrackerDetails } from '@/contract/records/finTracker';
import { Icon } from '@/kit/Icon';
import { goTo } from '@/kit/navigation/goTo';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { MARGIN_SIDE } from '@/kit/VelmorScreen';
import { EstimatedTaxBottomSheet } from './EstimatedTaxBottomSheet';
import { SummaryCard } from './SummaryCard';

type Props = {
  /**
   * Left out until there are figures for the year; `NOTHING` then takes its place.
   */
  ytd?: FinTrackerDetails['ytd'];
  stateTaxCase?: string;
  /** When the user last decided about something. */
  changedAt?: string | null;
  appYear: number;
  /**
   * Only passed on to the sheet, which calls it after a state is saved.
   */
  reFetch: () => Promise<unknown>;
};

/**
 * Gives the cards and the sheet numbers to format before the figures arrive. As one constant it
 * stays the same object on every render, so it gives the memoised sheet no reason to render again;
 * a literal in the destructuring would be new each time.
 */
const NOTHING: FinTrackerDetails['ytd'] = {
  income_amount: 0,
  expense_amount: 0,
  deductions: 0,
  federal_income_tax: 0,
  se_tax: 0,
  state_tax: 0,
  total_tax: 0,
};
const CLOSED = -1;

/** The year so far in four amounts, each of which leads to what it is made of. */
export const Header = memo((props: Props) => {
  const { ytd = NOTHING, stateTaxCase = '', changedAt, appYear, reFetch } = props;
  const navigation = useAppNavigation();
  // Lives here because the card that opens the sheet lies outside of it. If it stayed at 0 after
  // closing, setting 0 again would change nothing and the sheet would not reopen.
  const [index, setIndex] = useState(CLOSED);
  // Worked out on render and not by a timer, so the text stands until something renders the header
  // again. An empty result hides the whole line.
  const age = timeAgo(changedAt);
  return (
    <View style={styles.header}>
      <Text
        type="XS"
        fontWeight="SemiBold"
        accessibilityRole="header"
        level={2}
        style={styles.title}
      >
        YOUR YEAR TO DATE SUMMARY
      </Text>
      <View style={styles.row}>
        <SummaryCard
          title="GROSS INCOME"
          amount={ytd.income_amount}
          shortDesc="grossincome_widget_click"
          onPress={() => navigation.navigate('IncomeTracker')}
        />
        <SummaryCard
          title="DEDUCTIONS"
          amount={ytd.deductions}
          shortDesc="deductions_widget_click"
          onPress={() => navigation.navigate('DeductionSummary')}
        />
      </View>
      <View style={styles.row}>
        <SummaryCard
          title="EXPENSES"
          amount={ytd.expense_amount}
          shortDesc="expenses_widget_click"
          onPress={() => goTo(navigation, 'tabBarScreens', { screen: 'Expenses' })}
        />
        <SummaryCard
          title="EST. TAX YTD"
          amount={ytd.total_tax}
          icon={Icon.TYPE.INFORMATION}
          shortDesc="esttax_widget_click"
          onPress={() => setIndex(0)}
        />
      </View>
      {age ? (
        <View style={styles.age}>
          <Icon type={Icon.TYPE.RESET} size="XS" color={themeColor.silver} />
          <Text type="S" color={themeColor.silver} placeHolderWidth={220}>
            {`Updated ${age}`}
          </Text>
        </View>
      ) : null}
      <EstimatedTaxBottomSheet
        index={index}
        onChange={setIndex}
        ytd={ytd}
        stateTaxCase={stateTaxCase}
        appYear={appYear}
        reFetch={reFetch}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  header: { gap: 12, paddingHorizontal: MARGIN_SIDE, paddingVertical: 20 },
  title: { letterSpacing: 0.7 },
  row: { flexDirection: 'row', gap: 12 },
  age: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
