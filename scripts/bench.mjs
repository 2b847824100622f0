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

/** Milliseconds inside the page from `start` until `isDone`, looked at once a frame. */
const timed = (start, isDone) =>
  page.evaluate(
    ([startText, doneText]) =>
      new Promise((resolve) => {
        // biome-ignore lint/security/noGlobalEval: both texts are functions of this file
        const [begin, done] = [eval(`(${startText})`), eval(`(${doneText})`)];
        const from = performance.now();
        begin();
        const look = () =>
          done() ? resolve(performance.now() - from) : requestAnimationFrame(look);
        requestAnimationFrame(look);
      }),
    [String(start), String(isDone)],
  );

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
  await page.getByRole('radio', { name: 'One at a time' }).first().click();
  const top = () => document.querySelector('[data-testid="top-card"]');
  for (let round = 0; round < ROUNDS; round += 1) {
    await page.waitForTimeout(1200);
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
        () => {
          window.before = document.body.innerText;
          window.dispatchEvent(new KeyboardEvent('keydown', { key: 'ArrowLeft', bubbles: true }));
        },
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
  void top;

  for (let round = 0; round < ROUNDS; round += 1) {
    await page.waitForTimeout(800);
    times.home.push(
      await timed(
        () => document.querySelector('[aria-label="Home"]').click(),
        () => document.body.innerText.includes('Classify Possible Deductions'),
      ),
    );
    await page.waitForTimeout(800);
    await page.getByText('Classify Possible Deductions').click();
  }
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
