/**
 * Opens a page in a window of its own and, once that has closed, resolves to the return link it
 * posted or to null.
 */
let opened: Window | null = null;

export const openBrowserSession = (url: string, returnUrl: string): Promise<string | null> =>
  new Promise((resolve, reject) => {
    const page = window.open(url, 'velmor-session', 'width=420,height=780');
    if (!page) {
      reject(new Error('The browser blocked the window'));
      return;
    }
    opened = page;
    let result: string | null = null;
    const receive = (event: MessageEvent) => {
      const link = (event.data as { velmorReturn?: unknown } | null)?.velmorReturn;
      // Messages from other windows, or without a link that begins with `returnUrl`, are passed
      // over and the wait goes on.
      if (event.source !== page || typeof link !== 'string' || !link.startsWith(returnUrl)) return;
      result = link;
      // Closing ends the wait: the timer below sees it and resolves with the link.
      page.close();
    };
    window.addEventListener('message', receive);
    // A window tells nobody that it was closed.
    const watch = setInterval(() => {
      if (!page.closed) return;
      clearInterval(watch);
      window.removeEventListener('message', receive);
      opened = null;
      resolve(result);
    }, 250);
  });

export const closeBrowserSession = () => opened?.close();
