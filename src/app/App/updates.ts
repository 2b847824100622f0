import { isCurrentAppVersionSupported } from '@/platform/installedBuild';
import { checkForUpdate, restartApp, type UpdateStatus } from '@/platform/updates';
import { logDebugEvent } from '@/services/analytics/events';
import { getState } from '@/store/storeRef';
import { type AppFields, CODEPUSH_OVERLAY_TYPE } from './fields';

const TIME_TO_READ = 5000;

const logStatus = (status: UpdateStatus) =>
  logDebugEvent({
    short_desc: `CodePushStatus-${status}`,
    extraParams: { status, statusInfo: status },
  });

const isSupported = () =>
  isCurrentAppVersionSupported(getState().appUpdatePopupStatus.minimumSupportedAppVersion);

const mayRestart = (app: AppFields) =>
  app.appState === 'active' && getState().app.codepushAllowRestart;

/** Tells the user first, then restarts the app into the installed update. */
const showAndHideCodepushOverlay = (app: AppFields) => {
  app.isCodepushRestartPostponed = false;
  app.setView({ codepushOverlayType: CODEPUSH_OVERLAY_TYPE.UPDATING });
  setTimeout(() => {
    app.setView({ codepushOverlayType: CODEPUSH_OVERLAY_TYPE.NONE });
    restartApp().catch(() => undefined);
  }, TIME_TO_READ);
};

/** For every moment at which a forbidden restart may have become possible. */
export const showPostponedUpdate = (app: AppFields) => {
  if (app.isCodepushRestartPostponed && mayRestart(app)) showAndHideCodepushOverlay(app);
};

/** An update waits for the next start of the app, unless it is mandatory. */
export const codepushSync = async (app: AppFields) => {
  const { status, isMandatory } = await checkForUpdate(logStatus);
  logStatus(status);
  if (status !== 'UPDATE_INSTALLED' || !isMandatory || !isSupported()) return;
  app.isCodepushRestartPostponed = true;
  showPostponedUpdate(app);
};
