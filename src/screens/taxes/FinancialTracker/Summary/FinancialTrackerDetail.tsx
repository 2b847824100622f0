/*
 * Loads the figures of one year and lays them out as a header and graphs under one shimmer. The
 * outer component finds the year and records the visit; the inner one queries by that year and by
 * the user's last change, so a new decision brings new figures. An error takes the place of the
 * whole page. While it waits, the parts render without data or under the shimmer and take no
 * touches.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { VISITED_SCREEN_NAMES_IN_BACKEND } from '@/constants/events';
import { useQuery } from '@/kit/hooks';
import { ShimmerProvider } from '@/kit/Shimmer';
import { themeColor } from '@/kit/theme';
import { MARGIN_SIDE } from '@/kit/VelmorScreen';
import { postUserVisitedScreenAction } from '@/services/actions/appData';
import { trackScreenOpen } from '@/services/analytics/events';
import { getFinancialTrackerDetails } from '@/services/api/taxEngine';
import { HaveSuggestions } from '@/shared/HaveSuggestions';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { FTErrorScreen } from '../FilingStatus/FTErrorScreen';
import { IncomeVsExpense } from '../graphs/IncomeVsExpense';
import { NetSavingsGraph } from '../graphs/NetSavingsGraph';
import { SavingGraph } from '../graphs/SavingGraph';
import { Header } from './Header';

type Props = {
  /** The totals of the year are on their way. */
  isLoading: boolean;
  onBack: () => void;
};

const SUGGESTIONS = {
  description: 'Your feedback helps us enhance your financial tracker experience.',
};

const Figures = ({ year, isLoading, onBack }: Props & { year: number }) => {
  const appYear = useSelector((state) => state.appYear);
  const changedAt = useSelector(
    ({ txnsTotalSummary }) => txnsTotalSummary.data[0]?.last_user_modification_time,
  );
  const query = useQuery(
    {
      // The year is kept beside its figures, so the result itself tells whose they are. After a
      // switch from 2023 to 2024 a result marked 2023 is ignored until the new one arrives.
      queryFn: async () => {
        const { data: details } = await getFinancialTrackerDetails(year);
        return { data: { year, details } };
      },
    },
    [year, changedAt],
  );
  // Has to stay below the hooks, which must run on every render.
  if (query.error) return <FTErrorScreen {...query} onBack={onBack} error={query.error} />;

  // Right after a switch the figures are still those of the other year.
  const details = query.data?.year === year ? query.data.details : undefined;
  // The last test covers a switch whose totals are still to come: with totals for 2023 and 2024
  // chosen in the app, the figures of 2023 match their query but stay under the shimmer.
  const isWaiting = isLoading || query.isLoading || !details || year !== appYear;
  return (
    <ScrollView showsVerticalScrollIndicator={false} keyboardShouldPersistTaps="handled">
      <ShimmerProvider isLoading={isWaiting}>
        <View style={{ pointerEvents: isWaiting ? 'none' : 'auto' }}>
          <Header
            ytd={details?.ytd}
            stateTaxCase={details?.state_tax_case}
            changedAt={changedAt}
            appYear={year}
            reFetch={query.reFetch}
          />
          <View style={styles.band} />
          <View style={styles.cards}>
            <IncomeVsExpense data={details} />
            <SavingGraph data={details} />
            <NetSavingsGraph data={details} />
            <HaveSuggestions bottomSheet={SUGGESTIONS} />
          </View>
        </View>
      </ShimmerProvider>
    </ScrollView>
  );
};

/** Where the money of the year came from and went. Opening it sets the tracker up. */
export const FinancialTrackerDetail = (props: Props) => {
  // Without any totals the figures still have their year.
  const year = useSelector(
    ({ txnsTotalSummary, appYear }) => txnsTotalSummary.data[0]?.year ?? appYear,
  );
  // Runs once per mount and not again for another year. `void` drops the result, as nothing here
  // waits for the visit to be recorded.
  useEffect(() => {
    trackScreenOpen('FinancialTracker');
    void dispatch(postUserVisitedScreenAction(VISITED_SCREEN_NAMES_IN_BACKEND.FINANCIAL_TRACKER));
  }, []);
  return <Figures {...props} year={year} />;
};

/**
 * The band has no side padding and so spans the full width of the scroll view; the cards bring
 * their own margin.
 */
const styles = StyleSheet.create({
  band: { height: 8, backgroundColor: themeColor.black90 },
  cards: { gap: 16, paddingHorizontal: MARGIN_SIDE, paddingVertical: 24 },
});
