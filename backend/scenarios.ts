import type { Store } from './domain/store';
import { createUser } from './domain/users';

export const KNOWN_USER = 'demo@velmor.test';

export const SCENARIOS = {
  'new-user': 'nobody has an account yet',
  onboarding: 'a user in the middle of the onboarding',
  returning: "a user with a year and a half of a freelancer's expenses",
  many: 'a user with 5,000 transactions',
  'expired-bank': 'a user whose bank login has expired',
  failing: 'every request fails',
} as const;

export type Scenario = keyof typeof SCENARIOS;

export const isScenario = (name: string): name is Scenario => Object.hasOwn(SCENARIOS, name);

export const seedScenario = (store: Store, scenario: Scenario, _now: number) => {
  if (scenario === 'new-user') return;
  const user = createUser(store, KNOWN_USER);
  Object.assign(user.record, { first_name: 'Dana', last_name: 'Moreno' });
};
