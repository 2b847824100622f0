import { loadedAtFirstVisit } from '@/kit/navigation/loadedAtFirstVisit';
import { registrations } from '../routes';

/** The routes with their screens, made once: a new component would mount its screen anew. */
export const screens = registrations.map((route) => ({
  ...route,
  ...loadedAtFirstVisit(route.load),
}));
