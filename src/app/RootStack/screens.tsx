import type { ComponentType } from 'react';
import { loadedAtFirstVisit } from '@/common/navigation/loadedAtFirstVisit';
import type { RouteRegistration } from '@/common/navigation/types';
import { registrations } from '../routes';
import { PlannedScreen } from './PlannedScreen';

type RouteScreen = { component: ComponentType<any>; preload?: () => Promise<void> };

const screenOf = ({ load }: RouteRegistration): RouteScreen =>
  load ? loadedAtFirstVisit(load) : { component: PlannedScreen };

/** The routes with their screens, made once: a new component would mount its screen anew. */
export const screens = registrations.map((route) => ({ ...route, ...screenOf(route) }));
