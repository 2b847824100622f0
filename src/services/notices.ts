import { themeColor } from '@/constants/themeColors';

export type Notice = {
  message: string;
  icon?: 'ERROR_FILLED';
  iconColor?: string;
  /** A newer notice about the same takes its place. */
  about?: string;
};
type Listener = (notice: Notice) => void;

let show: Listener | undefined;
let withdraw: Listener | undefined;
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

/** Takes a notice away that is no longer true. */
export const withdrawNotice = (notice: Notice) => {
  waiting = waiting.filter(({ message }) => message !== notice.message);
  withdraw?.(notice);
};

/** The tries of one thing: once one succeeds, the notice that an earlier one had failed goes. */
export const createTries = () => {
  let toldFailure: Notice | undefined;
  return {
    /** Returns what is to be called at the end of the try. */
    begin: () => {
      const before = lastFailure;
      return () => {
        if (lastFailure === before && toldFailure) withdrawNotice(toldFailure);
        toldFailure = lastFailure === before ? undefined : lastFailure;
      };
    },
  };
};

/** The toast bar shows notices for as long as it stands. Returns what ends that. */
export const showNoticesWith = (onShow: Listener, onWithdraw?: Listener): (() => void) => {
  show = onShow;
  withdraw = onWithdraw;
  for (const notice of waiting.splice(0)) onShow(notice);
  return () => {
    if (show !== onShow) return;
    show = undefined;
    withdraw = undefined;
  };
};
