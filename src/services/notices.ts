import { themeColor } from '@/constants/themeColors';

export type Notice = {
  message: string;
  icon?: 'ERROR_FILLED';
  iconColor?: string;
  /** A newer notice about the same takes its place. */
  about?: string;
  /** Has to be read: a newer notice waits for its time. */
  isLasting?: boolean;
};
type Listener = (notice: Notice) => void;
type Test = (told: { message: string; actionText?: string }) => boolean;

let show: Listener | undefined;
let withdraw: ((isMeant: Test) => void) | undefined;
let waiting: Notice[] = [];
let lastFailure: Notice | undefined;

/** Tells the user something from code without a screen; it waits until something can show it. */
export const notify = (notice: Notice) => {
  if (show) show(notice);
  else waiting.push(notice);
};

/** Tells the user of something that failed. */
export const notifyError = (message: string, about?: string) => {
  lastFailure = { message, icon: 'ERROR_FILLED', iconColor: themeColor.errorRed, about };
  notify(lastFailure);
};

/** Takes notices away that are no longer true. */
const withdrawNotices = (isMeant: Test) => {
  waiting = waiting.filter((notice) => !isMeant(notice));
  withdraw?.(isMeant);
};

/** For a new decision: the way back that still shows belongs to an older one. */
export const withdrawUndo = () => withdrawNotices(({ actionText }) => actionText !== undefined);

/** The tries of one thing: once one succeeds, the notice that an earlier one had failed goes. */
export const createTries = () => {
  let toldFailure: Notice | undefined;
  return {
    /** Returns what is to be called at the end of the try. */
    begin: () => {
      const before = lastFailure;
      return () => {
        const told = toldFailure?.message;
        if (lastFailure === before && told) withdrawNotices(({ message }) => message === told);
        toldFailure = lastFailure === before ? undefined : lastFailure;
      };
    },
  };
};

/** The toast bar shows notices for as long as it stands. Returns what ends that. */
export const showNoticesWith = (
  onShow: Listener,
  onWithdraw?: (isMeant: Test) => void,
): (() => void) => {
  show = onShow;
  withdraw = onWithdraw;
  for (const notice of waiting.splice(0)) onShow(notice);
  return () => {
    if (show !== onShow) return;
    show = undefined;
    withdraw = undefined;
  };
};
