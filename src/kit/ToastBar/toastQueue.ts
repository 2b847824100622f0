import { themeColor } from '@/constants/themeColors';
import { ABOUT_DECISION } from '@/constants/toasts';
import type { IconType } from '../Icon';

export type ToastOptions = {
  message: string;
  icon?: IconType | '' | null;
  iconColor?: string;
  actionText?: string;
  actionPressHandler?: () => unknown;
  /** What it speaks of: a newer one about the same takes its place, also that of an UNDO. */
  about?: string;
  /** Has to be read: a newer toast waits, as for the way back from a decision. */
  isLasting?: boolean;
  /** Lifts the bar; a negative number lowers it. */
  bottomOffset?: number | string;
};

export type ShownToast = Omit<ToastOptions, 'bottomOffset'> & { bottom: number };

type Bar = {
  draw(toast: ShownToast | undefined): void;
  /** Starts a fade from wherever the last one has got to. */
  fade(to: 0 | 1, duration: number): void;
};

export const FADE_MS = 300;
const HOLD_MS = 4000;
const BOTTOM = 97;

const prepare = ({ bottomOffset, ...options }: ToastOptions): ShownToast => ({
  // What can be taken back is a decision, and only the last one can.
  about: options.actionText ? ABOUT_DECISION : undefined,
  ...options,
  iconColor: options.iconColor || themeColor.velmorGreen,
  bottom: BOTTOM + (Number(bottomOffset) || 0),
});

/**
 * One toast at a time, and always the newest: an old one may no longer be true. Only the way back
 * from a decision stays for its time, unless the newer toast is about that decision or the next.
 */
export const createToastQueue = (bar: Bar) => {
  let waiting: ShownToast | undefined;
  let shown: ShownToast | undefined;
  let isLeaving = false;
  let timer: ReturnType<typeof setTimeout> | undefined;

  const present = (toast: ShownToast) => {
    // Whatever the toast before had left of its time ends here.
    clearTimeout(timer);
    shown = toast;
    isLeaving = false;
    if (waiting?.message === toast.message) waiting = undefined;
    bar.draw(toast);
    bar.fade(1, FADE_MS);
    timer = setTimeout(leave, FADE_MS + HOLD_MS);
  };

  const leave = () => {
    if (!shown || isLeaving) return;
    clearTimeout(timer);
    isLeaving = true;
    bar.fade(0, FADE_MS);
    timer = setTimeout(finish, FADE_MS);
  };

  const finish = () => {
    const next = waiting;
    waiting = undefined;
    shown = undefined;
    bar.draw(undefined);
    if (next) present(next);
  };

  return {
    show: (options: ToastOptions) => {
      const toast = prepare(options);
      const staysForItsTime = shown && !isLeaving && (shown.actionText || shown.isLasting);
      const isSuperseded = toast.about && toast.about === shown?.about;
      if (staysForItsTime && !isSuperseded) waiting = toast;
      else present(toast);
    },
    /** For toasts that are no longer true. */
    withdraw: (isMeant: (toast: ShownToast) => boolean) => {
      if (waiting && isMeant(waiting)) waiting = undefined;
      if (shown && isMeant(shown)) leave();
    },
    act: () => {
      shown?.actionPressHandler?.();
      leave();
    },
    stop: () => {
      clearTimeout(timer);
      waiting = undefined;
      shown = undefined;
    },
  };
};
