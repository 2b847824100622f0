import { sendMail } from '../../domain/outbox';
import { counts, groupBy, sum, transactionsOfYear } from '../../domain/transactions';
import type { User } from '../../domain/types';
import type { Feature } from '../../feature';
import { text, yearOf } from '../../http';
import { OUTBOX_PATH, UNDELIVERABLE } from '../../site/outbox';

const IS_ADDRESS = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;

const reportOf = (user: User, year: number): string[][] => {
  const deductions = transactionsOfYear(user, year).filter(
    (item) => counts(item) && item.classification_status === 'DE',
  );
  const row = (name: string, group: typeof deductions) => [
    name,
    String(group.length),
    sum(group, ({ tax_deductible_amount }) => tax_deductible_amount).toFixed(2),
  ];
  const categories = groupBy(deductions, ({ irs_category }) => irs_category || 'Without category');
  return [
    ['IRS category', 'Expenses', 'Deduction'],
    ...[...categories].map(([name, group]) => row(name, group)).sort(),
    row('Total', deductions),
  ];
};

const routes: Feature['routes'] = (router, { store, now, log }) => {
  router.get('/tax_engine/export_data/', (c) => {
    const user = c.get('user');
    const year = yearOf(c.req.query('year'), now());
    const otherEmail = text(c.req.query('other_email'));
    if (otherEmail && !IS_ADDRESS.test(otherEmail))
      return c.json({ detail: 'other_email is no e-mail address.' }, 400);
    if (otherEmail.startsWith(UNDELIVERABLE))
      return c.json({ detail: 'The report could not be delivered.' }, 500);
    const to = [text(user.record.email), otherEmail].filter(Boolean);
    const subject = `Your deductions of ${year}`;
    sendMail(user, { to, subject, sentAt: now(), rows: reportOf(user, year) });
    store.save();
    log(`The report for ${to.join(' and ')} lies in the outbox: ${OUTBOX_PATH}`);
    return c.json({});
  });
};

export const exportData: Feature = { routes };
