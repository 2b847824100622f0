// Bundles for both phones: proves that they still build.

import { join } from 'node:path';
import { checkNode, exportApp, install, root } from './lib/steps.mjs';

checkNode();
install();
for (const platform of ['ios', 'android']) {
  exportApp(platform, join(root, 'dist', platform));
  console.log(`${platform}: bundled into dist/${platform}`);
}
