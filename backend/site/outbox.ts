/*
 * Shows the mails handed to it as one page, with a heading, the recipients, the time and a table
 * for each. The parts are built with `html`, which escapes the values put into it; this matters
 * because `page` inserts its content as it is.
 */
import { html } from 'hono/html';
import type { Mail } from '../domain/outbox';
import { page } from './pages';

export const OUTBOX_PATH = '/website/outbox';

/** Mails to an address that begins so cannot be sent. */
export const UNDELIVERABLE = 'undeliverable@';

/**
 * A cell holding '<b>' is shown as those characters. The array needs no join, as `html` strings
 * its items together.
 */
const cells = (row: string[]) => row.map((cell) => html`<td>${cell}</td>`);

const mailOf = ({ to, subject, sentAt, rows }: Mail) => html`
<h2>${subject}</h2>
<p>To ${to.join(', ')}, ${new Date(sentAt).toLocaleString('en-US')}</p>
<table>${rows.map((row) => html`<tr>${cells(row)}</tr>`)}</table>`;

/** What the backend would have sent by e-mail. */
export const outboxPage = (mails: Mail[]) =>
  page(
    'Outbox',
    String(html`
<style>
  table { width: 100%; border-collapse: collapse; }
  td { padding: 8px 4px; border-top: 1px solid #212121; }
  td + td { text-align: right; }
</style>
<h1>Outbox</h1>
<p>Mails to ${UNDELIVERABLE}any.where cannot be sent.</p>
${mails.length > 0 ? mails.map(mailOf) : html`<p>No mail has been sent yet.</p>`}`),
  );
