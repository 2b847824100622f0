/*
 * Plays through what can go wrong between a form and the backend, in a test session whose requests
 * can be left unanswered or be answered by a page instead. Forms are opened, sent, corrected and
 * left, and what counts is how many entries the backend has afterwards compared with before.
 * Notices are collected anew for each test to see what the person was told.
 */
import { APP_CURR_YEAR } from '@/constants/years';
import { FORM_ID_HEADER } from '@/contract/formId';
import type { CpaMessage } from '@/contract/records/cpa';
import { type Notice, showNoticesWith } from '@/services/notices';
import { startSession, type TestSession } from '@/services/testing';
import { requestPostIncome, requestPostManualRent } from '@/services/transactions/additions';
import { fetchTransactions } from '@/services/transactions/loads';
import { dispatch, getState } from '@/store/storeRef';
import {
  submitMortgage,
  submitQuestion,
  submitReminder,
  submitSplit,
  submitTransaction,
} from './kinds';
import { createMessenger } from './messenger';

const FAILED = 'It could not be added.';
const start_date = `${APP_CURR_YEAR}-03-01`;
const EXPENSE = {
  merchant_name: 'Paper shop',
  amount: 12.5,
  start_date,
  classification_status: 'DE',
  irs_category: 'Supplies',
} as const;
const INCOME = {
  ...EXPENSE,
  merchant_name: 'Ann',
  amount: -900,
  classification_status: 'IN',
} as const;
const MORTGAGE = {
  title: 'Home',
  interest_amount: 8214,
  loan_term: 360,
  start_date,
  year: APP_CURR_YEAR,
};
const REMINDER = {
  amount_received_from: 'Ann ',
  amount_to_receive: 900,
  expected_date: start_date,
};
const QUESTION = { query: 'Is my desk deductible?', app_year: APP_CURR_YEAR, type: 'GENERAL' };

const MESSAGE = { message: 'And my chair?', author_type: 'END_USER', type: 'CHAT' } as const;

type Submission<Content> = {
  send: (content: Content) => Promise<unknown>;
  explain: (failure: string) => string;
  leave: () => void;
};
/** A form with what is always filled in, and where its entry will stand. */
const fill = <Content extends object>(
  path: string,
  open: () => Submission<Content>,
  content: Content,
) => ({
  path,
  open: () => {
    // With send taken out, the form can be spread over a session without hiding the session's own
    // send.
    const { send, ...form } = open();
    return { ...form, submit: (correction?: object) => send({ ...content, ...correction }) };
  },
});
type Form = ReturnType<ReturnType<typeof fill>['open']>;

const transactions = `/transaction/list_v2/?year=${APP_CURR_YEAR}`;
const questions = '/cpa_question/list_questions/';

/** As the forms do, which show in the store what they have added. */
const openTransaction = (add: typeof requestPostManualRent) => () => {
  const submission = submitTransaction();
  const send = async (content: Parameters<typeof add>[0]) => {
    // The action gives something falsy on failure instead of rejecting, so the failure is thrown
    // here to make this form behave like the others.
    if (!(await dispatch(add(content, submission)))) throw new Error('Nothing was added');
  };
  return { ...submission, send };
};

type Filled = ReturnType<typeof fill>;
const FORMS: [name: string, fillIn: (session: TestSession) => Filled | Promise<Filled>][] = [
  ['an expense', () => fill(transactions, openTransaction(requestPostManualRent), EXPENSE)],
  ['an income', () => fill(transactions, openTransaction(requestPostIncome), INCOME)],
  ['a mortgage', () => fill('/mortgages/', submitMortgage, MORTGAGE)],
  ['a reminder', () => fill('/earning_tracker/get_reminders/', submitReminder, REMINDER)],
  ['a question', () => fill(questions, () => submitQuestion(APP_CURR_YEAR), QUESTION)],
  [
    'a message',
    async ({ send, get }) => {
      const { data: cpa_question_id } = await send<number>('POST', '/cpa_question/', QUESTION);
      const message = { ...MESSAGE, cpa_question_id };
      const path = `/cpa_question/get_conversation_v2/?cpa_question_id=${cpa_question_id}`;
      let shown = await get<CpaMessage[]>(path);
      const openConversation = () => {
        // A new messenger has no submissions yet, so a message left behind is found through what
        // submitMessage keeps for all of them.
        const { submissionOf, leave } = createMessenger(() => shown);
        const submission = submissionOf(message);
        const send = async () => {
          await submission.send(message);
          // What is shown counts as known. Without this reload, the message just sent could be
          // taken for the next one with the same text.
          shown = await get(path);
        };
        return { ...submission, leave, send };
      };
      return fill(path, openConversation, message);
    },
  ],
];

