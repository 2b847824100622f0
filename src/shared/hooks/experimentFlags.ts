import { useState } from 'react';
import { ASK_AI_SWITCH, POSSIBLE_FLOW_BUCKET } from '@/constants/buckets';
import { getState } from '@/store/storeRef';

export const isAskAIFeatureEnabled = (): boolean =>
  getState().bucketInfo.askAI === ASK_AI_SWITCH.SHOW_ASK_AI_OPTION;

/** One "Unsure" choice in place of "Later" and "Ask CPA". */
export const isPossibleUnsureVariant = (): boolean =>
  getState().bucketInfo.possibleFlowExperiment === POSSIBLE_FLOW_BUCKET.WITH_UNSURE;

/** An experiment never changes under the user's hands: the first value stays. */
export const useIsAskAIFeatureEnabled = () => useState(isAskAIFeatureEnabled)[0];
export const useIsPossibleUnsureVariant = () => useState(isPossibleUnsureVariant)[0];
