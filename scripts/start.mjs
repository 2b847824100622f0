/*
 * Installs and builds, then starts the backend with the web build; stop signals go to that child,
 * whose exit code ends this process, or 0 when a signal ended it.
 */
import { join } from 'node:path';
import {
  buildWeb,
  checkNode,
  install,
  launch,
  readSettings,
  root,
  tool,
  webBuild,
} from './lib/steps.mjs';

checkNode();
install();
readSettings();
buildWeb();

const server = launch(tool('tsx'), [join(root, 'backend', 'main.ts')], { VELMOR_STATIC: webBuild });
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => server.kill(signal));
server.on('exit', (code) => process.exit(code ?? 0));
