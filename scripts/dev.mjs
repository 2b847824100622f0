// The bundler with fast refresh beside the local backend; a phone on the same network can connect.

import { join } from 'node:path';
import { checkNode, install, launch, localSettings, root, tool } from './lib/steps.mjs';

checkNode();
install();

const port = process.env.VELMOR_PORT ?? '4180';
const backend = launch(tool('tsx'), ['watch', join(root, 'backend', 'main.ts')], {
  VELMOR_PORT: port,
  // The bundler's pages and phones keep their own clock.
  VELMOR_DATE: '',
});
const bundler = launch(tool('expo'), ['start', ...process.argv.slice(2)], {
  ...localSettings,
  EXPO_PUBLIC_VELMOR_ORIGIN: process.env.EXPO_PUBLIC_VELMOR_ORIGIN ?? `http://localhost:${port}`,
});

const stop = (code) => {
  backend.kill();
  bundler.kill();
  process.exit(code ?? 0);
};
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => stop(0));
backend.on('exit', stop);
bundler.on('exit', stop);
