export { AreaGraph } from './AreaGraph';
export { BarGraph } from './BarGraph';
export { GroupBarGraph } from './GroupBarGraph';
export { PeriodChange } from './PeriodChange';
export { type GraphValue, getPeriodSeries } from './periods';
