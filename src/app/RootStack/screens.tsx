import type { ComponentType } from 'react';
import { loadedAtFirstVisit } from '@/common/navigation/loadedAtFirstVisit';
import type { AnyScreen } from '@/common/navigation/types';
import { type Registration, registrations } from '../routes';
import { PlannedScreen } from './PlannedScreen';

type RouteScreen = { component: AnyScreen; preload?: () => Promise<void> };

const plannedScreen =
  (promise?: string): ComponentType =>
  () => <PlannedScreen promise={promise} />;

const screenOf = ({ load, promise }: Registration): RouteScreen =>
  load ? loadedAtFirstVisit(load) : { component: plannedScreen(promise) };

/** The routes with their screens, made once: a new component would mount its screen anew. */
export const screens = registrations.map((route) => ({ ...route, ...screenOf(route) }));
