/** How far the data of a store slice is loaded. OBSOLETE data is still there, but out of date. */
export const REDUX_STATUS = {
  IDLE: 'idle',
  PENDING: 'pending',
  SUCCEEDED: 'succeeded',
  FAILED: 'failed',
  OBSOLETE: 'obsolete',
} as const;
export type ReduxStatus = (typeof REDUX_STATUS)[keyof typeof REDUX_STATUS];

export const OVERLAY_TYPE = {
  NONE: 'none',
  LOADING: 'loading',
  ERROR: 'error',
} as const;
export type OverlayType = (typeof OVERLAY_TYPE)[keyof typeof OVERLAY_TYPE];
