export type Credential = { username: string; password: string };

/** One entry per service name, kept where other apps and pages cannot read it. */
export type CredentialStore = {
  set(service: string, username: string, password: string): Promise<void>;
  get(service: string): Promise<Credential | null>;
  remove(service: string): Promise<void>;
};
