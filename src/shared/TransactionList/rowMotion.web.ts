import { GLIDE_MS, type RowKey, type RowMotion } from './rowMotionTypes';

const timing = { duration: GLIDE_MS, easing: 'linear' };
const prefersStillness = () => window.matchMedia('(prefers-reduced-motion: reduce)').matches;

/** Browsers have no layout animations: the rows start from where they were. */
export const createRowMotion = (): RowMotion => {
  const rows = new Map<RowKey, HTMLElement>();
  let before: Map<RowKey, number> | undefined;
  const places = () =>
    new Map([...rows].map(([key, row]) => [key, row.getBoundingClientRect().top]));
  return {
    addRow: (key, view) => {
      const row = view as unknown as HTMLElement;
      rows.set(key, row);
      return () => {
        if (rows.get(key) === row) rows.delete(key);
      };
    },
    setList: () => {},
    prepare: () => {
      before = prefersStillness() ? undefined : places();
    },
    glide: () => {
      if (!before) return;
      const starts = before;
      before = undefined;
      // The list places its rows right after they are drawn, and before they are seen.
      queueMicrotask(() => {
        for (const [key, top] of places()) {
          const start = starts.get(key);
          const from =
            start === undefined ? { opacity: 0 } : { transform: `translateY(${start - top}px)` };
          if (start !== top) rows.get(key)?.animate([from, {}], timing);
        }
      });
    },
  };
};
