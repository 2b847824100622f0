// Everything that must hold before a change is handed in, from a clone with nothing installed.
import { existsSync, mkdirSync, readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { scriptSizes } from './lib/startScripts.mjs';
import {
  buildWeb,
  checkNode,
  findBrowser,
  install,
  root,
  run,
  tool,
  webBuild,
} from './lib/steps.mjs';

checkNode();
install();

const results = join(root, '.velmor', 'results');
// Reports of the last run go first: a runner that dies before it writes its own would otherwise be
// counted by the old numbers.
rmSync(results, { recursive: true, force: true });
mkdirSync(results, { recursive: true });
const totals = { passed: 0, failed: 0 };

const step = (name, command, args, env) => {
  console.log(`\n— ${name}`);
  // A failing command becomes false here instead of ending the run, so the later steps still
  // report.
  const ok = run(command, args, { env, allowFailure: true }).status === 0;
  if (!ok) console.error(`${name}: failed`);
  return ok;
};

/**
 * A runner that wrote no report gives undefined, which the callers count as zero tests.
 */
const readReport = (name) => {
  const file = join(results, name);
  return existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : undefined;
};

/**
 * A command that failed adds at least one failure, even when its report is missing or names none:
 * ok false with 0 failed counts as 1.
 */
const count = (ok, passed, failed) => {
  totals.passed += passed;
  totals.failed += ok ? failed : Math.max(failed, 1);
};

/** Everybody waits for these scripts at the first visit. */
const LONGEST_START = 760_000;
/**
 * Compares bytes but prints rounded thousands: 760,400 bytes reads as 760 KB of 760 KB and still
 * fails, while exactly 760,000 passes.
 */
const isStartSmall = () => {
  const { sent } = scriptSizes(webBuild);
  const kilobytes = (bytes) => `${Math.round(bytes / 1000)} KB`;
  console.log(`\n— scripts at the start: ${kilobytes(sent)} of ${kilobytes(LONGEST_START)}`);
  if (sent <= LONGEST_START) return true;
  console.error('Too much code at the start: load what only one screen needs with its feature.');
  return false;
};

/**
 * For steps without a report: a success is one passed, and a failure is the 0 that count raises to
 * 1.
 */
const countStep = (ok) => count(ok, ok ? 1 : 0, 0);

countStep(step('types', tool('tsc'), ['-p', '.']));
countStep(step('lint', tool('biome'), ['check', '.']));

const unitOk = step('unit and screen tests', tool('jest'), [
  '--json',
  `--outputFile=${join(results, 'unit.json')}`,
]);
const unit = readReport('unit.json');
count(unitOk, unit?.numPassedTests ?? 0, unit?.numFailedTests ?? 0);

const browser = findBrowser();
buildWeb();
// Measures the files of the web build, so it has to come after buildWeb.
countStep(isStartSmall());
const browserOk = step('browser tests', tool('playwright'), ['test', '-c', 'e2e'], {
  CHROME_PATH: browser,
  PLAYWRIGHT_JSON_OUTPUT_FILE: join(results, 'browser.json'),
});
const stats = readReport('browser.json')?.stats;
// Flaky tests failed at first and passed when repeated; they count as passed.
count(browserOk, (stats?.expected ?? 0) + (stats?.flaky ?? 0), stats?.unexpected ?? 0);

console.log(`\n${totals.passed} passed, ${totals.failed} failed`);
process.exit(totals.failed > 0 ? 1 : 0);
