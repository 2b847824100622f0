import type { PendingAccountInfo } from '../../../src/contract/records/pendingAccounts';
import type { UploadedStatement } from '../../../src/contract/records/statements';
import type { Transaction } from '../../domain/types';
import { type Session, startBackend } from '../../testing';

const DAY = 86_400_000;

const uploadStatement = async (user: Session, filename: string) => {
  const body = { filename, s3_key: filename };
  const { data } = await user.send<UploadedStatement>('POST', '/bank_statements/', body);
  await user.send('POST', '/bank_statements/submit/', { stmt_ids: [data.id] });
};

const linkBank = async (user: Session, mask: string) => {
  const { data } = await user.send<PendingAccountInfo>('POST', '/plaid_item/create_v2/', {
    public_token: 'x',
    institution: { institution_id: `ins_${mask}`, name: 'A bank' },
    accounts: [{ name: 'Checking', mask, subtype: 'checking' }],
  });
  await user.send('POST', '/plaid_account/', { accounts: data.new_accounts });
};

const sendByMail = (user: Session) => user.send('POST', '/transaction/send_email_request_csv/', {});

/** What decides on the taxes of the year, and what each source has of its own. */
const sumUp = (list: Transaction[]) => {
  const of = (fits: (one: Transaction) => boolean) => list.filter(fits);
  const total = (part: Transaction[]) => part.reduce((sum, one) => sum + one.current_amount, 0);
  const bills = of(({ details }) => details === 'Recurring payment');
  const customers = of(({ txn_category }) => txn_category === 'Client payment');
  return {
    regular: [bills.length, total(bills), customers.length, total(customers)],
    everyday: of(({ details }) => details === 'Card payment').length,
  };
};

it('knows each bill and customer of a month once, however many sources tell of them', async () => {
  const { signIn, pass } = startBackend();
  const user = await signIn('ann@velmor.test');
  const list = () => user.get<Transaction[]>('/transaction/list_v2/?year=2026');
  const after = async (change: Promise<unknown>) => {
    await change;
    pass(1000);
    return sumUp(await list());
  };
  const first = await after(uploadStatement(user, 'march.pdf'));
  expect(first.regular[0]).toBeGreaterThan(90);

  let { everyday } = first;
  for (const add of [
    () => uploadStatement(user, 'april.pdf'),
    () => linkBank(user, '9001'),
    () => linkBank(user, '9002'),
    () => sendByMail(user),
  ]) {
    const now = await after(add());
    expect(now.regular).toEqual(first.regular);
    expect(now.everyday).toBeGreaterThan(everyday);
    everyday = now.everyday;
  }
  // The same again.
  await after(sendByMail(user));
  expect(await after(uploadStatement(user, 'march.pdf'))).toEqual({ ...first, everyday });

  // Both banks send each day once it has ended.
  for (let day = 0; day < 80; day += 1) {
    pass(DAY);
    await list();
  }
  const namesIn = async (month: string) =>
    (await list())
      .filter(({ txn_date, details }) => txn_date.startsWith(month) && details !== 'Card payment')
      .map(({ merchant_name }) => merchant_name);
  for (const month of ['2026-06', '2026-07', '2026-08']) {
    const names = await namesIn(month);
    expect(names).toHaveLength(new Set(names).size);
    expect(names).toEqual(expect.arrayContaining(['Northside Apartments', 'Marlow & Finch']));
  }
});
