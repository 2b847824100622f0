// How fast the production build is with 5,000 transactions, in headless Chromium: medians.
import { mkdtempSync, readdirSync, rmSync, statSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import {
  buildWeb,
  checkNode,
  findBrowser,
  install,
  launch,
  root,
  tool,
  webBuild,
} from './lib/steps.mjs';

const ROUNDS = 7;
const PORT = process.env.VELMOR_PORT ?? '4188';
const address = `http://localhost:${PORT}`;

checkNode();
install();
buildWeb();

const folder = mkdtempSync(join(tmpdir(), 'velmor-bench-'));
const server = launch(tool('tsx'), [join(root, 'backend', 'main.ts')], {
  VELMOR_PORT: PORT,
  VELMOR_STATIC: webBuild,
  VELMOR_STATE: join(folder, 'state.json'),
  VELMOR_SCENARIO: 'many',
  VELMOR_SPEED: '20',
});

const median = (values) => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)];
const times = { start: [], swipe: [], home: [], redrawn: [] };

const { chromium } = await import('playwright-core');
const browser = await chromium.launch({
  executablePath: findBrowser(),
  args: ['--disable-background-networking', '--disable-component-update', '--disable-quic'],
});
const page = await browser.newPage({ viewport: { width: 390, height: 844 } });

const signIn = async () => {
  await page.goto(address, { timeout: 30_000 });
  await page.getByRole('button', { name: /Existing user/ }).click();
  await page.getByRole('textbox', { name: 'Phone number or email' }).fill('demo@velmor.test');
  await page.getByRole('button', { name: 'Continue', exact: true }).click();
  await page.getByRole('textbox', { name: 'Verification code' }).fill('123456');
  await page.getByRole('button', { name: 'Approve & Continue' }).click();
  await page.getByText('Classify Possible Deductions').waitFor({ timeout: 60_000 });
};

/**
 * Milliseconds from the press that `act` makes until the page looks as `isDone` wants, looked at
 * once a frame inside the page.
 */
const timed = async (event, act, isDone) => {
  const measured = page.evaluate(
    ([name, doneText]) =>
      new Promise((resolve, reject) => {
        // biome-ignore lint/security/noGlobalEval: the text is a function of this file
        const done = eval(`(${doneText})`);
        window.before = document.body.innerText;
        setTimeout(() => reject(new Error('Nothing changed after the press')), 5000);
        const started = () => {
          const from = performance.now();
          const look = () =>
            done() ? resolve(performance.now() - from) : requestAnimationFrame(look);
          requestAnimationFrame(look);
        };
        window.addEventListener(name, started, { capture: true, once: true });
      }),
    [event, String(isDone)],
  );
  await act();
  return measured;
};

try {
  for (let tries = 0; ; tries += 1) {
    try {
      await fetch(address);
      break;
    } catch (error) {
      if (tries > 100) throw error;
      await new Promise((resolve) => setTimeout(resolve, 100));
    }
  }
  await signIn();

  for (let round = 0; round < ROUNDS; round += 1) {
    const from = Date.now();
    await page.reload({ waitUntil: 'commit' });
    await page.getByText('Classify Possible Deductions').waitFor();
    times.start.push(Date.now() - from);
    await page.getByText('TAX DEDUCTION').waitFor();
  }

  await page.getByText('Classify Possible Deductions').click();
  const oneByOne = page.getByRole('radio', { name: 'One at a time' });
  for (let round = 0; round < ROUNDS; round += 1) {
    await page.waitForTimeout(1200);
    // Each new merchant asks first how its expenses are to be decided.
    if (await oneByOne.first().isVisible()) {
      await oneByOne.first().click();
      // While a choice has the focus, the arrow keys belong to it.
      await page.evaluate(() => document.activeElement?.blur());
    }
    await page.waitForTimeout(600);
    await page.evaluate(() => {
      window.redrawn = new Set();
      window.watcher = new MutationObserver((changes) => {
        for (const { target } of changes) window.redrawn.add(target);
      });
      window.watcher.observe(document.body, {
        subtree: true,
        childList: true,
        characterData: true,
      });
    });
    times.swipe.push(
      await timed(
        'keydown',
        () => page.keyboard.press('ArrowLeft'),
        () => document.body.innerText !== window.before,
      ),
    );
    await page.waitForTimeout(600);
    times.redrawn.push(
      await page.evaluate(() => {
        window.watcher.disconnect();
        return window.redrawn.size;
      }),
    );
  }

  for (let round = 0; round < ROUNDS; round += 1) {
    await page.waitForTimeout(800);
    times.home.push(
      await timed(
        'click',
        () => page.getByRole('button', { name: 'Home' }).first().click(),
        () => document.body.innerText.includes('Classify Possible Deductions'),
      ),
    );
    await page.waitForTimeout(800);
    await page.getByText('Classify Possible Deductions').click();
  }
} catch (error) {
  await page.screenshot({ path: join(tmpdir(), 'velmor-bench.png') });
  throw error;
} finally {
  await browser.close();
  server.kill();
  rmSync(folder, { recursive: true, force: true });
}

const scripts = join(webBuild, '_expo', 'static', 'js', 'web');
const bytes = readdirSync(scripts).reduce(
  (sum, name) => sum + statSync(join(scripts, name)).size,
  0,
);
console.log(`
median of ${ROUNDS}, 5,000 transactions
start to the first usable screen   ${Math.round(median(times.start))} ms
swipe to the next card             ${Math.round(median(times.swipe))} ms
home screen from the cards         ${Math.round(median(times.home))} ms
elements redrawn by one decision   ${median(times.redrawn)}
all scripts                        ${(bytes / 1e6).toFixed(1)} MB`);
process.exit(0);
