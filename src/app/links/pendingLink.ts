import { logDebugEvent } from '@/services/analytics/events';
import { BASIC_SUPPORTED_NAVIGATION_PREFIX } from './prefixes';
import { type LinkState, resolvePath } from './resolvePath';
import { compareAppVersionToLatest } from './storeVersion';

type Pending = {
  pendingDeeplinkPath: string | null;
  setPendingDeeplink: (path: string | null) => void;
};

/** Keeps a path for which a newer version of the app may have a screen. */
export const setPendingDeeplinkPath = ({
  path,
  navigationState,
  pendingDeeplinkPath,
  setPendingDeeplink,
}: Pending & { path: string; navigationState?: LinkState }) => {
  if (!path || navigationState || path === pendingDeeplinkPath) return;
  logDebugEvent({ short_desc: 'UnsupportedDeeplinkPath', extraParams: { path } });
  setPendingDeeplink(path);
};

/** The kept link, once this version can open it. The newest version drops what it cannot open. */
export const getPendingDeeplinkUrl = ({
  pendingDeeplinkPath: path,
  setPendingDeeplink,
  latestAppVersion,
}: Pending & { latestAppVersion: string | null }): string | null => {
  if (!path) return null;
  if (resolvePath(path)) {
    const url = `${BASIC_SUPPORTED_NAVIGATION_PREFIX}${path}`;
    logDebugEvent({ short_desc: 'RedirectToPendingDeeplink', extraParams: { url } });
    setPendingDeeplink(null);
    return url;
  }
  if (latestAppVersion !== null) {
    void compareAppVersionToLatest('=', latestAppVersion).then((isLatest) => {
      if (!isLatest) return;
      logDebugEvent({ short_desc: 'InvalidPendingDeeplink', extraParams: { path } });
      setPendingDeeplink(null);
    });
  }
  return null;
};
