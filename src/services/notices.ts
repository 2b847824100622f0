import { themeColor } from '@/constants/themeColors';

export type Notice = { message: string; icon?: 'ERROR_FILLED'; iconColor?: string };
type Listener = (notice: Notice) => void;

let listener: Listener | undefined;
const waiting: Notice[] = [];

/** Tells the user something from code without a screen; it waits until something can show it. */
export const notify = (notice: Notice) => {
  if (listener) listener(notice);
  else waiting.push(notice);
};

/** Tells the user of something that failed. */
export const notifyError = (message: string) =>
  notify({ message, icon: 'ERROR_FILLED', iconColor: themeColor.errorRed });

/** The toast bar shows notices for as long as it stands. Returns what ends that. */
export const showNoticesWith = (show: Listener): (() => void) => {
  listener = show;
  for (const notice of waiting.splice(0)) show(notice);
  return () => {
    if (listener === show) listener = undefined;
  };
};
