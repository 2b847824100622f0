import type { TransactionId } from '@/contract/records/transactions';

export type CpaQueriesScreens = {
  CPAQueries:
    | {
        /** Which questions are listed; without it all. */
        type?: string;
        /** Told when no question about an expense is open any more. */
        onDoneReview?: () => void;
      }
    | undefined;
  CPAResponse: {
    id?: number;
    /** The same as `id`, from a link. */
    question_id?: number;
    /** For the CPA centre, to which the way back then leads. */
    normalBack?: boolean;
  };
  CPAListView: { allExpenseIds: TransactionId[] };
};
