/*
 * Gives each test a backend process of its own and a page that is watched for errors. A test sets
 * scenario and date; the backend starts with them and reports its address, which becomes the base
 * URL, so that asking for a page also starts the server. When the test body is done, the page is
 * checked first, and then the process is stopped and its folder removed.
 */
import { type ChildProcess, spawn } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { test as base, expect } from '@playwright/test';
import type { Scenario } from '../backend/scenarios';
import { expectAccess } from './pages/access';
import { TODAY } from './today';

export { expect };

type Options = {
  /** The state in which the local backend starts; every test has a backend of its own. */
  scenario: Scenario;
  /** The day on which backend and browser live, like "2027-04-02". */
  date: string;
};

type Fixtures = {
  backend: { url: string };
};

const root = join(__dirname, '..');

const started = (server: ChildProcess) =>
  new Promise<string>((resolve, reject) => {
    // Output arrives in pieces of any size, so it is collected and searched as a whole. It also
    // serves as the message when the process ends early.
    let output = '';
    const read = (chunk: Buffer) => {
      output += chunk;
      const address = /runs at (http:\S+)/.exec(output)?.[1];
      if (address) resolve(address);
    };
    server.stdout?.on('data', read);
    server.stderr?.on('data', read);
    // Once the address is known the promise is settled, so the exit at the end of a test no longer
    // rejects anything.
    server.on('exit', () => reject(new Error(`The backend did not start:\n${output}`)));
  });

export const test = base.extend<Options & Fixtures>({
  scenario: ['returning', { option: true }],
  date: [TODAY, { option: true }],
  backend: async ({ scenario, date, timezoneId }, use) => {
    // The state file lies in a new folder per test, so tests that run side by side do not see each
    // other's data.
    const folder = mkdtempSync(join(tmpdir(), 'velmor-e2e-'));
    const server = spawn(process.execPath, ['--import', 'tsx', join(root, 'backend', 'main.ts')], {
      cwd: root,
      stdio: 'pipe',
      env: {
        ...process.env,
        TZ: timezoneId,
        VELMOR_PORT: '0',
        VELMOR_STATIC: process.env.VELMOR_STATIC ?? join(root, 'dist', 'web'),
        VELMOR_STATE: join(folder, 'state.json'),
        VELMOR_SCENARIO: scenario,
        VELMOR_DATE: date,
        VELMOR_SPEED: '20',
      },
    });
    await use({ url: await started(server) });
    // The listener has to be in place before the kill, or the exit could be missed. The folder
    // goes only after the process, which might still write to it.
    const gone = new Promise((resolve) => server.on('exit', resolve));
    server.kill();
    await gone;
    rmSync(folder, { recursive: true, force: true });
  },
  baseURL: async ({ backend }, use) => use(backend.url),
  page: async ({ page }, use, { errors }) => {
    const refused: string[] = [];
    page.on('console', (message) => {
      if (message.text().includes('Content Security Policy')) refused.push(message.text());
    });
    const thrown: string[] = [];
    page.on('pageerror', ({ message }) => thrown.push(message));
    await use(page);
    // A test that has already failed skips this check, so that its first error is not buried under
    // a second one.
    if (errors.length === 0) await expectAccess(page);
    expect(refused, 'what the pages may load does not fit what they do load').toEqual([]);
    expect(thrown, 'errors that nobody caught').toEqual([]);
  },
});
