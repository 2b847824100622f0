export type SocialIdentity = {
  provider: 'GMAIL' | 'APPLE';
  /** What the backend checks: Google's identity token, Apple's authorization code. */
  idToken: string;
  email: string | null;
  firstName: string | null;
  lastName: string | null;
  /** Apple only: whether the person still lets the app use this identity. */
  credentialState?: () => Promise<string>;
  /** Apple only: all of its answer that may be reported. */
  report?: { realUserStatus: number; state: string | null };
};

export type SocialProvider = SocialIdentity['provider'];

export type SocialService = {
  /** Fails where the phone lacks what the provider's sheet needs. */
  prepare?: () => Promise<unknown>;
  /** Null when the person closed the provider's sheet. */
  signIn: () => Promise<SocialIdentity | null>;
  signOut?: () => Promise<void>;
};
