/*
 * Keeps the state of one snackbar outside React and tells a single listener about changes. `open`
 * shows a message at once if no bar is open and no gap is running; otherwise the latest message
 * waits until the gap is over. The timer `hiding` ends a shown message and `gap` delays the next
 * one.
 */
import type { ImageSourcePropType } from 'react-native';

export type SnackbarSettings = {
  toastInfo: { message: string; icon?: ImageSourcePropType | null; messageTitle?: string };
  actionText: string;
  undoHandler: () => void;
  position: 'bottom' | 'top';
  messageColor: string;
  backgroundColor: string;
  top: number;
  bottom: number;
  left: number;
  right: number;
  /** Milliseconds until the bar closes by itself; 0: stays until it is closed. */
  snackbarTime: number;
};
export type SnackbarState = SnackbarSettings & { open: boolean };
export type SnackbarConfig =
  Partial<SnackbarSettings> | ((current: SnackbarState) => Partial<SnackbarSettings>);

export const SNACKBAR_DEFAULTS: SnackbarState = {
  open: false,
  toastInfo: { message: '', icon: null, messageTitle: '' },
  actionText: '',
  undoHandler: () => {},
  position: 'bottom',
  messageColor: '#D3FFF8',
  backgroundColor: '#2B2D30',
  top: 10,
  bottom: 30,
  left: 10,
  right: 10,
  snackbarTime: 5000,
};

/**
 * Longer than the 195 ms slide out in SnackbarView, so the old bar is gone before the next
 * appears.
 */
const GAP_MS = 500;

type Timer = ReturnType<typeof setTimeout>;

/** One message at a time; a new one replaces an open one after a short gap. */
export const createSnackbar = () => {
  let state = SNACKBAR_DEFAULTS;
  let listener = () => {};
  let hiding: Timer | undefined;
  let gap: Timer | undefined;
  let waiting: SnackbarConfig | undefined;

  const apply = (next: SnackbarState) => {
    if (next === state) return;
    // The state is replaced, not mutated, since `useSyncExternalStore` detects changes by
    // identity.
    state = next;
    listener();
  };

  const hide = () => {
    clearTimeout(hiding);
    apply(SNACKBAR_DEFAULTS);
  };

  // The state is back at the defaults by now, so settings left out do not come from the previous
  // message.
  const show = (config: SnackbarConfig) => {
    const given = typeof config === 'function' ? config(state) : config;
    apply({ ...state, ...given, open: true });
    if (state.snackbarTime !== 0) hiding = setTimeout(close, state.snackbarTime);
  };

  const dropWaiting = () => {
    clearTimeout(gap);
    gap = undefined;
    waiting = undefined;
  };

  const close = () => {
    // What waits to be shown is as outdated as what is shown: the network is back, say.
    dropWaiting();
    hide();
  };

  const open = (config: SnackbarConfig) => {
    if (!state.open && gap === undefined) return show(config);
    waiting = config;
    // The running gap is not restarted: a message that arrives after 250 ms shows at 500.
    if (gap !== undefined) return;
    hide();
    gap = setTimeout(() => {
      // Has to be read first, because `dropWaiting` clears it.
      const next = waiting;
      dropWaiting();
      if (next) show(next);
    }, GAP_MS);
  };

  return {
    open,
    close,
    getState: () => state,
    // A second subscriber would replace the first, so a store serves one view.
    subscribe: (onChange: () => void) => {
      listener = onChange;
      return () => {
        listener = () => {};
      };
    },
    stop: () => {
      dropWaiting();
      clearTimeout(hiding);
    },
  };
};

export type Snackbar = ReturnType<typeof createSnackbar>;
