export type SocialIdentity = {
  provider: 'GMAIL' | 'APPLE';
  /** What the backend checks: Google's identity token, Apple's authorization code. */
  idToken: string;
  email: string | null;
  firstName: string | null;
  lastName: string | null;
  /** Apple only: whether the person still lets the app use this identity. */
  credentialState?: () => Promise<string>;
};

export type SocialProvider = SocialIdentity['provider'];

export type SocialService = {
  /** Null when the person closed the provider's sheet. */
  signIn: () => Promise<SocialIdentity | null>;
  signOut?: () => Promise<void>;
};
