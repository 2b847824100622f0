/*
 * Ties each of the two route names to the component that draws it, checked against the routes.
 */
import type { ScreensOf } from '@/kit/navigation/types';
import { DynamicDeeplinkWebView } from './DynamicDeeplinkWebView';
import { DynamicDeeplinkWebViewRedirect } from './DynamicDeeplinkWebViewRedirect';
import type { routes } from './routes';

export const screens: ScreensOf<typeof routes> = {
  DynamicDeeplinkWebView,
  DynamicDeeplinkWebViewRedirect,
};
