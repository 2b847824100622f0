import { KNOWN_USER } from '../../scenarios';
import { startBackend } from '../../testing';

test('a report lies in the outbox with the sums of its year; what cannot be delivered does not', async () => {
  const { app, signIn } = startBackend();
  const { send } = await signIn(KNOWN_USER);
  const expense = {
    start_date: '2025-03-02',
    merchant_name: 'A <b>shop</b>',
    amount: 12.5,
    irs_category: 'Cats & <i>dogs</i>',
  };
  await send('POST', '/transaction/manual_expense/', expense);
  const report = (other: string) =>
    send('GET', `/tax_engine/export_data/?year=2025&other_email=${other}`);
  const outbox = async () => (await app.request('http://localhost/website/outbox')).text();

  expect((await report('undeliverable@example.com')).status).toBe(500);
  expect((await report('nobody')).status).toBe(400);
  expect(await outbox()).toContain('No mail has been sent yet.');

  expect((await report('cpa@example.com')).status).toBe(200);
  const page = await outbox();
  expect(page).toContain(`To ${KNOWN_USER}, cpa@example.com`);
  expect(page).toContain('<td>Cats &amp; &lt;i&gt;dogs&lt;/i&gt;</td><td>1</td><td>12.50</td>');
});
