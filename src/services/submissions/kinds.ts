/*
 * Describes for each kind of form how it is sent, how its entries are listed and when an entry
 * counts as the one sent; submissionsOf turns each description into a function that opens forms.
 * After a lost answer the form lists the entries and looks for one whose id was not known before
 * and for which isSame holds. Transactions and splits take the known ids from the store, the
 * others ask for their list when the form is opened.
 */
import type { Body, Reply } from '@/contract/endpoints';
import type { CpaQuery } from '@/contract/records/cpa';
import type { MortgageRecord } from '@/contract/records/mortgages';
import type { IncomeReminder } from '@/contract/records/reminders';
import type { ManualTransactionRequest, TransactionRecord } from '@/contract/records/transactions';
import { getMortgages, postNewMortgage } from '@/services/api/accounts';
import { getCPAQueries, postUserCPAQuery } from '@/services/api/cpa';
import { createIncomeReminder, getIncomeReminders } from '@/services/api/reminders';
import {
  getTransactions,
  postCreateSplitExpenses,
  postManualRentExpense,
} from '@/services/api/transactions';
import { refreshTransactions, setItemizedObsolete } from '@/services/transactions/loads';
import { allChangesAnswered } from '@/services/transactions/saveTurns';
import { isYearLoaded } from '@/store/slices/transactionsData';
import { dispatch, getState } from '@/store/storeRef';
import type { Entry, Kind } from './filledForm';
import { learnIds } from './learnedIds';
import { areSameIds, holds, isSameAmount, isSameMerchant } from './sameContent';
import { submissionsOf } from './submission';

// Expenses and income

/** Before a year is loaded, nobody knows what stands in it. */
const knownTransactions = (year: number) => {
  const { transactionsData } = getState();
  // An empty list would claim that nothing was there, and an old entry could then pass for the new
  // one.
  if (!isYearLoaded(transactionsData, year)) return undefined;
  const { allYearsExpenses, allYearsParentExpenses, allYearsDeposits } = transactionsData;
  return [allYearsExpenses, allYearsParentExpenses, allYearsDeposits]
    .flatMap((years) => Object.values(years))
    .flatMap((records) => Object.values(records))
    .map(({ id }: TransactionRecord) => id);
};

const refresh = () => void dispatch(refreshTransactions());
const yearOf = ({ start_date }: ManualTransactionRequest) => Number(start_date.slice(0, 4));

export const submitTransaction = submissionsOf(
  (): Kind<ManualTransactionRequest, TransactionRecord> => ({
    known: (content) => knownTransactions(yearOf(content)),
    list: async (content) => (await getTransactions({ year: yearOf(content) })).data,
    // The date has to match exactly, amount and merchant only loosely. An older purchase just like
    // it does not get in the way, as its id is among the known ones.
    isSame: (record, { start_date, amount, merchant_name }) =>
      record.txn_date === start_date &&
      isSameAmount(record.original_amount, amount) &&
      isSameMerchant(record.merchant_name, merchant_name),
    send: async (content, formId) => (await postManualRentExpense(content, formId)).data,
    refresh,
  }),
);
export type TransactionSubmission = ReturnType<typeof submitTransaction>;

type SplitRequest = Body<'POST /transaction/create_split_expenses/'>;
type Split = Reply<'POST /transaction/create_split_expenses/'>;

/** Who splits an expense anew gets new parts. */
export const submitSplit = submissionsOf(
  (year: number): Kind<SplitRequest, Split & Entry, Split> => ({
    known: () => knownTransactions(year),
    list: async () => {
      const { data } = await getTransactions({ year });
      const byId = new Map(data.map((record) => [record.id, record]));
      return data.flatMap(({ id, child_expense_ids }) => {
        const parts = (child_expense_ids ?? []).flatMap((part) => byId.get(part) ?? []);
        const split: Split = { parent_expense_id: id, child_expenses_details: parts };
        // A split goes by the id of its first part, since the expense itself was known before:
        // expense 7 split into 8 and 9 is listed as 8, which is new. A record without parts gives
        // no entry.
        return parts.slice(0, 1).map((first) => ({ ...split, id: first.id }));
      });
    },
    // A category left out when sending counts as null, like one missing from the stored part.
    isSame: ({ parent_expense_id, child_expenses_details: parts }, content) =>
      parent_expense_id === content.parent_expense_id &&
      parts.length === content.split_details.length &&
      content.split_details.every(({ amount, irs_category = null }) =>
        parts.some(
          (part) =>
            isSameAmount(part.original_amount, amount) &&
            (part.irs_category ?? null) === irs_category,
        ),
      ),
    send: async (content, formId) => {
      // The end of an earlier split would else take these parts away.
      await allChangesAnswered();
      return (await postCreateSplitExpenses(content, formId)).data;
    },
    refresh,
  }),
);

// Forms whose entries the app does not keep

export const submitMortgage = submissionsOf(
  (): Kind<Body<'POST /mortgages/'>, MortgageRecord, void> => {
    // learnIds calls this at once, so the known ids date from the opening of the form and not from
    // the first sending.
    const list = async () => (await getMortgages()).data;
    return {
      known: learnIds(list),
      list,
      isSame: holds,
      // The result is undefined after a plain send but a record when the entry was found again, so
      // callers cannot rely on either.
      send: async (content, formId) => {
        await postNewMortgage(content, formId);
      },
      refresh: () => dispatch(setItemizedObsolete()),
    };
  },
);

export const submitReminder = submissionsOf(
  (refresh?: () => void): Kind<Body<'POST /earning_tracker/create_reminder/'>, IncomeReminder> => {
    const list = async () => (await getIncomeReminders()).data.reminders;
    return {
      known: learnIds(list),
      list,
      isSame: holds,
      send: async (content, formId) => (await createIncomeReminder(content, formId)).data,
      refresh,
    };
  },
);

type Question = Pick<CpaQuery, 'query' | 'type' | 'txn_ids'> & Entry;

/** The app often words the question itself, the same for all expenses of a merchant. */
export const submitQuestion = submissionsOf(
  (app_year: number): Kind<Body<'POST /cpa_question/'>, Question, Entry> => {
    // A question without an id could not be told from the known ones, so it is left out.
    const list = async () =>
      (await getCPAQueries({ app_year })).data.flatMap(({ id, query, type, txn_ids }) =>
        id === null ? [] : [{ id, query, type, txn_ids }],
      );
    return {
      known: learnIds(list),
      list,
      // The expense ids are compared apart, since holds uses strict equality and two separate
      // arrays never pass it. The year needs no comparison, as the list was asked for one year
      // only.
      isSame: (question, { query, type, txn_ids }) =>
        holds(question, { query, type }) && areSameIds(question.txn_ids, txn_ids),
      send: async (content, formId) => {
        const { data } = await postUserCPAQuery(content, formId);
        // The endpoint may answer with the bare id or with a record; both become an entry.
        return { id: typeof data === 'number' ? data : data.id };
      },
    };
  },
);
export type QuestionSubmission = ReturnType<typeof submitQuestion>;
