import { trackingPermission } from '@/platform/analyticsClients';
import { device } from '@/platform/device';
import { captureSentryException } from './crashReports';
import { logDebugEvent } from './events';

/** Only iOS asks people whether apps may track them. */
export const requestPermissionTransparency = async (): Promise<void> => {
  if (!device.isIOS) return;
  try {
    await trackingPermission.request();
  } catch (error) {
    captureSentryException(error, 'ATTPopupFailed');
  }
};

export const logATTPermission = async (): Promise<void> => {
  if (!device.isIOS) return;
  try {
    const result = await trackingPermission.read();
    logDebugEvent({ short_desc: 'PermissionATT', extraParams: { result } });
  } catch {
    // Without an answer there is nothing to tell.
  }
};
