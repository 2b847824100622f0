// What starting and testing share. Only Node's own modules: this runs before anything is installed.
import { spawn, spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { delimiter, dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

/**
 * Two folders above this one, whatever folder the command was started in.
 */
export const root = join(dirname(fileURLToPath(import.meta.url)), '..', '..');
export const webBuild = join(root, 'dist', 'web');
const marks = join(root, '.velmor');

/**
 * Ends the process, so callers need no way back after it.
 */
export const fail = (message) => {
  console.error(`\n${message}`);
  process.exit(1);
};

/** The bundler's packages load modules in a way that older versions refuse with a puzzling error. */
export const checkNode = () => {
  // Asks for the ability itself instead of comparing version numbers.
  if (!process.features.require_module) {
    fail(
      `Velmor needs Node 20.19, 22.12 or newer, this is ${process.versions.node}: install a newer Node.`,
    );
  }
};

/**
 * Waits for the command and ends the script if it fails, unless allowFailure is set. A command
 * that could not start or was killed has the status null and fails too. Quiet output is held back,
 * up to 256 MiB, and shown only after a failure; without quiet, the result's stdout is null. On
 * Windows the programs in .bin are command files, which need a shell.
 */
export const run = (command, args, { env = {}, quiet = false, allowFailure = false } = {}) => {
  const result = spawnSync(command, args, {
    cwd: root,
    env: { ...process.env, ...env },
    stdio: quiet ? 'pipe' : 'inherit',
    encoding: 'utf8',
    shell: process.platform === 'win32',
    maxBuffer: 1 << 28,
  });
  if (result.status !== 0 && !allowFailure) {
    if (quiet) process.stderr.write(`${result.stdout ?? ''}${result.stderr ?? ''}`);
    fail(`This step failed: ${command} ${args.join(' ')}`);
  }
  return result;
};

/** Runs a program of an installed package without going through the shell's lookup. */
export const tool = (name) => join(root, 'node_modules', '.bin', name);

/**
 * Unlike `run`, returns at once with the running child; the caller has to end it.
 */
export const launch = (command, args, env = {}) =>
  spawn(command, args, {
    cwd: root,
    env: { ...process.env, ...env },
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });

/**
 * One hash over the contents of files and folders, named relative to the root. Missing paths are
 * skipped, and test files inside folders are left out, so changing one causes no new build.
 */
const fingerprint = (paths, extra = '') => {
  const hash = createHash('sha256').update(extra);
  const add = (path) => {
    const full = join(root, path);
    if (!existsSync(full)) return;
    let entries = null;
    try {
      entries = readdirSync(full, { withFileTypes: true });
    } catch {
      // Reading a file as a folder throws, which is how files are told apart here. The path goes
      // into the hash as well, so a renamed file changes it.
      hash.update(path).update(readFileSync(full));
      return;
    }
    // Sorted, because the order in which a file system lists its entries must not change the hash.
    for (const entry of entries.sort((a, b) => (a.name < b.name ? -1 : 1))) {
      if (!/\.test\.tsx?$/.test(entry.name)) add(join(path, entry.name));
    }
  };
  paths.forEach(add);
  return hash.digest('hex');
};

/** Does the work only when its inputs changed since it last succeeded. */
const onceFor = (name, print, result, work) => {
  const file = join(marks, name);
  if (existsSync(result) && existsSync(file) && readFileSync(file, 'utf8') === print) return false;
  // The old mark goes before the work starts and the new one is written only after it. Failing
  // work ends the process in between, so the next run tries again instead of trusting a half-made
  // result.
  rmSync(file, { force: true });
  work();
  mkdirSync(marks, { recursive: true });
  writeFileSync(file, print);
  return true;
};

/**
 * Only the lock file decides: a change to it, or a missing node_modules, installs again.
 */
export const install = () =>
  onceFor('installed', fingerprint(['package-lock.json']), join(root, 'node_modules'), () => {
    console.log('Installing packages ...');
    run('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error']);
  });

/** The bundler reads .env files by itself; the backend has to know what the app was built with. */
export const readSettings = () => {
  // Loaded here and not at the top, because the package exists only after `install` has run.
  const { parseProjectEnv } = createRequire(import.meta.url)('@expo/env');
  const { env } = parseProjectEnv(root, { mode: 'production', silent: true });
  // A variable that is already set wins over the files.
  for (const [name, value] of Object.entries(env)) process.env[name] ??= value;
};

/** What a build for local work is: a tester's build that decides its experiments by itself. */
export const localSettings = {
  EXPO_PUBLIC_ENVIRONMENT: process.env.EXPO_PUBLIC_ENVIRONMENT ?? 'Dev',
  EXPO_PUBLIC_BUCKETS: process.env.EXPO_PUBLIC_BUCKETS ?? 'askAI=1,cpaReport=1',
};

/**
 * The inputs that decide whether the browser build is still current. A source missing here could
 * change without a new build.
 */
const appSources = [
  'src',
  'index.ts',
  'app.config.ts',
  'babel.config.js',
  'metro.config.js',
  'scripts/metro',
  'public',
];

/**
 * Later settings win: a caller's env goes over the local settings, and those over the process's
 * own variables.
 */
export const exportApp = (platform, outputDir, env = {}, options = []) =>
  run(tool('expo'), ['export', '--platform', platform, '--output-dir', outputDir, ...options], {
    env: { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1', ...localSettings, ...env },
    quiet: true,
  });

/**
 * The bundler writes these variables into the app's code, so they belong to the fingerprint:
 * another value for one of them means a new build. Sorting keeps their order from mattering.
 */
const publicSettings = () =>
  Object.entries({ ...process.env, ...localSettings })
    .filter(([key]) => key.startsWith('EXPO_PUBLIC_'))
    .sort()
    .join('\n');

/**
 * Returns true after a new build and false when the present one was kept.
 */
export const buildWeb = () =>
  onceFor(
    'built',
    fingerprint([...appSources, 'package-lock.json'], publicSettings()),
    join(webBuild, 'index.html'),
    () => {
      console.log('Building the app for the browser (about a minute, only after a change) ...');
      exportApp('web', webBuild);
    },
  );

const browserNames = [
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'chrome',
];

/**
 * The order of the folders in PATH counts first, the order of the names only within one folder.
 */
const onPath = () => {
  for (const folder of (process.env.PATH ?? '').split(delimiter)) {
    for (const name of browserNames) {
      const file = join(folder, process.platform === 'win32' ? `${name}.exe` : name);
      if (existsSync(file)) return file;
    }
  }
  return undefined;
};

export const findBrowser = () => {
  // A path set by hand is taken without looking whether it exists; an empty one counts as not set.
  const found = process.env.CHROME_PATH || onPath();
  if (found) return found;
  // Installs only as root and where apt-get exists. Windows has no getuid, hence the optional
  // call.
  if (process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    console.log('No Chromium here: installing it ...');
    // The update may fail, as the package lists already there can be enough; the installation may
    // not.
    run('apt-get', ['update', '-q'], { quiet: true, allowFailure: true });
    run('apt-get', ['install', '-y', '-q', 'chromium'], { quiet: true });
    const installed = onPath();
    if (installed) return installed;
  }
  return fail(
    'The browser tests need Chromium or Chrome: install one (Debian: apt-get install chromium) or set CHROME_PATH.',
  );
};
