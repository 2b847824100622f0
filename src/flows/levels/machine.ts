/*
 * Joins the state maps of four experiments into the one machine that leads through the levels. The
 * bucket ids come from the store through the selector, each picks its own partial map, and the
 * caller names the state in which the machine starts.
 */
import { type AnyStateMachine, createMachine } from 'xstate';

import type { RootState } from '@/store/rootState';

import { plaidBucketToConfigMapper } from './configs/linking';
import { plaidDropOffBucketToConfigMapper } from './configs/plaidDropOff';
import { postPlaidBucketToConfigMapper } from './configs/postPlaid';
import { preSignupBucketToConfigMapper } from './configs/preSignup';
import { FINAL_LEVELS } from './routing';
import type { StateMap } from './types';

export const allBucketIdSelectors = ({ bucketInfo }: RootState) => ({
  gtsBucketId: bucketInfo.gtsBucketId,
  preSignupBucketId: bucketInfo.preSignupBucketId,
  connectStatementBucketId: bucketInfo.connectStatementBucketId,
  postPlaidBucketId: bucketInfo.postPlaidBucketId,
  plaidDropOffBucketId: bucketInfo.plaidDropOffBucketId,
  possibleFlowExperiment: bucketInfo.possibleFlowExperiment,
});

export type MachineBuckets = Pick<
  ReturnType<typeof allBucketIdSelectors>,
  'preSignupBucketId' | 'connectStatementBucketId' | 'plaidDropOffBucketId' | 'postPlaidBucketId'
>;

/**
 * The id equals the name, so that the jumps, whose targets are # and the level name, can find
 * these states.
 */
const finalStates: StateMap = Object.fromEntries(
  FINAL_LEVELS.map((id) => [id, { id, type: 'final' }]),
);

/** The machine that the experiments of this user make up. */
export const experimentConfigGenerator = (
  buckets: MachineBuckets,
  initial: string,
): AnyStateMachine => {
  // On equal keys the later map wins, so the order matters. The final states come last, and no
  // experiment can replace them.
  const states: StateMap = {
    ...preSignupBucketToConfigMapper(buckets.preSignupBucketId),
    ...plaidBucketToConfigMapper(buckets.connectStatementBucketId),
    ...plaidDropOffBucketToConfigMapper(buckets.plaidDropOffBucketId),
    ...postPlaidBucketToConfigMapper(buckets.postPlaidBucketId),
    ...finalStates,
  };
  // The configurations depend on this id: a target such as #levels.FantasticWork is looked up from
  // it.
  return createMachine({ id: 'levels', initial, context: {}, states } as never);
};
