import { apiGetText } from './http';

/**
 * The path comes from a server reply and is joined to the API address, with the session token on
 * the call: anything but a plain path could lead the token to another host.
 */
export const showDocument = async (path: string) => {
  if (!/^\/(?![/\\])/.test(path)) {
    throw new Error(JSON.stringify({ message: 'Not a document path', url: path }));
  }
  return apiGetText(path);
};
