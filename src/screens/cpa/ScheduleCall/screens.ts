/*
 * Pairs the two route names with their components; `routes` is imported as a type only.
 */
import type { ScreensOf } from '@/kit/navigation/types';
import { FileTaxScheduleCallForm } from './FileTaxScheduleCallForm';
import { FileTaxScheduleCallIntro } from './FileTaxScheduleCallIntro';
import type { routes } from './routes';

export const screens: ScreensOf<typeof routes> = {
  FileTaxScheduleCallForm,
  FileTaxScheduleCallIntro,
};
