import { environmentConfig } from '@/constants/buildConfig';
import { ENVIRONMENTS } from '@/constants/environment';

const PARAMETER = 'link';
const listeners = new Set<(url: string) => void>();

/**
 * A browser has no app scheme: the page's address carries the link, as in /?link=velmor://HOME. For
 * developers it may name a screen instead, as in /?screen=MyCards.
 */
const linkOfAddress = () => {
  const { search } = window.location;
  const query = new URLSearchParams(search);
  const namesScreen = query.has('screen') && environmentConfig.environment === ENVIRONMENTS.DEV;
  return query.get(PARAMETER) ?? (namesScreen ? `velmor://${search}` : null);
};

export const getInitialLink = async (): Promise<string | null> => linkOfAddress();

const forgetIn = (page: Window) => {
  const address = new URL(page.location.href);
  if (!address.searchParams.has(PARAMETER)) return;
  address.searchParams.delete(PARAMETER);
  page.history.replaceState(page.history.state, '', address);
};

const forget = () => {
  forgetIn(window);
  try {
    // On a wide window the app stands in a frame, whose page has the link in its address too.
    if (window.parent !== window) forgetIn(window.parent);
  } catch {
    // A page of somebody else's.
  }
};

/** A reload shall not open the link again, not even after the browser's back button. */
export const forgetInitialLink = () => {
  forget();
  window.addEventListener('popstate', forget);
};

const onMessage = (event: MessageEvent) => {
  if (event.origin !== window.location.origin) return;
  const url = (event.data as { velmorLink?: unknown } | null)?.velmorLink;
  if (typeof url === 'string') for (const listener of listeners) listener(url);
};

export const subscribeToLinks = (listener: (url: string) => void) => {
  if (listeners.size === 0) window.addEventListener('message', onMessage);
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
    if (listeners.size === 0) window.removeEventListener('message', onMessage);
  };
};

const openable = /^(https?|mailto|tel|sms):/i;

export const canOpenLink = async (url: string): Promise<boolean> => openable.test(url);

export const openLink = async (url: string): Promise<void> => {
  if (url.startsWith('velmor://')) {
    for (const listener of listeners) listener(url);
    return;
  }
  if (!openable.test(url)) throw new Error('This kind of link cannot be opened in a browser');
  window.open(url, '_blank', 'noopener');
};

/** A browser lets no page open its settings. */
export const openAppSettings = async (): Promise<void> => {};
