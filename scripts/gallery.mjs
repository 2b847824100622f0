// The kit's components on one page, for developers.
import { join } from 'node:path';
import { checkNode, exportApp, install, launch, root, tool } from './lib/steps.mjs';

checkNode();
install();
console.log('Building the gallery ...');
const folder = join(root, 'dist', 'gallery');
exportApp('web', folder, { VELMOR_ENTRY: 'gallery' });

/**
 * Serves the exported folder on its own port and state file: without VELMOR_PORT it takes 4181,
 * while the development backend takes 4180.
 */
const server = launch(tool('tsx'), [join(root, 'backend', 'main.ts')], {
  VELMOR_STATIC: folder,
  VELMOR_PORT: process.env.VELMOR_PORT ?? '4181',
  VELMOR_STATE: join(root, '.velmor', 'gallery.json'),
});
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => server.kill(signal));
// After a signal the code is null, which counts as 0.
server.on('exit', (code) => process.exit(code ?? 0));
