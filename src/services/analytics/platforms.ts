import { DEFAULT_ANALYTICS_PLATFORMS } from '@/constants/events';

type Platform = keyof typeof DEFAULT_ANALYTICS_PLATFORMS;

/** Where one event goes; a switch that is left out takes its default. */
export type AnalyticsPlatformsInfo = Partial<Record<Platform, boolean>>;

export const switchesOf = (info: AnalyticsPlatformsInfo = {}): Record<Platform, boolean> => {
  const given = Object.entries(info).filter(([, isOn]) => isOn !== undefined);
  return { ...DEFAULT_ANALYTICS_PLATFORMS, ...Object.fromEntries(given) };
};
