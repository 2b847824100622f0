/*
 * Checks the registered routes against the onboarding flow and against each other. For each bucket
 * it lists the states the machine can rest in, feeds them to `updateNavigation` with a stub
 * container, and compares the names opened with the registrations.
 */
import type { CommonActions } from '@react-navigation/native';
import type { AnyStateNode } from 'xstate';

import { PRE_SIGNUP_BUCKETS } from '@/constants/buckets';
import { experimentConfigGenerator } from '@/flows/levels/machine';
import { updateNavigation } from '@/flows/levels/navigation';
import type { LevelsStateValue } from '@/flows/levels/types';
import { persistor, store } from '@/store';

import { registrations } from '.';

beforeAll(() => persistor.restored);

/**
 * Leaves out history nodes and states with `always` transitions, then descends into children: a
 * state a with children b and c gives {a: b} and {a: c}.
 */
const restingValues = (nodes: Record<string, AnyStateNode>): LevelsStateValue[] =>
  Object.values(nodes)
    .filter(({ type, always }) => type !== 'history' && !always?.length)
    .flatMap<LevelsStateValue>(({ key, states }) =>
      Object.keys(states).length > 0
        ? restingValues(states).map((child) => ({ [key]: child }))
        : [key],
    );

const { ONB_REVAMP, K, L, M } = PRE_SIGNUP_BUCKETS;

test.each([ONB_REVAMP, K, L, M])('bucket %i: onboarding leads only to routes that exist', (id) => {
  const { root } = experimentConfigGenerator(
    {
      preSignupBucketId: id,
      connectStatementBucketId: 8,
      plaidDropOffBucketId: 3,
      postPlaidBucketId: 4,
    },
    'Welcome',
  );
  const opened = new Set<string>();
  // Stands in for the navigation: it has no root state and merely notes route names.
  const container = {
    getRootState: () => undefined,
    dispatch: (action: CommonActions.Action) => {
      if (action.type === 'NAVIGATE') opened.add(action.payload.name);
      if (action.type === 'RESET') opened.add(action.payload!.routes[0]!.name);
    },
  };
  const values = restingValues(root.states);
  for (const value of values) {
    updateNavigation(container, store.dispatch, { value, event: { type: 'NEXT' } });
  }
  const names: string[] = registrations.map(({ name }) => name);
  expect([...opened].filter((name) => !names.includes(name))).toEqual([]);
  // Without a lower bound the test would also pass if nothing had been opened.
  expect(opened.size).toBeGreaterThan(40);
});

test('a route stands in one list only', () => {
  const names = registrations.map(({ name }) => name);
  // A repeated name is caught at its second place: in A, B, A the last has index 2 but is first
  // found at 0.
  expect(names.filter((name, index) => names.indexOf(name) !== index)).toEqual([]);
});
