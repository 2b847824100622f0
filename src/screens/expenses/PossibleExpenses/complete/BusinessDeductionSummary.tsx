/*
 * Shows the business deductions as a table of categories with their total at the foot. The figures
 * come from the summary that useSummaryRefresh holds, and summarizeBusiness splits them into main
 * rows, smaller rows and two sums. The smaller rows fold into one OtherCategories row at the end
 * of the table. A refresh starts on mount, and its failure takes over the screen only when there
 * is no stored figure to show instead.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { useStable } from '@/kit/hooks/useStable';
import type { ScreenProps } from '@/kit/navigation/types';
import { possibleSummaryStyles } from '@/kit/styles';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { logClickEvent } from '@/services/analytics/events';
import { SummaryFailure } from '@/shared/ExpenseSummary/SummaryFailure';
import { type SummaryViewRow, summarizeBusiness } from './deductionSummary';
import { OtherCategories } from './OtherCategories';
import { SummaryView } from './SummaryView';
import { useSummaryRefresh } from './useSummaryRefresh';

/**
 * Both columns of the pressed row go into the event as they are displayed, so the amount is the
 * row's text and not a raw number.
 */
const logInfoPress = ({ leftText, rightText }: SummaryViewRow) =>
  logClickEvent({
    short_desc: 'summary_info_click',
    text: '',
    type: CLICK_EVENT_TYPE.ICON,
    extraParams: { category_clicked_name: leftText, category_clicked_amount: rightText },
  });

/**
 * Spread into the main table and into OtherCategories, so both carry the same headings and log
 * info presses the same way.
 */
const TABLE = { topLeftText: 'IRS Category', topRightText: 'Amount', onPressInfo: logInfoPress };

export const BusinessDeductionSummary = ({
  navigation,
}: ScreenProps<'BusinessDeductionSummary'>) => {
  const { summary, hasFailed, refresh } = useSummaryRefresh();
  // Starts as true because the effect runs only after the first render; otherwise that render
  // would show the table without the loader.
  const [isRefreshing, setIsRefreshing] = useState(true);
  // The effect below depends on load. If load were a new function on each render, setting
  // isRefreshing would render again, change load and start another refresh without end.
  const { load } = useStable({
    load: async () => {
      setIsRefreshing(true);
      await refresh();
      setIsRefreshing(false);
    },
  });
  // An effect may return only a cleanup function, so void discards the promise of load.
  useEffect(() => void load(), [load]);

  const { main, others, othersTotal, total } = summarizeBusiness(summary?.sch_c_category_wise_data);
  // Compares with undefined so that a stored deduction of 0 still counts as a figure: after a
  // failed refresh it shows the table with its zero, not the failure.
  const isStored = summary?.business_deductions !== undefined;
  return (
    <VelmorScreen
      withBack
      withoutLogo
      showLoader={isRefreshing}
      scrollableChildren
      shouldShowLinearGradient
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="Got it!"
      primaryButtonOnPress={() => navigation.goBack()}
    >
      {hasFailed && !isStored ? (
        <SummaryFailure onRetry={load} />
      ) : (
        <>
          <Text accessibilityRole="header" style={possibleSummaryStyles.screenTitleFont}>
            Business deduction summary
          </Text>
          <Text style={[possibleSummaryStyles.screenSubTitleFont, styles.subTitle]}>
            Based on your previous inputs.
          </Text>
          <SummaryView
            {...TABLE}
            data={main}
            lastSummeryField={
              others.length > 0 ? (
                <OtherCategories {...TABLE} rows={others} total={othersTotal} />
              ) : null
            }
            showBottom
            bottomLeftText="Total  deductions"
            bottomRightText={CurrencyNumberFormatNoDec(total)}
          />
          <Text style={[possibleSummaryStyles.screenSubTitleFont, styles.note]}>
            If you want to change the deduction amounts, you can go back and update them in the app.
          </Text>
        </>
      )}
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({
  subTitle: { marginTop: 8, marginBottom: 24, color: themeColor.offWhite },
  note: { marginVertical: 24, color: themeColor.silver },
});
