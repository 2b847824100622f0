import { environmentConfig } from '@/constants/buildConfig';
import { ENVIRONMENTS } from '@/constants/environment';
import { registrations } from '../routes';

/**
 * For developers: "?screen=CardDetails&params={"cardId":7}" opens any route of the app. Other builds
 * know no such path, since it would let a link from outside hand anything to a screen.
 */
export const anyScreenOf = (path: string) => {
  if (environmentConfig.environment !== ENVIRONMENTS.DEV || !path.startsWith('?')) return undefined;
  const query = new URLSearchParams(path);
  const name = query.get('screen');
  if (!registrations.some((route) => route.name === name) || !name) return undefined;
  const params = query.get('params');
  return { routes: [{ name, params: params ? JSON.parse(params) : undefined }] };
};