/**
 * Opens a form and waits until the transactions are loaded and the lists asked for at the opening
 * have come in, so that the form knows which entries were there before.
 */
const open = async (fillIn: (typeof FORMS)[number][1], knowsForms = true) => {
  const session = await startSession();
  // Only the look at the list can prevent a double entry then.
  if (!knowsForms) session.ignoredHeaders.add(FORM_ID_HEADER);
  dispatch(fetchTransactions());
  await session.settled();
  const { path, open: openAnew } = await fillIn(session);
  const form = openAnew();
  await session.settled();
  const count = async () => {
    const data = await session.get<unknown[] | { reminders: unknown[] }>(path);
    return (Array.isArray(data) ? data : data.reminders).length;
  };
  const before = await count();
  return { ...session, ...form, openAnew, countAdded: async () => (await count()) - before };
};

let notices: Notice[];
beforeEach(() => {
  notices = [];
  showNoticesWith((notice) => notices.push(notice));
});

const failureOf = async ({ submit, explain }: Pick<Form, 'submit' | 'explain'>) => {
  await expect(submit()).rejects.toThrow();
  return explain(FAILED);
};

describe.each([
  ['that knows the ids of forms', true],
  ['that does not', false],
])('with a backend %s', (_, knowsForms) => {
  test.each(FORMS)('%s is added once, whatever becomes of the answers', async (_name, fillIn) => {
    const form = await open(fillIn, knowsForms);
    const { unanswered, answeredByPage, submit, openAnew, settled, countAdded } = form;

    answeredByPage.add('POST');
    expect(await failureOf(form)).toBe(FAILED);
    answeredByPage.clear();

    // Neither the answer nor what is asked afterwards gets through.
    unanswered.add('/');
    expect(await failureOf(form)).toMatch(/it will count only once/);
    expect(await failureOf(form)).toMatch(/it will count only once/);
    unanswered.clear();
    // The earlier tries did arrive. The form asks for the list first and finds the entry there, so
    // nothing is sent again.
    await submit();
    expect(await countAdded()).toBe(1);

    // The same again on purpose is another one, also when it gets there only at the second try.
    answeredByPage.add('POST');
    expect(await failureOf(form)).toBe(FAILED);
    answeredByPage.clear();
    await submit();
    expect(await countAdded()).toBe(2);
    unanswered.add('POST');
    // Only the answer to the POST is lost here, so the form finds the entry by itself and
    // resolves.
    await submit();
    expect(await countAdded()).toBe(3);

    // Given up and filled in anew, it is still the same.
    unanswered.clear();
    const givenUp = openAnew();
    // The known ids have to come in before everything goes unanswered.
    await settled();
    unanswered.add('/');
    expect(await failureOf(givenUp)).toMatch(/it will count only once/);
    givenUp.leave();
    unanswered.clear();
    // The new form passes the content to the one left behind, which is still open, so the count
    // goes from 3 to 4 and not to 5.
    await openAnew().submit();
    expect(await countAdded()).toBe(4);
    expect(notices).toEqual([]);
  });
});

