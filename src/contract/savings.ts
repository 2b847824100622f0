import type { RecommendationRecord } from './records/recommendations';

/** What following a recommendation saves. One that doubts deductions names what they came to. */
export const savingOf = ({
  type,
  approx_value = 0,
}: Pick<RecommendationRecord, 'type' | 'approx_value'>): number =>
  type === 'claim_less_deductions' ? 0 : approx_value;
