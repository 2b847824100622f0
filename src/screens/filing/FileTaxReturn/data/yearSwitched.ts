import type { ToastOptions } from '@/kit/ToastBar';
import { themeColor } from '@/kit/theme';
import { TAX_FILING_YEAR } from './vocabulary';

/** Tells people that another year is selected than before. */
export const YEAR_SWITCHED: ToastOptions = {
  message: `Year switched to ${TAX_FILING_YEAR}`,
  icon: 'TICK_FILLED',
  iconColor: themeColor.velmorGreen,
};
