import { readBody } from '../../contract';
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
  /** Returns what is wrong with the request, if it is refused. */
  const mailReport = (
    user: User,
    title: string,
    request: { year: unknown; other_email: unknown },
  ): { detail: string; status: 400 | 500 } | undefined => {
    const year = yearOf(request.year, now());
    const otherEmail = text(request.other_email);
    if (otherEmail && !IS_ADDRESS.test(otherEmail))
      return { detail: 'other_email is no e-mail address.', status: 400 };
    if (otherEmail.startsWith(UNDELIVERABLE))
      return { detail: 'The report could not be delivered.', status: 500 };
    const to = [text(user.record.email), otherEmail].filter(Boolean);
    const subject = `${title} of ${year}`;
    sendMail(user, { to, subject, sentAt: now(), rows: reportOf(user, year) });
    store.save();
    log(`The report for ${to.join(' and ')} lies in the outbox: ${OUTBOX_PATH}`);
    return undefined;
  };

  router.get('/tax_engine/export_data/', (c) => {
    const request = { year: c.req.query('year'), other_email: c.req.query('other_email') };
    const refusal = mailReport(c.get('user'), 'Your deductions', request);
    return refusal ? c.json({ detail: refusal.detail }, refusal.status) : c.json({});
  });

  router.post('/tax_engine/request_tax_report/', async (c) => {
    const { year, other_email } = await readBody(c);
    const refusal = mailReport(c.get('user'), 'Your in-depth tax report', { year, other_email });
    return refusal ? c.json({ detail: refusal.detail }, refusal.status) : c.json({});
  });
};

export const exportData: Feature = { routes };
