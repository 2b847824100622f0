import type { ToastOptions } from '@/kit/ToastBar';

/** Tells people that another year is selected than before. */
export const yearSwitched = (year: number): ToastOptions => ({
  message: `Year switched to ${year}`,
  icon: 'TICK_FILLED',
});
