// Scripts for both phones, which are started, and the projects around them: proves that they still build.
import { checkNativeProjects } from './lib/nativeProjects.mjs';
import { checkPhoneScript } from './lib/phoneScripts.mjs';
import { checkNode, install } from './lib/steps.mjs';

checkNode();
install();
for (const platform of ['ios', 'android']) checkPhoneScript(platform);
checkNativeProjects();
