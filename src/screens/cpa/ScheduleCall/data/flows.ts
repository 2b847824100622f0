/*
 * Ties the app's flows to the names that the backend and analytics use for them, and logs a
 * finished booking under the right one.
 */
import { APP_FLOWS } from '@/constants/routeNames';
import { logInfoEvent, trackScreenOpen } from '@/services/analytics/events';

type Flow = {
  /** What the backend calls it when a call is booked. */
  flow?: string;
  introSeen?: string;
  formSeen?: string;
  booked?: string;
};

const FLOWS: Record<string, Flow | undefined> = {
  [APP_FLOWS.FileTaxReturn]: { flow: 'FILE_TAX_RETURN' },
  [APP_FLOWS.QtcFlow]: {
    flow: 'QTC',
    introSeen: 'QTCScheduleCPA',
    formSeen: 'QTCEnterMobile',
    booked: 'QTCScheduleCPACallSuccess',
  },
  [APP_FLOWS.ExportData]: {
    introSeen: 'ExportDataScheduleCPA',
    formSeen: 'ExportDataEnterMobile',
    booked: 'ExportDataScheduleCPACallSuccess',
  },
};

/**
 * A missing or unlisted flow gives an empty object, so callers can destructure it without a check.
 */
export const flowOf = (currentFlow = ''): Flow => FLOWS[currentFlow] ?? {};

export const logBooked = (currentFlow?: string) => {
  trackScreenOpen('CPAScheduleSuccess');
  const { booked } = flowOf(currentFlow);
  // File-tax bookings have no name here and log the screen alone.
  if (booked) logInfoEvent({ short_desc: booked });
};
