import { useMemo, useState } from 'react';
import { GRAPH_CARD_OPTIONS, type GraphCardOption } from '@/kit/GraphCard/options';
import { GRAPH_PERIODS, type GraphPeriodConfig } from '@/kit/graphs/periods';
import { useSelector } from '@/store/useSelector';

const LAST_MONTH = 11;

const atYear = (appYear: number) => {
  const now = new Date();
  return {
    appYear,
    // Everything a card shows is of one moment.
    now,
    option: GRAPH_CARD_OPTIONS.MONTHLY as GraphCardOption,
    selected: appYear === now.getFullYear() ? now.getMonth() : LAST_MONTH,
  };
};

/** Which periods a graph card shows and which one is selected. Each card has its own. */
export const useFinancialTrackerGraph = () => {
  const appYear = useSelector((state) => state.appYear);
  const [kept, setState] = useState(() => atYear(appYear));
  const state = kept.appYear === appYear ? kept : atYear(appYear);
  if (state !== kept) setState(state);

  const { option, now, selected } = state;
  const processingInfo = useMemo((): GraphPeriodConfig => {
    const { startOf, ...rules } = GRAPH_PERIODS[option];
    return { ...rules, filter: (period) => startOf(period) <= now };
  }, [option, now]);

  /** Also selects the latest period that has started. */
  const onMenuChange = (chosen: GraphCardOption) => {
    const at = new Date();
    const { labels, startOf } = GRAPH_PERIODS[chosen];
    const last = labels.findLastIndex((_, index) => startOf({ index, appYear }) <= at);
    setState({ appYear, now: at, option: chosen, selected: last });
  };

  return {
    menuValue: option,
    processingInfo,
    onMenuChange,
    selectedValue: selected,
    setSelectedValue: (index: number) => setState((before) => ({ ...before, selected: index })),
    appYear,
  };
};
