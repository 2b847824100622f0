/*
 * Maps the ContactUs route to its component, with the keys checked against the routes.
 */
import type { ScreensOf } from '@/kit/navigation/types';
import { ContactUs } from './ContactUs';
import type { routes } from './routes';

export const screens: ScreensOf<typeof routes> = { ContactUs };
