/*
 * Reads and saves the state part of the home address for one tax year. A caller has to await load
 * and go on only if it gives true before calling save, because save builds on the address in the
 * store. Both report a failure to the user and return false instead of throwing.
 */
import { listOf } from '@/constants/helpers/answers';
import { FIELD_ID, TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { captureSentryException } from '@/services/analytics/sinks';
import { notifyError } from '@/services/notices';
import type { RootState } from '@/store/rootState';
import {
  getTaxProfileQuestionDetailsFromGivenYear,
  isTaxProfileLoaded,
} from '@/store/slices/taxProfile';
import { dispatch, getState } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { saveTaxProfileQuestion } from '@/taxProfile/answerSaves';
import { reloadTaxProfileOfYear } from '@/taxProfile/backendActions';

const questionId = TAX_PROFILE_QUESTIONS.HOME_ADDRESS;

const addressOf = (state: RootState, year: number) =>
  getTaxProfileQuestionDetailsFromGivenYear(year, state, questionId).answer as
    | Record<string, unknown>
    | null
    | undefined;

/** The state in which somebody lives, a part of the home address in the tax profile. */
export const useResidence = (appYear: number) => {
  const address = useSelector((state) => addressOf(state, appYear));
  const isLoaded = useSelector((state) => isTaxProfileLoaded(state, appYear));
  const states = listOf(address?.[FIELD_ID.STATE]);

  /** Saving over an address that has not arrived would erase it. */
  const load = async () => {
    // Asks the store itself, since the value from the last render may be old by the time this
    // runs.
    if (isTaxProfileLoaded(getState(), appYear)) return true;
    try {
      await dispatch(reloadTaxProfileOfYear(appYear));
      return true;
    } catch {
      notifyError('Your address could not be loaded. Please try again.');
      return false;
    }
  };
  const save = async (chosen: string[]) => {
    // The spread keeps the street and whatever else the address holds, and replaces just the
    // state. It reads the store at this moment, so an address that load has just brought in is
    // included; a null or undefined address spreads to nothing.
    const answer = { ...addressOf(getState(), appYear), [FIELD_ID.STATE]: chosen };
    try {
      await dispatch(saveTaxProfileQuestion({ questionId, answer, appYear }));
      return true;
    } catch (error) {
      captureSentryException(error, 'postTaxProfileQuestionFailedInFT');
      notifyError('Your state could not be saved. Please try again.');
      return false;
    }
  };
  // An empty list means unknown only once the profile is loaded; before that the answer is simply
  // not there yet.
  return { states, isUnknown: isLoaded && states.length === 0, load, save };
};
