import { VelmorWebConfig } from '@/constants/buildConfig';
import { SUPPORTED_YEARS } from '@/constants/years';
import { originOf } from '@/platform/webView/types';

/** What a page puts into its address to steer the app. */
const COMMANDS = [
  'close_status',
  'navigationScreen',
  'navigationParam',
  'dontReplace',
  'flow',
  'switchYear',
];

/** The query parameters of the address with which a page closed itself. */
export type ClosingAddress = { get: Record<string, string> };

const decoded = (path: string) => {
  try {
    return decodeURIComponent(path);
  } catch {
    return path;
  }
};

/** Above the web app stand pages that are none of its own, and would get the session all the same. */
const climbs = (webPath: string, url: URL) =>
  decoded(webPath.replace(/[?#].*/s, ''))
    .split(/[\\/]/)
    .includes('..') || !url.href.startsWith(`${VelmorWebConfig.baseUrl}/`);

/** Whoever writes a link to a page must not steer the app with it. */
export const addressOfPage = (webPath: string): string => {
  const url = new URL(`${VelmorWebConfig.baseUrl}/${webPath}`);
  if (climbs(webPath, url)) return `${VelmorWebConfig.baseUrl}/`;
  for (const name of COMMANDS) if (url.searchParams.has(name)) url.searchParams.delete(name);
  return url.href;
};

/** Only the web app's own pages are obeyed, not those to which a link of them has led. */
export const commandsIn = (address: string): URLSearchParams | undefined => {
  const origin = originOf(address);
  const isOwn = origin !== '' && origin === originOf(VelmorWebConfig.baseUrl);
  return isOwn ? new URL(address).searchParams : undefined;
};

/** Parameters of a route are a record or nothing. */
export const paramsIn = (text: string | null): object | undefined => {
  try {
    const params: unknown = JSON.parse(text ?? '');
    return typeof params === 'object' && params && !Array.isArray(params) ? params : undefined;
  } catch {
    return undefined;
  }
};

/** Selecting a year empties the undo stack, so only a real change counts. */
export const yearToSelect = (text: string | null, selected: number): number | undefined => {
  const year = /^\d+$/.test(text ?? '') ? Number(text) : undefined;
  return year !== selected && SUPPORTED_YEARS.includes(Number(year)) ? year : undefined;
};
