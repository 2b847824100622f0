import type { BankAccountDetails } from '../../../src/contract/records/taxFiling';
import { readBody } from '../../contract';
import { requestExtension } from '../../domain/extension';
import { settlePayment } from '../../domain/filing';
import type { User } from '../../domain/types';
import { userState } from '../../domain/userState';
import type { Feature } from '../../feature';
import { text, yearOf } from '../../http';
import { openBalancesOf } from './taxReturn';

const paymentsOf = userState(
  (): {
    taxBankAccount: BankAccountDetails | null;
    taxPaymentMethods: Record<string, string>;
  } => ({ taxBankAccount: null, taxPaymentMethods: {} }),
);

/** With nothing to pay, the bank account for a refund is all that is needed, if there is one. */
export const settleRefund = (
  backend: Parameters<typeof settlePayment>[0],
  user: User,
  year: number,
) => {
  const { isAnythingDue, isAnythingRefunded } = openBalancesOf(user, year);
  const hasAccount = paymentsOf(user).taxBankAccount?.year === year;
  if (!isAnythingDue && (hasAccount || !isAnythingRefunded)) settlePayment(backend, user, year);
};

export const paymentRoutes: NonNullable<Feature['routes']> = (router, backend) => {
  const { store, now } = backend;

  router.get('/tax_engine/bank_acc_details/', (c) => {
    const { taxBankAccount } = paymentsOf(c.get('user'));
    return c.json(taxBankAccount ? [taxBankAccount] : []);
  });

  router.post('/tax_engine/bank_acc_details/', async (c) => {
    const body = await readBody(c);
    const user = c.get('user');
    const details = {
      routing_number: text(body.routing_number),
      account_number: text(body.account_number),
      phone_number: text(body.phone_number),
      account_type: text(body.account_type),
      year: yearOf(body.year, now()),
    };
    const isComplete =
      /^\d{9}$/.test(details.routing_number) &&
      /^\d{6,17}$/.test(details.account_number) &&
      details.phone_number !== '' &&
      ['CHECKING', 'SAVINGS'].includes(details.account_type);
    if (!isComplete) return c.json({ detail: 'The bank account is not complete.' }, 400);
    paymentsOf(user).taxBankAccount = details;
    settleRefund(backend, user, details.year);
    store.save();
    return c.json({}, 201);
  });

  router.patch('/tax_engine/tax_filing/update_tax_payment_details/', async (c) => {
    const body = await readBody(c);
    const user = c.get('user');
    const method = text(body.tax_payment_method);
    if (!['DIRECT_DEBIT', 'OTHER'].includes(method))
      return c.json({ detail: 'No such way to pay.' }, 400);
    const year = yearOf(body.year, now());
    paymentsOf(user).taxPaymentMethods[year] = method;
    settlePayment(backend, user, year);
    store.save();
    return c.json({});
  });

  router.patch('/tax_engine/tax_filing/update_tax_extension_status/', async (c) => {
    const body = await readBody(c);
    if (body.tax_extension_status !== 'REQUEST')
      return c.json({ detail: 'An extension can only be asked for.' }, 400);
    requestExtension(backend, c.get('user'), yearOf(body.year, now()));
    store.save();
    return c.json({});
  });
};
