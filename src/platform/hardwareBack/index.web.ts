import { addHandler, type BackHandler, runHandlers } from './handlers';

export type { BackHandler } from './handlers';

let listening = false;

// One spare history entry stands in front of the page: the browser's back button uses it up, which
// tells us of the press without leaving the app, and it is put back at once.
const listen = () => {
  if (listening) return;
  listening = true;
  history.pushState({ velmor: true }, '');
  window.addEventListener('popstate', () => {
    history.pushState({ velmor: true }, '');
    runHandlers();
  });
  window.addEventListener('keydown', (event) => {
    if (event.key === 'Escape' && !event.defaultPrevented && runHandlers()) event.preventDefault();
  });
};

export const onHardwareBack = (handler: BackHandler) => {
  listen();
  return addHandler(handler);
};

/** For what covers the screens: asked before any of them. */
export const onHardwareBackInModal = (handler: BackHandler) => {
  listen();
  return addHandler(handler, true);
};

/** A page cannot close itself. */
export const exitApp = () => {};
