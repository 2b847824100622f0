import type { TransactionRecord } from '@/contract/records/transactions';
import { AISuggestion } from '../AiSuggestionBadge';

/** What the A.I. thinks of the merchant whose rows follow. */
export const FirstSuggestion = ({ row }: { row?: TransactionRecord }) =>
  row ? (
    <AISuggestion
      merchantName={row.merchant_name}
      type={row.recommended_classification_status}
      animate={false}
      style={{ marginBottom: 12, marginHorizontal: 12 }}
    />
  ) : null;
