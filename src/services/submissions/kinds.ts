import type { Body, Reply } from '@/contract/endpoints';
import type { CpaMessage } from '@/contract/records/cpa';
import type { ManualTransactionRequest, TransactionRecord } from '@/contract/records/transactions';
import { getMortgages, postNewMortgage } from '@/services/api/accounts';
import {
  getCPAQueries,
  getCpaConversation,
  postCpaMessage,
  postUserCPAQuery,
} from '@/services/api/cpa';
import { createIncomeReminder, getIncomeReminders } from '@/services/api/reminders';
import {
  getTransactions,
  postCreateSplitExpenses,
  postManualRentExpense,
} from '@/services/api/transactions';
import { allChangesAnswered } from '@/services/transactions/changeJournal';
import { getState } from '@/store/storeRef';
import { createSubmission } from './submission';

/** Asks for the list while the person fills in the form; without an answer nothing is known. */
const learnIds = (list: () => Promise<readonly { id: number }[]>) => {
  let ids: number[] = [];
  list().then(
    (entries) => {
      ids = entries.map(({ id }) => id);
    },
    () => undefined,
  );
  return () => ids;
};

const trimmed = (value: unknown) => (typeof value === 'string' ? value.trim() : value);

/** Backends store texts without the blanks around them. */
const holds = (entry: object, content: object) => {
  const stored = new Map(Object.entries(entry));
  return Object.entries(content).every(
    ([name, sent]) => trimmed(stored.get(name)) === trimmed(sent),
  );
};

// Expenses and income

const knownTransactions = () => {
  const { allYearsExpenses, allYearsParentExpenses, allYearsDeposits } =
    getState().transactionsData;
  return [allYearsExpenses, allYearsParentExpenses, allYearsDeposits]
    .flatMap((years) => Object.values(years))
    .flatMap((records) => Object.values(records))
    .map(({ id }: TransactionRecord) => id);
};

const cents = (amount: number) => Math.round(Math.abs(amount) * 100);

/** The backend may write the merchant in its own way. */
const isSameTransaction = (record: TransactionRecord, content: ManualTransactionRequest) =>
  record.txn_date === content.start_date &&
  cents(record.original_amount) === cents(content.amount) &&
  (record.manually_added || record.merchant_name === content.merchant_name);

export const submitTransaction = () =>
  createSubmission({
    known: knownTransactions,
    list: async ({ start_date }: ManualTransactionRequest) =>
      (await getTransactions({ year: Number(start_date.slice(0, 4)) })).data,
    isSame: isSameTransaction,
    send: async (content, formId) => (await postManualRentExpense(content, formId)).data,
  });
export type TransactionSubmission = ReturnType<typeof submitTransaction>;

type SplitRequest = Body<'POST /transaction/create_split_expenses/'>;
type Split = Reply<'POST /transaction/create_split_expenses/'>;

/** Who splits an expense anew gets new parts. */
export const submitSplit = (year: number) => {
  const list = async () => {
    const { data } = await getTransactions({ year });
    const byId = new Map(data.map((record) => [record.id, record]));
    return data.flatMap(({ id, child_expense_ids }) => {
      const parts = (child_expense_ids ?? []).flatMap((part) => byId.get(part) ?? []);
      const split: Split = { parent_expense_id: id, child_expenses_details: parts };
      return parts.slice(0, 1).map((first) => ({ ...split, id: first.id }));
    });
  };
  return createSubmission({
    known: knownTransactions,
    list,
    isSame: (split, { parent_expense_id }: SplitRequest) =>
      split.parent_expense_id === parent_expense_id,
    send: async (content, formId): Promise<Split> => {
      // The end of an earlier split would else take these parts away.
      await allChangesAnswered();
      return (await postCreateSplitExpenses(content, formId)).data;
    },
  });
};

// Forms whose entries the app does not keep

export const submitMortgage = () => {
  const list = async () => (await getMortgages()).data;
  return createSubmission({
    known: learnIds(list),
    list,
    isSame: holds,
    send: async (content: Body<'POST /mortgages/'>, formId) => {
      await postNewMortgage(content, formId);
    },
  });
};

export const submitReminder = () => {
  const list = async () => (await getIncomeReminders()).data.reminders;
  return createSubmission({
    known: learnIds(list),
    list,
    isSame: holds,
    send: async (content: Body<'POST /earning_tracker/create_reminder/'>, formId) =>
      (await createIncomeReminder(content, formId)).data,
  });
};

export const submitQuestion = (app_year: number) => {
  const list = async () =>
    (await getCPAQueries({ app_year })).data.flatMap(({ id, query, type }) =>
      id === null ? [] : [{ id, query, type }],
    );
  return createSubmission({
    known: learnIds(list),
    list,
    isSame: (question, { query, type }: Body<'POST /cpa_question/'>) =>
      holds(question, { query, type }),
    send: async (content, formId) => {
      const { data } = await postUserCPAQuery(content, formId);
      return { id: typeof data === 'number' ? data : data.id };
    },
  });
};
export type QuestionSubmission = ReturnType<typeof submitQuestion>;

// Messages have no ids, but their places in the conversation stay

type Message = Body<'POST /cpa_question/save_message/'>;
type Shown = (questionId: number) => readonly CpaMessage[] | undefined;

const ownMessages = (messages: readonly CpaMessage[] = []) =>
  messages
    .filter(({ author_type }) => author_type === 'END_USER')
    .map(({ message }, id) => ({ id, message }));

const submitMessage = (questionId: number, getShown: Shown) =>
  createSubmission({
    known: () => ownMessages(getShown(questionId)).map(({ id }) => id),
    list: async () => ownMessages((await getCpaConversation({ cpa_question_id: questionId })).data),
    isSame: ({ message }, content: Message) => holds({ message }, { message: content.message }),
    send: async (content, formId) => {
      await postCpaMessage(content, formId);
    },
  });

/**
 * For conversations, in which another text is another message and no correction. `getShown` gives
 * what has been loaded of one.
 */
export const createMessenger = (getShown: Shown) => {
  const submissions = new Map<string, ReturnType<typeof submitMessage>>();
  return (content: Message) => {
    const key = JSON.stringify(content);
    const submission = submissions.get(key) ?? submitMessage(content.cpa_question_id, getShown);
    submissions.set(key, submission);
    return submission;
  };
};
export type Messenger = ReturnType<typeof createMessenger>;