test('who gives up an expense that has arrived after all is told so, and sees it', async () => {
  const form = await open(FORMS[0][1]);
  form.unanswered.add('/');
  await failureOf(form);
  form.unanswered.clear();
  form.leave();
  // Opened before the delayed look has its answer, so this is the latest form when the person is
  // told.
  const filledInAnew = form.openAnew();
  await form.settled();
  expect(notices).toMatchObject([{ message: expect.stringMatching(/had arrived after all/) }]);
  const [shown] = getState().transactionsData.allYearsExpenses[APP_CURR_YEAR];
  expect(shown.merchant_name).toBe(EXPENSE.merchant_name);

  // Counted from this test, the first form is number 1 and this one 2. The notice came during 2,
  // so the same content still means the first entry, while the next form is number 3 and sends
  // anew.
  await filledInAnew.submit();
  expect(await form.countAdded()).toBe(1);

  // By now, the same again is another one.
  await form.openAnew().submit();
  expect(await form.countAdded()).toBe(2);
});

const ABOUT_RIDE = { ...QUESTION, type: 'TXN_RELATED', txn_ids: [2] };
// The first case differs only in its expense, so the ids have to be compared. In the second the
// entry is equal, but the list failed at the opening, and without known ids no entry is taken for
// the form's own.
test.each([
  ['one about another expense', { ...ABOUT_RIDE, txn_ids: [1] }, true],
  ['an earlier one while nobody can tell what there was', ABOUT_RIDE, false],
])('a question is not taken for %s', async (_, earlier, isListKnown) => {
  const form = await open(({ answeredByPage }) => {
    if (!isListKnown) answeredByPage.add('list_questions');
    return fill(questions, () => submitQuestion(APP_CURR_YEAR), ABOUT_RIDE);
  });
  await form.send('POST', '/cpa_question/', earlier);
  form.answeredByPage.add('POST');
  await failureOf(form);
  form.answeredByPage.clear();
  await form.submit();
  expect(await form.countAdded()).toBe(2);
});

test('a corrected reminder is not taken for one that was added elsewhere since', async () => {
  const form = await open(() => fill('/earning_tracker/get_reminders/', submitReminder, REMINDER));
  form.answeredByPage.add('POST');
  await failureOf(form);
  const corrected = { ...REMINDER, amount_to_receive: 950 };
  // This goes through the session and not through the form. The look before the next try adds its
  // id to the known ones; else that try, which fails too, would pass for this entry.
  await form.send('POST', '/earning_tracker/create_reminder/', corrected);
  await expect(form.submit(corrected)).rejects.toThrow();
  form.answeredByPage.clear();
  await form.submit(corrected);
  expect(await form.countAdded()).toBe(2);
});

test.each([true, false])(
  'who corrects a form whose first try had arrived after all is told so (known what was there: %s)',
  async (isListKnown) => {
    const form = await open(({ answeredByPage }) => {
      if (!isListKnown) answeredByPage.add('get_reminders');
      return fill('/earning_tracker/get_reminders/', submitReminder, REMINDER);
    });
    form.answeredByPage.clear();
    form.unanswered.add('/');
    await failureOf(form);
    form.unanswered.clear();
    // With a known list, the first try is found before anything is sent. Without one, the
    // correction goes out, the backend answers with the first entry of 900, and the list shows
    // none of 950. Either way the person is told once.
    const added = await form.submit({ amount_to_receive: 950 });
    expect(added).toMatchObject({ amount_to_receive: 900 });
    expect(await form.countAdded()).toBe(1);
    expect(notices).toMatchObject([{ message: expect.stringMatching(/had arrived after all/) }]);
  },
);

test('an expense is split once, and its parts are known after a lost answer', async () => {
  const { send, unanswered, get, settled } = await startSession();
  const { data: expense } = await send<{ id: number }>(
    'POST',
    '/transaction/manual_expense/',
    EXPENSE,
  );
  const split_details = [10, 2.5].map((amount) => ({
    amount,
    irs_category: 'Supplies',
    classification_status: 'DE' as const,
  }));
  dispatch(fetchTransactions());
  // The year has to be loaded before the split, or its parts could not be told from older records.
  await settled();
  unanswered.add('POST');
  const split = await submitSplit(APP_CURR_YEAR).send({
    parent_expense_id: expense.id,
    split_details,
  });
  expect(split).toMatchObject({
    parent_expense_id: expense.id,
    child_expenses_details: [{ current_amount: 10 }, { current_amount: 2.5 }],
  });
  // The expense itself stays in the list beside its two parts.
  expect(await get(transactions)).toHaveLength(3);
});
