// Measures inside the page what a press does to it.

export const median = (values) => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)];

/**
 * Milliseconds from the press that `act` makes until the page looks as `isDone` wants, looked at
 * once a frame inside the page.
 */
export const timed = async (page, event, act, isDone) => {
  await page.evaluate(
    ([name, doneText]) => {
      // biome-ignore lint/security/noGlobalEval: the text is a function of this file
      const done = eval(`(${doneText})`);
      window.before = document.body.innerText;
      window.measured = new Promise((resolve) => {
        const started = () => {
          const from = performance.now();
          const look = () =>
            done() ? resolve(performance.now() - from) : requestAnimationFrame(look);
          requestAnimationFrame(look);
        };
        window.addEventListener(name, started, { capture: true, once: true });
      });
    },
    [event, String(isDone)],
  );
  await act();
  return page.evaluate(() => {
    const tooLate = new Promise((_, reject) => {
      setTimeout(() => reject(new Error('Nothing changed after the press')), 5000);
    });
    return Promise.race([window.measured, tooLate]);
  });
};

/** From now on notes which elements change. */
export const watchRedrawing = (page) =>
  page.evaluate(() => {
    window.redrawn = new Set();
    window.watcher = new MutationObserver((changes) => {
      for (const { target } of changes) window.redrawn.add(target);
    });
    window.watcher.observe(document.body, { subtree: true, childList: true, characterData: true });
  });

export const countRedrawn = (page) =>
  page.evaluate(() => {
    window.watcher.disconnect();
    return window.redrawn.size;
  });
