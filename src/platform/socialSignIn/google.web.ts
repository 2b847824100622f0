/*
 * Signs in with Google in a browser: loads Google's script, opens a dialog and has Google draw its
 * button there. The script is initialized with a single callback, which hands the token to
 * whatever `answer` holds at that moment, so `signIn` puts its own function there before it draws
 * the button.
 */
import { GoogleSignInConfig } from '@/constants/buildConfig';
import { withinTime } from '@/constants/helpers/withinTime';
import { openDialog } from './dialog';
import { loadScript } from './loadScript';
import type { SocialIdentity } from './types';

/** The part of Google's script that the app uses. */
type GoogleScript = {
  accounts: {
    id: {
      initialize: (options: {
        client_id?: string;
        callback: (answer: { credential: string }) => void;
      }) => void;
      renderButton: (place: HTMLElement, look: Record<string, string | number>) => void;
    };
  };
};

const LONGEST_LOAD_MS = 30_000;

let answer = (_idToken: string) => {};
let script: Promise<GoogleScript['accounts']['id']> | undefined;

const start = async () => {
  await withinTime(loadScript('https://accounts.google.com/gsi/client'), LONGEST_LOAD_MS);
  const { id } = (globalThis as typeof globalThis & { google: GoogleScript }).google.accounts;
  id.initialize({
    client_id: GoogleSignInConfig.webClientId,
    callback: ({ credential }) => answer(credential),
  });
  return id;
};

const load = () => {
  // Calls during a load share its promise, and a success is kept. A failure empties `script`, so
  // the next call loads again instead of getting the old error.
  script ??= start().catch((error) => {
    script = undefined;
    throw error;
  });
  return script;
};

/** Google lets a page sign people in only by the button that it draws itself. */
export const signIn = async (): Promise<SocialIdentity | null> => {
  const id = await load();
  return new Promise((resolve) => {
    const dialog = openDialog('Continue with Google', () => resolve(null));
    answer = (idToken) => {
      // Must come before the close, which resolves with null through `onClose`: a promise keeps
      // its first result.
      resolve({ provider: 'GMAIL', idToken, email: null, firstName: null, lastName: null });
      dialog.close();
    };
    id.renderButton(dialog.place, {
      theme: 'filled_black',
      size: 'large',
      text: 'continue_with',
      width: 280,
    });
  });
};
