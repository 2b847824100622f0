import { APP_CURR_YEAR } from '@/constants/years';
import { FORM_ID_HEADER } from '@/contract/formId';
import { type Notice, showNoticesWith } from '@/services/notices';
import { startSession, type TestSession } from '@/services/testing';
import {
  createMessenger,
  submitMortgage,
  submitQuestion,
  submitReminder,
  submitSplit,
  submitTransaction,
} from './kinds';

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
};
/** A filled-in form, and where its entry will stand. */
const fill = <Content>(path: string, { send, explain }: Submission<Content>, content: Content) => ({
  path,
  submit: () => send(content),
  explain,
});
type Form = ReturnType<typeof fill>;

const transactions = `/transaction/list_v2/?year=${APP_CURR_YEAR}`;
const FORMS: [name: string, open: (session: TestSession) => Form | Promise<Form>][] = [
  ['an expense', () => fill(transactions, submitTransaction(), EXPENSE)],
  ['an income', () => fill(transactions, submitTransaction(), INCOME)],
  ['a mortgage', () => fill('/mortgages/', submitMortgage(), MORTGAGE)],
  ['a reminder', () => fill('/earning_tracker/get_reminders/', submitReminder(), REMINDER)],
  [
    'a question',
    () => fill('/cpa_question/list_questions/', submitQuestion(APP_CURR_YEAR), QUESTION),
  ],
  [
    'a message',
    async ({ send }) => {
      const { data: cpa_question_id } = await send<number>('POST', '/cpa_question/', QUESTION);
      const message = { ...MESSAGE, cpa_question_id };
      const path = `/cpa_question/get_conversation_v2/?cpa_question_id=${cpa_question_id}`;
      return fill(path, createMessenger(() => [])(message), message);
    },
  ],
];

const open = async (fillIn: (typeof FORMS)[number][1], knowsForms = true) => {
  const session = await startSession();
  if (!knowsForms) session.ignoredHeaders.add(FORM_ID_HEADER);
  const form = await fillIn(session);
  await session.settled();
  const count = async () => {
    const data = await session.get<unknown[] | { reminders: unknown[] }>(form.path);
    return (Array.isArray(data) ? data : data.reminders).length;
  };
  const before = await count();
  return { ...session, ...form, countAdded: async () => (await count()) - before };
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
    const { unanswered, answeredByPage, submit, countAdded } = form;

    answeredByPage.add('POST');
    expect(await failureOf(form)).toBe(FAILED);
    answeredByPage.clear();

    // Neither the answer nor what is asked afterwards gets through.
    unanswered.add('/');
    expect(await failureOf(form)).toMatch(/it will count only once/);
    expect(await failureOf(form)).toMatch(/it will count only once/);
    unanswered.clear();
    await submit();
    expect(await countAdded()).toBe(1);

    // The same again on purpose is another one.
    unanswered.add('POST');
    await submit();
    expect(await countAdded()).toBe(2);
    expect(notices).toEqual([]);
  });
});

test('who corrects a form whose first try had arrived after all is told so', async () => {
  const submission = submitReminder();
  const form = await open(() => fill('/earning_tracker/get_reminders/', submission, REMINDER));
  form.unanswered.add('/');
  await failureOf(form);
  form.unanswered.clear();
  const added = await submission.send({ ...REMINDER, amount_to_receive: 950 });
  expect(added).toMatchObject({ amount_to_receive: 900 });
  expect(await form.countAdded()).toBe(1);
  expect(notices).toMatchObject([{ message: expect.stringMatching(/had arrived after all/) }]);
});

test('an expense is split once, and its parts are known after a lost answer', async () => {
  const { send, unanswered, get } = await startSession();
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
  unanswered.add('POST');
  const split = await submitSplit(APP_CURR_YEAR).send({
    parent_expense_id: expense.id,
    split_details,
  });
  expect(split).toMatchObject({
    parent_expense_id: expense.id,
    child_expenses_details: [{ current_amount: 10 }, { current_amount: 2.5 }],
  });
  expect(await get(transactions)).toHaveLength(3);
});
