import { readdirSync, rmSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import { exportApp, root, run, tool } from './steps.mjs';

const COMPILERS = { darwin: 'osx-bin', linux: 'linux64-bin', win32: 'win64-bin' };

const compiler = () => {
  const { resolve } = createRequire(import.meta.url);
  const paths = [resolve('react-native/package.json')];
  const folder = dirname(resolve('hermes-compiler/package.json', { paths }));
  return join(folder, 'hermesc', COMPILERS[process.platform], 'hermesc');
};

/** Makes a phone's script as Xcode and Gradle do, and starts the app with it. */
export const checkPhoneScript = (platform) => {
  const folder = join(root, 'dist', platform);
  rmSync(folder, { recursive: true, force: true });
  // The local backend answers to no settings of one's own.
  exportApp(platform, folder, { EXPO_NO_DOTENV: '1' }, ['--no-minify', '--no-bytecode']);
  const scripts = join(folder, '_expo', 'static', 'js', platform);
  const script = join(scripts, readdirSync(scripts)[0]);
  console.log(`${platform}: bundled into dist/${platform}`);
  // Without optimising, which takes long and refuses nothing.
  const compiled = join(folder, 'app.hbc');
  run(compiler(), ['-w', '-O0', '-emit-binary', '-out', compiled, script], { quiet: true });
  run(tool('tsx'), [join(root, 'scripts', 'phone', 'check.ts'), platform, script]);
  console.log(`${platform}: the app starts, signs in and comes back`);
};
