/** By year: what the analysis of the user's history has found so far. */
export type HistoricalTxnsStatus = Record<
  | 'total_expenses'
  | 'unique_merchants'
  | 'data_points_examined'
  | 'possible_cards'
  | 'rent_txns_count'
  | 'sum_of_expenses',
  Record<string, number>
>;
