import { APP_TOOLS_PAGE } from './appTools';
import { CPA_REPORT_PAGE } from './cpaReport';
import { SET_ASIDE_PAGE } from './setAside';

/** The pages that the app shows within itself, by their path below the website. */
export const WEB_APP_PAGES = new Map<string, (now: number) => string>([
  ['webapp/set-aside-flow/home', SET_ASIDE_PAGE],
  ['webapp/cpa-report', CPA_REPORT_PAGE],
  ['app-tools', APP_TOOLS_PAGE],
]);
