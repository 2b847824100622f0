/**
 * What a page needs to live in the app's web view. On a phone the view itself sees where the page is
 * and writes the entries; in a browser's frame both go by messages, as `src/platform/webView` has it.
 *
 * - `toApp(text)`: a message to the app.
 * - `openLink(link)`: follows one of the app's own links.
 * - `whenSignedIn(then)`: the session's token arrives some time after the page has loaded.
 */
export const BRIDGE = `
  var app = !window.ReactNativeWebView && parent !== window ? parent : null;
  function toApp(text) {
    if (app) app.postMessage(text, '*');
    else if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
  }
  function openLink(link) {
    if (app) app.postMessage({ type: 'link', address: link }, '*');
    else location.href = link;
  }
  function whenSignedIn(then) {
    var token = localStorage.getItem('token');
    if (token) then(token);
    else setTimeout(whenSignedIn, 100, then);
  }
  var orders = {
    inject: function (order) { new Function(order.script)(); },
    back: function () { if (window.navigation && navigation.canGoBack) navigation.back(); },
    store: function (order) {
      Object.keys(order.entries).forEach(function (name) {
        localStorage.setItem(name, order.entries[name]);
        if (!order.isPrivate) return;
        addEventListener('pagehide', function () { localStorage.removeItem(name); });
      });
    }
  };
  function reportAddress() {
    if (app) app.postMessage({ type: 'address', address: location.href }, '*');
  }
  function connect() {
    addEventListener('message', function (event) {
      if (!app || event.source !== app) return;
      if (new URL(event.origin).hostname !== location.hostname) return;
      var order = event.data && orders[event.data.type];
      if (order) order(event.data);
    });
    addEventListener('hashchange', reportAddress);
    reportAddress();
  }
  connect();`;
