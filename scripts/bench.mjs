// How fast the production build is with 5,000 transactions, in headless Chromium: medians.
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { measureExpenses } from './lib/expenseTimes.mjs';
import { countRedrawn, median, timed, watchRedrawing } from './lib/pageTimes.mjs';
import { HOME, measureSlowStarts, usableSince } from './lib/slowStarts.mjs';
import { scriptSizes } from './lib/startScripts.mjs';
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

/**
 * An odd number, so that the median can be a measured value.
 */
const ROUNDS = 7;
const PORT = process.env.VELMOR_PORT ?? '4188';
const address = `http://localhost:${PORT}`;

checkNode();
install();
buildWeb();

/**
 * The server's state goes into a new folder, so a run neither finds nor leaves decisions of
 * another; it is removed at the end.
 */
const folder = mkdtempSync(join(tmpdir(), 'velmor-bench-'));
const server = launch(tool('tsx'), [join(root, 'backend', 'main.ts')], {
  VELMOR_PORT: PORT,
  VELMOR_STATIC: webBuild,
  VELMOR_STATE: join(folder, 'state.json'),
  VELMOR_SCENARIO: 'many',
  VELMOR_SPEED: '20',
  // No tax is due: the home begins with the expenses to review.
  VELMOR_DATE: '2026-10-05',
});

/**
 * Declared out here because the report is printed after the try block.
 */
let expenses;
let slowStarts;
/**
 * Durations in milliseconds, except redrawn, which counts elements.
 */
const times = { start: [], open: [], swipe: [], home: [], redrawn: [] };

/**
 * Loaded here rather than at the top, since a static import would be resolved before install() has
 * run.
 */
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
  await page.getByText(HOME).waitFor({ timeout: 60_000 });
};

try {
  // Asks until the server answers, with 100 ms between tries. The 102nd failure in a row is
  // thrown, so a server that refuses at once is given up after about ten seconds.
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
    // Waits just until the navigation is committed, so the check for a usable screen begins while
    // the page is still loading.
    await page.goto(`${address}/?framed=1`, { waitUntil: 'commit' });
    const usable = await page.waitForFunction(usableSince, HOME);
    times.start.push(await usable.jsonValue());
    await page.waitForTimeout(1000);
    times.open.push(
      await timed(
        page,
        'click',
        () => page.getByText(HOME).click(),
        () => document.querySelector('[role=radio]'),
      ),
    );
  }

  const oneByOne = page.getByRole('radio', { name: 'One at a time' });
  const next = page.getByRole('button', { name: 'Next', exact: true });
  for (let round = 0; round < ROUNDS; round += 1) {
    // The pauses let the previous step settle, so that its work isn't counted in the next
    // measurement. Explanations and questions are cleared away before the clock starts.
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
    // Must come before the key press, because countRedrawn below reports what has been watched
    // since.
    await watchRedrawing(page);
    times.swipe.push(
      await timed(
        page,
        'keydown',
        () => page.keyboard.press('ArrowLeft'),
        () => document.body.innerText !== window.before,
      ),
    );
    await page.waitForTimeout(600);
    times.redrawn.push(await countRedrawn(page));
  }

  // Each round starts on the cards and ends by opening them again, so that the next one has a Back
  // button to press.
  for (let round = 0; round < ROUNDS; round += 1) {
    await page.waitForTimeout(800);
    // The home screen counts as reached when its selected tab has no inert ancestor. If there is
    // no such tab, the expression is undefined rather than null, and the wait goes on.
    times.home.push(
      await timed(
        page,
        'click',
        () => page.getByRole('button', { name: 'Back' }).first().click(),
        () => document.querySelector('[role=tab][aria-selected=true]')?.closest('[inert]') === null,
      ),
    );
    await page.waitForTimeout(800);
    await page.getByText(HOME).click();
  }

  // A fresh load, so the remaining measurements start from the home screen and not from the cards.
  await page.goto(`${address}/?framed=1`);
  await page.waitForFunction(usableSince, HOME);
  expenses = await measureExpenses(page, ROUNDS);
  slowStarts = await measureSlowStarts(page, address, ROUNDS);
} catch (error) {
  // Saved beside the temporary folder and not in it, since that is deleted below. The error is
  // thrown again, so no report is printed after a failed run.
  await page.screenshot({ path: join(tmpdir(), 'velmor-bench.png') });
  throw error;
} finally {
  // Runs after success and failure alike. The server is told to stop before its folder is removed.
  await browser.close();
  server.kill();
  rmSync(folder, { recursive: true, force: true });
}

const sizes = scriptSizes(webBuild);
const megabytes = (bytes) => `${(bytes / 1e6).toFixed(2)} MB`;

console.log(`
median of ${ROUNDS}, 5,000 transactions
start to the first usable screen   ${Math.round(median(times.start))} ms
cards opened for the first time    ${Math.round(median(times.open))} ms
swipe to the next card             ${Math.round(median(times.swipe))} ms
home screen from the cards         ${Math.round(median(times.home))} ms
elements redrawn by one decision   ${median(times.redrawn)}
${slowStarts}
${expenses}
scripts the page starts with       ${megabytes(sizes.start)}, sent as ${megabytes(sizes.sent)}
all scripts                        ${megabytes(sizes.all)}`);
// Ends the process even if something, such as a handle of the server, would still keep it alive.
process.exit(0);
