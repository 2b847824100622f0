/**
 * Names the situations the backend can start in, each with a line that describes it. The table is
 * the single source: the type and the run-time check both follow from its keys, so a new entry is
 * known to both at once.
 */
export const KNOWN_USER = 'demo@velmor.test';

export const SCENARIOS = {
  'new-user': 'nobody has an account yet',
  onboarding: 'a user who has signed up but linked no bank',
  'link-later': 'a user who has signed up and looks around before linking a bank',
  returning: "a user with a year and a half of a freelancer's expenses",
  many: 'a user with 5,000 transactions',
  'tax-return': 'a user whose tax return waits for the signature',
  'expired-bank': 'a user with an expired bank login, unlinked accounts and missing statements',
  'linked-accounts': 'a user with a linked account in every state, and a card that is not linked',
  failing: 'every request fails',
} as const;

export type Scenario = keyof typeof SCENARIOS;

/** The user has no account, and so no expenses. */
export const isBeforeLinking = (scenario: Scenario) =>
  scenario === 'onboarding' || scenario === 'link-later';

/**
 * Looks at own keys only: 'toString', which every object inherits, is refused, while `in` would
 * accept it. Once this returns true, the compiler treats the name as a Scenario.
 */
export const isScenario = (name: string): name is Scenario => Object.hasOwn(SCENARIOS, name);
