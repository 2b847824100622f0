// Bundles for both phones and the projects around them: proves that they still build.

import { join } from 'node:path';
import { checkNativeProjects } from './lib/nativeProjects.mjs';
import { checkNode, exportApp, install, root } from './lib/steps.mjs';

checkNode();
install();
for (const platform of ['ios', 'android']) {
  exportApp(platform, join(root, 'dist', platform));
  console.log(`${platform}: bundled into dist/${platform}`);
}
checkNativeProjects();
