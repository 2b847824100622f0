/*
 * Holds the figures, open panels and button handlers of the standard deduction screen. The figures
 * come from the stored summary and are compared with the itemized total. A new filing status is
 * saved first, then the stored summary is marked obsolete and the loader shown; when the loader
 * reports back through onAnalyzed, the new figures are fetched. Retrying enters the same path at
 * the loader.
 */
import { useState } from 'react';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { textOf } from '@/constants/helpers/answers';
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import type { AppNavigation } from '@/kit/navigation/types';
import { logClickEvent } from '@/services/analytics/events';
import { setItemizedObsolete } from '@/services/transactions/statuses';
import { breakDownStandard } from '@/shared/StandardDeduction/breakDownStandard';
import { getCurrentAppYearTaxProfileDetails } from '@/store/slices/taxProfile';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { saveTaxProfileQuestion } from '@/taxProfile/answerSaves';
import { useSummaryRefresh } from './useSummaryRefresh';

const { FILING_STATUS } = TAX_PROFILE_QUESTIONS;
const { PRIMARY, TERTIARY, IMAGE } = CLICK_EVENT_TYPE;

const logPress = (short_desc: string, text: string, type: string) =>
  logClickEvent({ short_desc, text, type, screen: 'standdeduction' });

export const GOT_IT = 'Got it!';
export const VIEW_SCHEDULE_A = 'View Schedule A deductions';

export const useStandardDeduction = (navigation: AppNavigation) => {
  const { appYear, summary, hasFailed, refresh } = useSummaryRefresh();
  const filingStatus = textOf(
    useSelector(getCurrentAppYearTaxProfileDetails)[FILING_STATUS]?.answer,
  );
  const [isBreakdownOpen, setIsBreakdownOpen] = useState(false);
  const [isDrawerOpen, setIsDrawerOpen] = useState(false);
  const [isLoading, setIsLoading] = useState(false);
  /** Since a new filing status the figures are other ones than those the user came with. */
  const [isRefreshed, setIsRefreshed] = useState(false);

  // Without a summary both amounts are 0. These defaults replace only undefined, whereas the
  // itemized total below also turns null into 0.
  const { standard_deductions = 0, charity_cap = 0 } = summary ?? {};
  const itemized = summary?.sch_a_deductions ?? 0;
  // Strictly higher: with 900 on both sides this is false, and schedule A wins.
  const isStandardHigher = standard_deductions > itemized;

  return {
    standard: standard_deductions,
    charityCap: charity_cap,
    itemized,
    isStandardHigher,
    filingStatus,
    breakdown: breakDownStandard(summary),
    isBreakdownOpen,
    isDrawerOpen,
    isLoading,
    isRefreshed,
    hasFailed,
    toggleBreakdown: () => setIsBreakdownOpen((isOpen) => !isOpen),
    onInfoPress: () => {
      logPress('std_ded_i_icon', '', IMAGE);
      setIsBreakdownOpen((isOpen) => !isOpen);
    },
    onFilingStatusPress: () => {
      logPress('current_filing_status', 'Current filing status', IMAGE);
      setIsDrawerOpen((isOpen) => !isOpen);
    },
    closeDrawer: () => setIsDrawerOpen(false),
    saveFilingStatus: async (answer: string) => {
      // Must come first and be awaited: if it rejects, the lines below are skipped, so the drawer
      // stays open and the summary is not marked obsolete.
      await dispatch(saveTaxProfileQuestion({ questionId: FILING_STATUS, answer, appYear }));
      // Whoever leaves before the new figures are here must not find the old ones elsewhere.
      dispatch(setItemizedObsolete());
      setIsDrawerOpen(false);
      // Only shows the loader; the request itself waits for onAnalyzed.
      setIsLoading(true);
    },
    onRetry: () => setIsLoading(true),
    onAnalyzed: async () => {
      // A failed refresh leaves isRefreshed as it was, but the loader is taken away in both cases,
      // so that the failure can be seen.
      if (await refresh()) setIsRefreshed(true);
      setIsLoading(false);
    },
    onGotIt: () => {
      logPress('gotit_standdeduction', GOT_IT, PRIMARY);
      navigation.goBack();
    },
    onViewScheduleA: () => {
      // The logged type follows the comparison: with 15,000 against 250 the press counts as
      // tertiary, with a tie as primary.
      logPress('view_scha_ded_cta', VIEW_SCHEDULE_A, isStandardHigher ? TERTIARY : PRIMARY);
      navigation.navigate('ItemizedScreen', { goToTaxProfile: !isRefreshed });
    },
  };
};

export type StandardDeductionState = ReturnType<typeof useStandardDeduction>;
