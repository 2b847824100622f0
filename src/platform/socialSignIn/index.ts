import { record } from '../recorder';

export type SocialIdentity = {
  provider: 'GMAIL' | 'APPLE';
  idToken: string;
  email: string | null;
  firstName: string | null;
  lastName: string | null;
  /** Apple only: whether the person still lets the app use this identity. */
  credentialState?: () => Promise<string>;
};

export const AUTHORIZED = 'AUTHORIZED';

type SignIn = () => Promise<SocialIdentity | null>;

/** A fixed test identity: the local backend knows its token, any other refuses it. */
const testIdentity =
  (provider: SocialIdentity['provider'], email: string): SignIn =>
  async () => {
    record('socialSignIn', provider);
    return {
      provider,
      idToken: `local-${provider.toLowerCase()}-identity`,
      email,
      firstName: 'Ada',
      lastName: 'Rivers',
    };
  };

const adapters: Record<SocialIdentity['provider'], SignIn> = {
  GMAIL: testIdentity('GMAIL', 'ada.google@velmor.test'),
  APPLE: testIdentity('APPLE', 'ada.apple@velmor.test'),
};

export const setSocialSignInAdapter = (provider: SocialIdentity['provider'], signIn: SignIn) => {
  adapters[provider] = signIn;
};

/** Null when the person closed the provider's sheet. */
export const signInWith = (provider: SocialIdentity['provider']) => adapters[provider]();

export const signOutOf = (provider: SocialIdentity['provider']) =>
  record('socialSignIn', 'signOut', provider);
