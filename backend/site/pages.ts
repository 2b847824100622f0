/*
 * Builds pages of the website as complete HTML strings. Most pass through one template that brings
 * the shared look; the frame page is written out in full because it decides in its head whether to
 * stay or to move on to the app. The pages that talk to the app put BRIDGE before their own
 * script, since that script calls toApp. One click listener on the document serves all their
 * buttons and reads from a data attribute what to send: the bank page sends JSON objects, the
 * welcome page an event and its data joined by '__s__'.
 */
import { BRIDGE } from './webApp/bridge';

/**
 * Title, content and script are inserted as they are, so a caller has to escape whatever comes
 * from outside. The script stands after the content because the pages look up their elements as
 * soon as it runs; in the head, `document.querySelector('button')` would still find null. A script
 * must not contain a closing script tag, which would end it early. Content may bring a style
 * element of its own, which comes later than the shared one and so wins over rules of equal
 * weight.
 */
export const page = (title: string, content: string, script = '') => `<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<style>
  :root { color-scheme: dark; }
  body { margin: 0; padding: 24px 16px; font: 16px/1.5 Inter, system-ui, sans-serif; background: #000; color: #fff; }
  h1 { font-size: 24px; line-height: 1.25; margin: 0 0 12px; }
  p { color: #a5a5a5; }
  button { display: block; width: 100%; margin: 12px 0; padding: 14px; border: 0; border-radius: 8px; font: inherit; font-weight: 600; background: #212121; color: inherit; }
  button.main { background: #4affe0; color: #111; }
</style>
</head>
<body>
${content}
<script>${script}</script>
</body>
</html>`;

/** Stands for the page on which a person links a bank by its own login. */
export const BANK_CONNECT_PAGE = page(
  'Connect your bank',
  `<h1>Connect your bank</h1>
<p>This page stands for the bank's own. Choose how the visit ends.</p>
<button class="main" data-type="done">Connect</button>
<button data-type="url">Open the bank's login page</button>
<button data-type="closePopup">Close the login page</button>
<button data-type="error">Fail</button>
<button data-type="cancel">Cancel</button>
<p id="state" role="status"></p>`,
  `${BRIDGE}
  function say(text) { document.getElementById('state').textContent = text; }
  function receive(event) {
    var message;
    try { message = JSON.parse(event.data); } catch (error) { return; }
    if (!message) return;
    if (message.type === 'ping') toApp(JSON.stringify({ type: 'ack' }));
    if (message.type === 'window' && message.closed) say('The login page was closed.');
  }
  window.addEventListener('message', receive);
  document.addEventListener('message', receive);
  document.addEventListener('click', function (event) {
    var type = event.target.dataset.type;
    if (!type) return;
    var message = { type: type };
    if (type === 'url') message.url = location.origin + '/website/bank-login';
    if (type === 'error') {
      message.code = 'LOCAL_FAILURE';
      say('The bank could not be connected. Try again or cancel.');
    }
    toApp(JSON.stringify(message));
  });`,
);

/**
 * The connect page does not open this one itself but sends its address to the app in a message of
 * type 'url'. The button then has two ways back: a window opened by a script has an opener and can
 * close itself, while any other goes to an address of the app's own scheme. No login is sent or
 * checked.
 */
export const BANK_LOGIN_PAGE = page(
  'Bank login',
  `<h1>Your bank's login</h1>
<p>Nothing has to be typed in here.</p>
<button class="main">Log in and return</button>`,
  `document.querySelector('button').onclick = function () {
    if (window.opener) window.close();
    else location.href = 'velmor://PRE_FINICITY';
  };`,
);

/** The welcome page of those who meet the app through its web pages. */
export const WELCOME_PAGE = page(
  'Welcome to Velmor',
  `<h1 id="title">Find every deduction of your work</h1>
<p id="text">Velmor looks through your expenses and shows what you can deduct.</p>
<button class="main" data-event="NEXT">Get started</button>
<button data-event="ALREADY_HAVE_ACCOUNT">I already have an account</button>`,
  `${BRIDGE}
  function send(event, data) { toApp(JSON.stringify(event) + '__s__' + JSON.stringify(data)); }
  [window, document].forEach(function (target) {
    target.addEventListener('HARDWARE_BACK_BUTTON', function () { send('EXIT_APP', ''); });
    target.addEventListener('GO_TO_ONBOARDING_QUESTION', function () {
      document.getElementById('title').textContent = 'Let us get to know your work';
      document.getElementById('text').textContent = 'A few questions follow right after you sign up.';
    });
  });
  document.addEventListener('click', function (event) {
    var name = event.target.dataset.event;
    if (name) send('XSTATE_NAVIGATION', name);
  });
  send('PAGE_LOAD_COMPLETE', '');`,
);

/**
 * Makes a title from a path: '/privacy-policy' becomes ' privacy policy', then 'privacy policy',
 * then 'Privacy policy'. Trimming has to come before the capital, or the first character would be
 * the space left by the slash. Only ASCII letters and digits survive, so the result holds no
 * character that means something in HTML. A path without any of them, such as '/', gives an empty
 * string.
 */
const words = (path: string) =>
  path
    .replace(/[^a-zA-Z0-9]+/g, ' ')
    .trim()
    .replace(/^./, (letter) => letter.toUpperCase());

export const textPage = (path: string) => {
  // `||` and not `??`, because a path without letters or digits gives '' rather than undefined.
  const title = words(path) || 'Velmor';
  // The title can go into the markup unescaped, since `words` has already replaced signs such as <
  // and & by spaces.
  return page(
    title,
    `<h1>${title}</h1><p>On the public website this page holds the full text.</p>`,
    BRIDGE,
  );
};

/**
 * Shows the app at a phone's size on a wide window, and leaves a narrow one to the app itself. The
 * frame keeps its width in a low window, so that the browser's zoom makes the app larger, and takes
 * all of its height.
 */
export const FRAME_PAGE = `<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Velmor</title>
<link rel="icon" href="/icon.svg" type="image/svg+xml">
<script>
  var address = new URL(location.href);
  address.searchParams.set('framed', '1');
  // Also one that is held sideways.
  var isPhone = matchMedia('(max-width: 600px), (max-height: 500px) and (pointer: coarse)').matches;
  if (isPhone) location.replace(address);
</script>
<style>
  html, body { height: 100%; margin: 0; }
  body { overflow: hidden; background: radial-gradient(circle at 50% 30%, #23262e, #0f1115 70%); }
  iframe { position: absolute; inset: 0; width: 390px; height: min(844px, 100vh - 40px); margin: auto;
    border: 0; border-radius: 32px; background: #000;
    box-shadow: 0 0 0 10px #1a1c22, 0 0 0 11px #343843, 0 30px 80px rgba(0, 0, 0, .55); }
  @media (max-height: 600px) {
    iframe { height: 100vh; border-radius: 0; }
  }
  @media (max-width: 600px), (max-height: 500px) and (pointer: coarse) {
    iframe { position: static; width: 100vw; height: 100vh; margin: 0; border-radius: 0; box-shadow: none; }
  }
</style>
</head>
<body>
<script>
  if (!isPhone) {
    var frame = document.createElement('iframe');
    frame.title = 'Velmor';
    frame.allow = 'autoplay; clipboard-read; clipboard-write; fullscreen';
    frame.src = address.pathname + address.search + address.hash;
    frame.onload = function () { frame.contentWindow.focus(); };
    document.body.appendChild(frame);
  }
</script>
</body>
</html>`;
