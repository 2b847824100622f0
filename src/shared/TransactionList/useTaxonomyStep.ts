import { useState } from 'react';
import type { TransactionId } from '@/contract/records/transactions';

type Done = { expenseIds?: TransactionId[] };

export type TaxonomyState = {
  open?: boolean;
  screen?: string;
  defaultUserSelectedCategory?: string | null;
  expenseIds?: TransactionId[];
  onDone?: (done?: Done) => void;
  onCancel?: () => void;
};

type Question = { expenseIds: TransactionId[]; screen?: string; category?: string | null };

/** Asks for an IRS category before an action goes on. */
export const useTaxonomyStep = () => {
  const [taxonomyState, setTaxonomyState] = useState<TaxonomyState>({});

  /** Gives the expenses that got their category, or nothing when the user backs out. */
  const assignCategory = ({ expenseIds, screen, category = null }: Question) =>
    new Promise<TransactionId[] | undefined>((resolve) => {
      let isAnswered = false;
      const answer = (after: TaxonomyState, ids?: TransactionId[]) => {
        // The overlay closes itself after it is done.
        if (isAnswered) return;
        isAnswered = true;
        setTaxonomyState(after);
        resolve(ids);
      };
      setTaxonomyState({
        open: true,
        ...(screen && { screen }),
        defaultUserSelectedCategory: category,
        expenseIds,
        onDone: (done) => {
          const ids = done?.expenseIds ?? expenseIds;
          answer({ open: false, expenseIds: ids }, ids);
        },
        onCancel: () => answer({ open: false }),
      });
    });

  return { taxonomyState, assignCategory };
};
