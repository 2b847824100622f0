/*
 * Picks the screen on which the flow starts, and loads the tax profile when that choice needs it.
 * A screen given by the caller settles it at once, without waiting for the profile.
 */
import { useEffect, useState } from 'react';
import { REDUX_STATUS } from '@/constants/loadStatus';
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { useNewTry } from '@/shared/hooks/useNewTry';
import { getCurrentAppYearTaxProfileQuestionDetails } from '@/store/slices/taxProfile';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { fetchTaxProfileDetails } from '@/taxProfile/backendActions';
import type { L2Screens } from '../flow';

const { IDLE, FAILED, SUCCEEDED } = REDUX_STATUS;

const reload = () => dispatch(fetchTaxProfileDetails());

/** Decided once: only the loaded tax profile tells whether the question has been answered. */
export const useFirstRoute = (opened?: keyof L2Screens) => {
  const [firstRoute, setFirstRoute] = useState(opened);
  const status = useSelector((state) => state.taxProfile.status);
  const isAnswered = useSelector(
    (state) =>
      !!getCurrentAppYearTaxProfileQuestionDetails(state, TAX_PROFILE_QUESTIONS.SEPARATE_OFFICE)
        .answer,
  );
  // Set during render, so React renders again at once with the route. The guard on `firstRoute`
  // ends this after one pass and keeps a later answer from changing the start.
  if (!firstRoute && status === SUCCEEDED)
    setFirstRoute(isAnswered ? 'DetailsNeeded' : 'SeparateOfficeQuestion');
  useNewTry(!firstRoute, () => status === FAILED, reload);
  useEffect(() => {
    // Only an idle profile is requested here, so a failure does not set off request after request.
    if (!firstRoute && status === IDLE) reload();
  }, [firstRoute, status]);
  return { firstRoute, hasFailed: status === FAILED, reload };
};
