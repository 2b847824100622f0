/*
 * Puts a page's text, its links and the app's bridge into one HTML document. Once loaded, its
 * script posts `ready`, waits until a token lies in localStorage and then lists three entries,
 * with the token cut to its first four characters. A click on a link is followed as usual in the
 * app's own web view, while in a browser's frame it replaces the current address.
 */
import { html, raw } from 'hono/html';
import { page } from '../pages';
import { BRIDGE } from './bridge';

type Link = { text: string; query: Record<string, string> };

export const CLOSE: Link = { text: 'Close', query: { close_status: 'true' } };

/**
 * A bare query keeps the path of the current page: `CLOSE` becomes `?close_status=true`.
 */
const address = ({ query }: Link) => `?${new URLSearchParams(query)}`;

/** The app follows what stands in a page's address, so that a plain link steers it. */
const linkOf = (link: Link, place: number) =>
  html`<a class="${place === 0 ? 'main' : ''}" href="${address(link)}">${link.text}</a>`;

/**
 * `more` goes in as it stands, so it has to be finished markup, while `html` escapes `text`.
 * `script` runs last and can use the bridge's functions.
 */
type Content = { title: string; text: string; links: Link[]; more?: string; script?: string };

/** A page of the web app, with what the app has told it at its foot. */
export const webAppPage = ({ title, text, links, more = '', script = '' }: Content) =>
  page(
    title,
    String(html`
<style>
  a { display: block; margin: 12px 0; padding: 14px; border-radius: 8px; font-weight: 600; text-align: center; text-decoration: none; background: #212121; color: inherit; }
  a.main { background: #4affe0; color: #111; }
  details { margin-top: 32px; font-size: 13px; color: #a5a5a5; }
  summary { padding: 4px 0; }
  dd { margin: 0 0 8px; overflow-wrap: anywhere; color: #fff; }
</style>
<h1>${title}</h1>
<p>${text}</p>
${raw(more)}
${links.map(linkOf)}
<details>
  <summary>For developers</summary>
  <dl id="entries" aria-label="What the app has told this page"></dl>
</details>`),
    `${BRIDGE}
  // A page that never speaks gets a "Close" from the app.
  toApp('ready');
  whenSignedIn(function () {
    var list = document.getElementById('entries');
    ['token', 'mweb', 'isOnboardingComplete'].forEach(function (name) {
      var value = localStorage.getItem(name) || '';
      list.appendChild(document.createElement('dt')).textContent = name;
      list.appendChild(document.createElement('dd')).textContent =
        name === 'token' ? value.slice(0, 4) + '\u2026' : value;
    });
  });
  document.addEventListener('click', function (event) {
    var link = event.target.closest('a');
    if (!app || !link) return;
    event.preventDefault();
    // A browser's back button would otherwise lead through the page, below the screen it opened.
    location.replace(link.href);
  });
  ${script}`,
  );
