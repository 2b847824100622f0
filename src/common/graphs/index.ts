export { BarGraph } from './BarGraph';
export { GroupBarGraph } from './GroupBarGraph';
export { type GraphValue, getPeriodSeries } from './periods';
export { useFinancialTrackerGraph } from './useFinancialTrackerGraph';
