import { route } from '@/kit/navigation/route';
import type { ClosingAddress } from './data/commands';

type PageParams = {
  /** Below the web app's address. */
  webPath?: string;
  /** Runs once, when the page closes itself. */
  onComplete?: (closing: ClosingAddress) => void;
};

export const routes = {
  DynamicDeeplinkWebView: route<(PageParams & { token?: string }) | undefined>({
    screenView: 'DynamicDeeplinkWebView',
  }),
  /** Opens a page of the web app for whoever is signed in. */
  DynamicDeeplinkWebViewRedirect: route<PageParams | undefined>({
    screenView: 'DynamicDeeplinkWebViewRedirect',
  }),
};

export const load = () => import('./screens');
