/*
 * Serves a prepared tax return as a PDF and lets the user sign it. All three routes find the
 * return by the key in their address and answer 404 without one. The signing page posts to its own
 * address, where the signature is recorded, the refund settled and the store saved. Only after a
 * good answer does the page open the link that leads back to the app.
 */
import { html } from 'hono/html';
import type { Backend } from '../backend';
import { signReturn } from '../domain/filing';
import { findReturnReview } from '../domain/returnReview';
import { settleRefund } from '../features/filing/payments';
import { returnDetailsOf, taxReturnOf } from '../features/filing/taxReturn';
import type { Router } from '../http';
import { page } from './pages';
import { returnPdf } from './returnPdf';
import { sendPage } from './safety';
import { BRIDGE } from './webApp/bridge';

/**
 * The button posts in both states. For a signed return the backend just answers with success, so
 * "Back to Velmor" takes the same way through finish(). The last step of the chain enables the
 * button again after success and failure alike.
 */
const signingPage = (year: number, isSigned: boolean) =>
  page(
    'Sign your tax return',
    String(html`
<h1>Sign your ${year} tax return</h1>
<p id="text">${
      isSigned
        ? 'This return is signed.'
        : 'This page stands for that of the signing service. With your signature the accountants may file the return.'
    }</p>
<button class="main">${isSigned ? 'Back to Velmor' : 'Sign and finish'}</button>
<p id="state" role="status"></p>`),
    `${BRIDGE}
  var button = document.querySelector('button');
  function say(text) { document.getElementById('state').textContent = text; }
  function finish() {
    openLink('velmor://REVIEW_ESIGN_ESIGN_SUCCESS/1');
    say('Your signature is complete. You can return to the app.');
  }
  button.onclick = function () {
    button.disabled = true;
    fetch(location.pathname, { method: 'POST' }).then(function (answer) {
      if (!answer.ok) throw new Error();
      finish();
    }).catch(function () { say('This did not work. Please try again.'); })
      .then(function () { button.disabled = false; });
  };`,
  );

/** The prepared return, and the page on which it is signed. */
export const taxReturnPages = (router: Router, backend: Backend) => {
  const { store } = backend;
  const find = (key: string) => findReturnReview(store.db.users, key);

  router.get('/website/tax-return/:key/return.pdf', (c) => {
    const found = find(c.req.param('key'));
    if (!found) return c.text('No such return.', 404);
    const { user, year } = found;
    // A missing first or last name leaves no stray space after the trim.
    const name = `${user.record.first_name ?? ''} ${user.record.last_name ?? ''}`.trim();
    const pdf = returnPdf(name, year, taxReturnOf(user, year), returnDetailsOf(user, year));
    // The PDF is built anew for each request and must not be kept by the browser.
    return c.body(pdf, 200, {
      'content-type': 'application/pdf',
      'cache-control': 'no-store',
    });
  });

  router.get('/website/tax-return/:key/sign', (c) => {
    const found = find(c.req.param('key'));
    if (!found) return c.text('No such return.', 404);
    return sendPage(c, signingPage(found.year, found.review.status === 'ACCEPTED'));
  });

  router.post('/website/tax-return/:key/sign', (c) => {
    const found = find(c.req.param('key'));
    if (!found) return c.text('No such return.', 404);
    const { user, year, review } = found;
    // A repeated post skips this block, so a second click neither signs nor settles the refund
    // again.
    if (review.status !== 'ACCEPTED') {
      // Signing comes first because it can refuse; then status and refund stay as they were and
      // nothing is saved.
      if (!signReturn(backend, user, year)) return c.text('This return is not to be signed.', 409);
      review.status = 'ACCEPTED';
      settleRefund(backend, user, year);
      // Saved once, after signature, status and refund have all been changed.
      store.save();
    }
    return c.json({});
  });
};
