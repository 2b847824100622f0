import { environmentConfig } from '@/constants/buildConfig';
import { ENVIRONMENTS } from '@/constants/environment';

export const FINICITY_MESSAGE_TYPES = {
  URL: 'url',
  CLOSE_POPUP: 'closePopup',
  ACK: 'ack',
  CANCEL: 'cancel',
  DONE: 'done',
  SUCCESS: 'success',
  ERROR: 'error',
  ROUTE: 'route',
  USER: 'user',
  LOADED: 'loaded',
  PING: 'ping',
} as const;

export type FinicityConnectMessage = { type?: string; [field: string]: unknown };

/** Whatever the page sends, a record comes out. */
export const parseEventData = (data: unknown): FinicityConnectMessage => {
  let message = data;
  if (typeof data === 'string') {
    try {
      message = JSON.parse(data);
    } catch {
      return {};
    }
  }
  return typeof message === 'object' && message !== null && !Array.isArray(message)
    ? (message as FinicityConnectMessage)
    : {};
};

/** The page asks for a bank's login page; nothing else than a web page is opened for it. */
export const isAddressOfBank = (address: unknown): address is string => {
  if (typeof address !== 'string') return false;
  try {
    const { protocol, hostname } = new URL(address);
    if (protocol === 'https:') return true;
    const isLocal = protocol === 'http:' && (hostname === 'localhost' || hostname === '127.0.0.1');
    return isLocal && environmentConfig.environment !== ENVIRONMENTS.PROD;
  } catch {
    return false;
  }
};
