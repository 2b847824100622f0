/*
 * Hands out values of three slices exactly as stored, with no copying or defaults. Each parameter
 * type picks just the slice that is read, so an object holding that slice alone is enough.
 */
import type { RootState } from '@/store/rootState';

type WithProfile = Pick<RootState, 'profile'>;
type WithFlags = Pick<RootState, 'persistedUserData'>;

/**
 * Returns the whole slice, so replacing it for one field changes this result, whereas
 * selectEmail's stays equal.
 */
export const selectProfile = ({ profile }: WithProfile) => profile;
export const selectEmail = ({ profile }: WithProfile) => profile.email;
export const selectUserId = ({ profile }: WithProfile) => profile.id;

export const isOnboardingCompleteSelector = ({ levelsReached }: Pick<RootState, 'levelsReached'>) =>
  levelsReached.isOnboardingComplete;

export const selectReviewCompleteEntryPointSeenOnce = ({ persistedUserData }: WithFlags) =>
  persistedUserData.reviewCompleteEntryPointSeenOnce;
export const selectReviewEsignIntroSeenOnce = ({ persistedUserData }: WithFlags) =>
  persistedUserData.reviewEsignIntroSeenOnce;
export const selectReviewEsignPinchAnimationSeenOnce = ({ persistedUserData }: WithFlags) =>
  persistedUserData.reviewEsignPinchAnimationSeenOnce;
