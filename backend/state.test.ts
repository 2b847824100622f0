import { mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { startBackend } from './testing';

let folder: string;
beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'velmor-'));
});
afterEach(() => rmSync(folder, { recursive: true }));

it('keeps accounts and sessions over a restart', async () => {
  const state = join(folder, 'deep', 'state.json');
  const first = startBackend({ state, scenario: 'new-user' });
  const ann = await first.signIn('ann@velmor.test');
  await ann.send('POST', '/levels_completed/', { level: 'EnterName' });
  first.app.flush();

  const second = startBackend({ state, scenario: 'new-user' });
  const answer = await second.call('GET', '/levels_completed/get_levels/', undefined, ann.headers);
  expect(answer.data).toEqual(['EnterName']);
  expect(readdirSync(join(folder, 'deep'))).toEqual(['state.json']);
});

it.each([
  ['half a file', '{"version":1,"users":['],
  ['a file of another kind', '{"version":1,"users":{}}'],
])('sets %s aside instead of overwriting it', (_, content) => {
  const state = join(folder, 'state.json');
  writeFileSync(state, content);
  expect(() => startBackend({ state })).toThrow(/could not be read/);
  const [aside, ...others] = readdirSync(folder);
  expect(others).toEqual([]);
  expect(aside).toMatch(/^state\.json\.broken-/);
  expect(readFileSync(join(folder, aside!), 'utf8')).toBe(content);
  expect(() => startBackend({ state })).not.toThrow();
});
