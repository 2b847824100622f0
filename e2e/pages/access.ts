import { readFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import { expect } from '@playwright/test';
import type { AxeResults } from 'axe-core';

const axe = readFileSync(require.resolve('axe-core/axe.min.js'), 'utf8');

declare const window: { axe?: typeof import('axe-core') };

const GRAVE = ['critical', 'serious'];

const findings = async (page: Page) => {
  if (!(await page.evaluate(() => 'axe' in window))) await page.evaluate(axe);
  const { violations } = await page.evaluate(
    (): Promise<AxeResults> =>
      (window.axe as typeof import('axe-core')).run(document, {
        resultTypes: ['violations'],
        rules: { 'target-size': { enabled: true } },
      }),
  );
  return violations
    .filter(({ impact }) => GRAVE.includes(impact ?? ''))
    .flatMap(({ help, nodes }) => nodes.map(({ html }) => `${help}: ${html.slice(0, 300)}`));
};

/** What tells one screen from another: its headings, its dialogs and how much can be pressed. */
const looksOf = (page: Page) =>
  page.evaluate(() => {
    const shown = [...document.querySelectorAll('h1, [role=dialog], button')].filter(
      (element) => !element.closest('[inert]'),
    );
    const named = shown.filter(({ tagName }) => tagName !== 'BUTTON');
    return [
      ...named.map((element) => element.ariaLabel ?? element.textContent),
      shown.length,
    ].join();
  });

const seen = new Set<string>();

/**
 * Nothing on the screen in view may stop people who use a keyboard or a screen reader. The page
 * helpers call this on their way; each screen is looked at once.
 */
export const expectAccess = async (page: Page) => {
  const looks = await looksOf(page);
  if (seen.has(looks)) return;
  // While a screen slides or fades in, half of it may be missing.
  await expect(async () => expect(await findings(page)).toEqual([])).toPass({ timeout: 10_000 });
  seen.add(looks);
};
