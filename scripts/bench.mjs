// How fast the production build is with 5,000 transactions, in headless Chromium: medians.
import { mkdtempSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { brotliCompressSync, constants } from 'node:zlib';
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
const times = { start: [], open: [], swipe: [], home: [], redrawn: [] };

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

/** Inside the page: the time since its start, once a press reaches what there is to do. */
const usableSince = () => {
  const text = [...document.querySelectorAll('#root [dir]')].find(
    (element) => element.textContent === 'Classify Possible Deductions',
  );
  if (!text) return 0;
  const { x, y, width, height } = text.getBoundingClientRect();
  const pressed = document.elementFromPoint(x + width / 2, y + height / 2);
  return pressed === text && performance.now();
};

/**
 * Milliseconds from the press that `act` makes until the page looks as `isDone` wants, looked at
 * once a frame inside the page.
 */
const timed = async (event, act, isDone) => {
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
    await page.goto(`${address}/?framed=1`, { waitUntil: 'commit' });
    const usable = await page.waitForFunction(usableSince);
    times.start.push(await usable.jsonValue());
    await page.waitForTimeout(1000);
    times.open.push(
      await timed(
        'click',
        () => page.getByText('Classify Possible Deductions').click(),
        () => document.querySelector('[role=radio]'),
      ),
    );
  }

  const oneByOne = page.getByRole('radio', { name: 'One at a time' });
  const next = page.getByRole('button', { name: 'Next', exact: true });
  for (let round = 0; round < ROUNDS; round += 1) {
    await page.waitForTimeout(1200);
    // Before its first card each kind of expense is explained.
    if (await next.isVisible()) await next.click();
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
const startPage = readFileSync(join(webBuild, 'index.html'), 'utf8');
const files = readdirSync(scripts).map((name) => ({
  code: readFileSync(join(scripts, name)),
  isFirst: startPage.includes(name),
}));
const megabytes = (parts) => `${(Buffer.concat(parts).length / 1e6).toFixed(1)} MB`;
const first = files.filter(({ isFirst }) => isFirst).map(({ code }) => code);
// As the local backend sends them.
const quality = { params: { [constants.BROTLI_PARAM_QUALITY]: 5 } };

console.log(`
median of ${ROUNDS}, 5,000 transactions
start to the first usable screen   ${Math.round(median(times.start))} ms
cards opened for the first time    ${Math.round(median(times.open))} ms
swipe to the next card             ${Math.round(median(times.swipe))} ms
home screen from the cards         ${Math.round(median(times.home))} ms
elements redrawn by one decision   ${median(times.redrawn)}
scripts the page starts with       ${megabytes(first)}, sent as ${megabytes(first.map((code) => brotliCompressSync(code, quality)))}
all scripts                        ${megabytes(files.map(({ code }) => code))}`);
process.exit(0);
