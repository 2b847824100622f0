export type System = 'ios' | 'android';
type Answer = 'undetermined' | 'granted';

/** What a phone keeps between two starts of the app, and what happened on it in order. */
export const createPhone = (system: System) => ({
  system,
  files: new Map<string, string>(),
  values: new Map<string, string>(),
  keychain: new Map<string, string>(),
  /** Its owner allows whatever the system asks. */
  answers: { tracking: 'undetermined' as Answer, notifications: 'undetermined' as Answer },
  events: [] as string[],
});

export type Phone = ReturnType<typeof createPhone>;

export const deleteApp = (phone: Phone) => {
  phone.files.clear();
  phone.values.clear();
  // iPhones keep it.
  if (phone.system === 'android') phone.keychain.clear();
};
