/** What the backend answers to every kind of sign-in; the session token is in a header. */
export type SignInReply = {
  id: number;
  email?: string | null;
  first_name?: string | null;
  last_name?: string | null;
  /** "<media source>:<campaign>" of the link that first brought the user. */
  channel_id?: string | null;
  experiment_buckets?: { webSignupFlow?: string | null } & Record<string, unknown>;
};

/** Where the person came from. */
export type SignInOrigin = {
  channel_id?: string | null;
  experiment_buckets?: Record<string, unknown>;
  source?: string;
  referrer_id?: string;
};
