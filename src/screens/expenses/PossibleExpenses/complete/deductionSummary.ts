import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import type { ItemizedDeductionRow } from '@/contract/records/summaries';

export type SummaryViewRow = {
  icon?: { uri: string };
  leftText: string;
  rightText: string;
  /** Explains the row, if there is something to explain. */
  extraInfo?: string;
};

const describe = (row: ItemizedDeductionRow): SummaryViewRow => ({
  icon: row.image_url ? { uri: row.image_url } : undefined,
  leftText: row.category_display_name,
  rightText: CurrencyNumberFormatNoDec(row.amount),
  extraInfo: row.info || undefined,
});

const totalOf = (rows: readonly { amount: number }[]) =>
  rows.reduce((total, { amount }) => total + amount, 0);

const MOST_ROWS = 8;

/** The table shows only so many categories; the others share its last row. */
export const summarizeBusiness = (rows: readonly ItemizedDeductionRow[] = []) => {
  const end = rows.length > MOST_ROWS ? MOST_ROWS - 1 : MOST_ROWS;
  const others = rows.slice(end);
  return {
    main: rows.slice(0, end).map(describe),
    others: others.map(describe),
    othersTotal: totalOf(others),
    total: totalOf(rows),
  };
};
