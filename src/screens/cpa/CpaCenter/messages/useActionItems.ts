/*
 * Reads the open questions of both years from the store, makes the cards for the selected one and
 * logs what the centre shows. Presses lead to the conversation or to the tax filing.
 */
import { useEffect, useMemo } from 'react';
import { CPAQuestionType } from '@/constants/cpa';
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import { goTo } from '@/kit/navigation/goTo';
import { logInfoEvent } from '@/services/analytics/events';
import { useSelector } from '@/store/useSelector';
import type { CenterNavigation } from '../flow';
import { getActionItems } from './actionItems';

const { TAX_FILING } = CPAQuestionType;

/** What accountants need for the selected year's return, and whether they need something for the other's. */
export const useActionItems = (navigation: CenterNavigation) => {
  const appYear = useSelector((state) => state.appYear);
  const otherYear = appYear === APP_CURR_YEAR ? APP_PREV_YEAR : APP_CURR_YEAR;
  const open = useSelector(({ cpaCenter }) => cpaCenter.actionRequiredCpaQueries);
  // The presence of the key decides, not the length of its list, so an empty list would count as
  // waiting.
  const isOtherYearWaiting = TAX_FILING in open[otherYear]!;
  // Kept between renders because the effect below depends on the items; a new array each time
  // would log a view at every render.
  const items = useMemo(
    () =>
      getActionItems(open[appYear]!, {
        // The names shift here: the route's status takes the sub-type, and the real status travels
        // as queryStatus.
        openConversation: ({ id, sub_type, status }) =>
          navigation.navigate('CpaCenterResponse', {
            id: id ?? undefined,
            status: sub_type,
            queryStatus: status,
          }),
        reviewReturn: () =>
          goTo(navigation, 'FileTaxReturn', { screen: 'FileTaxReturnSummary', pop: true }),
      }),
    [open, appYear, navigation],
  );
  // Runs again when the year or the open questions change, so one visit can log several views.
  useEffect(() => {
    logInfoEvent({
      short_desc: 'screen_view',
      screen: 'cpa-center',
      extraParams: {
        screen_name: 'cpa-center',
        base_year: appYear,
        year_change_nudge: isOtherYearWaiting,
        Tax_filing_queries: open[appYear]![TAX_FILING] ?? 0,
        Tax_profile_queries: null,
        Action_cards_shown: items,
      },
    });
  }, [items, appYear, isOtherYearWaiting, open]);
  return { items, otherYear, isOtherYearWaiting };
};
