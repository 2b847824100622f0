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
  // Text fields keep their keys to themselves, so the press is caught on its way down. Whoever uses
  // it for something else, such as an open picker, has said so by the time the timer runs.
  const onKey = (event: KeyboardEvent) => {
    if (event.key !== 'Escape') return;
    setTimeout(() => {
      if (!event.defaultPrevented) runHandlers();
    });
  };
  window.addEventListener('keydown', onKey, true);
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
