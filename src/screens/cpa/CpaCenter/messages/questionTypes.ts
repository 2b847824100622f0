/*
 * Makes the rows of the message centre from two groupings of the same year, all questions and the
 * open ones. The first decides which rows there are and in which order, the second only adds the
 * counts.
 */
import { CPAQuestionType } from '@/constants/cpa';
import { countOf } from '@/constants/helpers/texts';
import { type LookupTable, lookupTable } from '@/constants/lookupTable';
import type { CpaQueriesByType } from '@/contract/records/cpa';

const labels: LookupTable<string> = lookupTable({
  [CPAQuestionType.TAX_FILING]: 'Tax filing',
  [CPAQuestionType.GENERAL]: 'General',
  [CPAQuestionType.TXN_RELATED]: 'Expense',
  [CPAQuestionType.QTC]: 'Quarterly taxes',
});

export type QuestionTypeRow = { type: string; label: string; openCount: number; text: string };

/**
 * Open questions go first: 3 questions with 1 open give "Resolve your 1 CPA conversation", 3 with
 * none open are all resolved.
 */
const describe = (count: number, openCount: number) => {
  if (openCount > 0) return `Resolve your ${countOf(openCount, 'CPA conversation')}`;
  return count > 0 ? 'All your conversations have been resolved' : 'No conversation found';
};

/** The types that a year has, with how many of their questions are open. */
export const getQuestionTypeRows = (
  questions: CpaQueriesByType | never[],
  open: CpaQueriesByType,
): QuestionTypeRow[] =>
  Object.entries(questions).map(([type, { length }]) => {
    // A type with nothing open may be absent from the second grouping, which counts as 0. An empty
    // array instead of questions gives no rows.
    const openCount = open[type]?.length ?? 0;
    return { type, label: labels[type] ?? '', openCount, text: describe(length, openCount) };
  });
