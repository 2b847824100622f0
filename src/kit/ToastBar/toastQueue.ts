import { themeColor } from '@/constants/themeColors';
import type { IconType } from '../Icon';

export type ToastOptions = {
  message: string;
  icon?: IconType | '' | null;
  iconColor?: string;
  actionText?: string;
  actionPressHandler?: () => unknown;
  /** Lifts the bar; a negative number lowers it. */
  bottomOffset?: number | string;
};

export type ShownToast = Omit<ToastOptions, 'bottomOffset'> & { bottom: number };

type Bar = {
  draw(toast: ShownToast | undefined): void;
  /** Starts a fade from wherever the last one has got to. */
  fade(to: 0 | 1, duration: number): void;
};

const FADE_MS = 300;
const HOLD_MS = 4000;
const BOTTOM = 97;

const prepare = ({ bottomOffset, ...options }: ToastOptions): ShownToast => ({
  ...options,
  iconColor: options.iconColor || themeColor.velmorGreen,
  bottom: BOTTOM + (Number(bottomOffset) || 0),
});

/** One toast at a time; the others wait for their turn. */
export const createToastQueue = (bar: Bar) => {
  const waiting: ShownToast[] = [];
  let shown: ShownToast | undefined;
  let isLeaving = false;
  let timer: ReturnType<typeof setTimeout> | undefined;

  const present = (toast: ShownToast) => {
    // Whatever the toast before had left of its time ends here.
    clearTimeout(timer);
    shown = toast;
    isLeaving = false;
    bar.draw(toast);
    bar.fade(1, FADE_MS);
    timer = setTimeout(leave, FADE_MS + HOLD_MS);
  };

  const leave = () => {
    if (isLeaving) return;
    clearTimeout(timer);
    isLeaving = true;
    bar.fade(0, FADE_MS);
    timer = setTimeout(finish, FADE_MS);
  };

  const finish = () => {
    shown = undefined;
    bar.draw(undefined);
    const next = waiting.shift();
    if (next) present(next);
  };

  return {
    show: (options: ToastOptions) => {
      const toast = prepare(options);
      if (shown) waiting.push(toast);
      else present(toast);
    },
    act: () => {
      shown?.actionPressHandler?.();
      const next = waiting.shift();
      if (next) present(next);
      else leave();
    },
    stop: () => {
      clearTimeout(timer);
      waiting.length = 0;
      shown = undefined;
    },
  };
};
