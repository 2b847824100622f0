import { talkTo } from '@/services/api/testing';
import { setAuthToken } from '@/services/storage/authToken';
import { persistor, store } from '@/store';
import { USER_LOGOUT } from '@/store/actionTypes';
import { startBackend } from '../../../backend/testing';

/** For tests: a new user of a local backend in which the paths listed in `failing` don't work. */
export const startSession = async () => {
  await persistor.restored;
  store.dispatch({ type: USER_LOGOUT });
  const { app, signIn, pass } = startBackend();
  const session = await signIn('ann@velmor.test');
  await setAuthToken(session.headers.authorization);
  const failing: string[] = [];
  talkTo({
    request: (url, init) =>
      failing.some((path) => url.includes(path))
        ? Response.json({}, { status: 500 })
        : app.request(url, init),
  });
  return { ...session, pass, failing };
};
