import type { Backend } from './backend';
import type { ContractRouter } from './contract';
import type { User } from './domain/types';
import type { Scenario } from './scenarios';

/** One area of the app with everything that the backend does for it. */
export interface Feature {
  /** Endpoints that work without a session. */
  openRoutes?: (router: ContractRouter, backend: Backend) => void;
  /** Endpoints of the signed-in user, who is `c.get('user')`. */
  routes?: (router: ContractRouter, backend: Backend) => void;
  /** What time has brought since the user was here last; runs before each answer. */
  visit?: (backend: Backend, user: User) => void;
  /** What the known user of a scenario has already done here. Features follow in the list's order. */
  seed?: (backend: Backend, user: User, scenario: Scenario) => void;
}
