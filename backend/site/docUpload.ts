/*
 * Serves the page on which documents are chosen, takes in what that page sends, and draws a small
 * PDF for whatever document name is asked for. The page posts the names of the files, not their
 * contents, together with the user's token. The handler then submits the documents, resolves the
 * questions they answer, has the names checked and saves the store. The page changes its fragment
 * to 'submit' only after an answer that is ok; otherwise it lets the person try again.
 */
import type { Backend } from '../backend';
import { checkDocuments } from '../domain/documentCheck';
import { submitDocuments } from '../domain/filing';
import type { User } from '../domain/types';
import { findUserByToken } from '../domain/users';
import type { Router } from '../http';
import { page } from './pages';
import { writePdf } from './pdf';
import { sendPage } from './safety';
import { BRIDGE } from './webApp/bridge';

/**
 * Both the page and its upload use this path: the script posts to location.pathname, so the GET
 * and the POST route have to stay on the same address.
 */
const DASHBOARD = '/website/webapp/doc-upload/user-dashboard';

/** It steers the app by the fragment of its address. */
const DOC_UPLOAD_PAGE = page(
  'Upload documents',
  `<style>button:disabled { opacity: 0.5; }</style>
<h1>Upload your tax documents</h1>
<p>Photos and PDF files are fine. Your CPA team looks at them as soon as you submit.</p>
<input id="files" type="file" multiple hidden>
<ul id="list" aria-label="Chosen documents"></ul>
<button id="choose">Choose documents</button>
<button id="submit" class="main" disabled>Submit documents</button>
<button data-signal="referral">Invite friends</button>
<button data-signal="close">Do this later</button>
<p id="state" role="status"></p>`,
  `${BRIDGE}
  function find(id) { return document.getElementById(id); }
  function say(text) { find('state').textContent = text; }
  var names = [];
  var token = '';
  function show() {
    find('list').replaceChildren();
    names.forEach(function (name) {
      find('list').appendChild(document.createElement('li')).textContent = name;
    });
    find('submit').disabled = !token || names.length === 0;
  }
  whenSignedIn(function (found) { token = found; show(); });
  find('choose').onclick = function () { find('files').click(); };
  find('files').onchange = function (event) {
    names = names.concat(Array.from(event.target.files, function (file) { return file.name; }));
    event.target.value = '';
    show();
  };
  find('submit').onclick = function () {
    find('submit').disabled = true;
    say('Sending your documents…');
    fetch(location.pathname, {
      method: 'POST',
      headers: { authorization: 'Token ' + token, 'content-type': 'application/json' },
      body: JSON.stringify({ names: names })
    }).then(function (answer) {
      if (!answer.ok) throw new Error();
      say('Your documents have arrived.');
      location.hash = 'submit';
    }).catch(function () {
      say('Your documents could not be sent. Please try again.');
      show();
    });
  };
  document.addEventListener('click', function (event) {
    var signal = event.target.dataset.signal;
    if (signal) location.hash = signal;
  });`,
);

/**
 * A question of another sub-type keeps its status when documents arrive.
 */
const SETTLED_BY_DOCUMENTS = ['ADDITIONAL_DOC', 'INFO_MISMATCH'];

/** Whatever the accountants asked for is among the documents. */
const settleRequests = ({ cpaQuestions }: User) => {
  for (const question of cpaQuestions) {
    // A question without a sub-type is looked up as '', which is not in the list, so it stays as
    // it is. The status is changed in place on the user, which is why the caller has to save
    // afterwards.
    if (SETTLED_BY_DOCUMENTS.includes(question.sub_type ?? '')) question.status = 'RESOLVED';
  }
};

/** The page on which people hand over their tax documents; nobody needs what is in them here. */
export const docUploadPages = (router: Router, backend: Backend) => {
  const { store, log } = backend;
  router.get('/website/documents/:name', (c) => {
    // The name is not looked up anywhere: it becomes the heading, at size 18, above a line of the
    // default size 13.
    const pdf = writePdf([[{ text: c.req.param('name'), size: 18 }, { text: 'Your document' }]]);
    return c.body(pdf, 200, { 'content-type': 'application/pdf', 'cache-control': 'no-store' });
  });
  // Needs no token, since a page load carries none; the script gets it later through whenSignedIn
  // and keeps the submit button disabled until then.
  router.get(DASHBOARD, (c) => sendPage(c, DOC_UPLOAD_PAGE));

  router.post(DASHBOARD, async (c) => {
    const user = findUserByToken(store, c.req.header('authorization'));
    if (!user) return c.json({ detail: 'Sign in first.' }, 401);
    // A body that is not JSON becomes null instead of throwing, and so ends in the 400 below like
    // an empty list.
    const body = (await c.req.json().catch(() => null)) as { names?: unknown } | null;
    // Entries of other types are turned into text: [1, "w2.pdf"] becomes ["1", "w2.pdf"]. Anything
    // but an array counts as no names.
    const names = Array.isArray(body?.names) ? body.names.map(String) : [];
    // Has to come before the first change to the user, so that a refused upload leaves no trace.
    if (names.length === 0) return c.json({ detail: 'There is no document.' }, 400);
    log(`Documents uploaded: ${names.length}`);
    submitDocuments(backend, user);
    settleRequests(user);
    checkDocuments(backend, user, names);
    // One save after all three steps, so that it covers what each of them changed on the user.
    store.save();
    return c.json({}, 201);
  });
};
