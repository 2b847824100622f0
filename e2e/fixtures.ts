import { type ChildProcess, spawn } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { test as base } from '@playwright/test';
import type { Scenario } from '../backend/scenarios';

export { expect } from '@playwright/test';

type Options = {
  /** The state in which the local backend starts; every test has a backend of its own. */
  scenario: Scenario;
};

type Fixtures = {
  backend: { url: string };
};

const root = join(__dirname, '..');

const started = (server: ChildProcess) =>
  new Promise<string>((resolve, reject) => {
    let output = '';
    const read = (chunk: Buffer) => {
      output += chunk;
      const address = /runs at (http:\S+)/.exec(output)?.[1];
      if (address) resolve(address);
    };
    server.stdout?.on('data', read);
    server.stderr?.on('data', read);
    server.on('exit', () => reject(new Error(`The backend did not start:\n${output}`)));
  });

export const test = base.extend<Options & Fixtures>({
  scenario: ['returning', { option: true }],
  backend: async ({ scenario }, use) => {
    const folder = mkdtempSync(join(tmpdir(), 'velmor-e2e-'));
    const server = spawn(process.execPath, ['--import', 'tsx', join(root, 'backend', 'main.ts')], {
      cwd: root,
      stdio: 'pipe',
      env: {
        ...process.env,
        VELMOR_PORT: '0',
        VELMOR_STATIC: process.env.VELMOR_STATIC ?? join(root, 'dist', 'web'),
        VELMOR_STATE: join(folder, 'state.json'),
        VELMOR_SCENARIO: scenario,
        VELMOR_SPEED: '20',
      },
    });
    await use({ url: await started(server) });
    const gone = new Promise((resolve) => server.on('exit', resolve));
    server.kill();
    await gone;
    rmSync(folder, { recursive: true, force: true });
  },
  baseURL: async ({ backend }, use) => use(backend.url),
});
