/*
 * Reads the person's id and stored legal name from the store and returns them with storeNames,
 * which writes new names to two places. On mount it asks for the profile; the id and the previous
 * names follow through the selectors when the store changes.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { FIELD_ID, TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { fetchProfileIfNeeded, setProfileMultipleFields } from '@/services/actions/profile';
import type { RootState } from '@/store/rootState';
import { getCurrentAppYearTaxProfileQuestionDetails } from '@/store/slices/shell/taxProfile';
import type { Dispatch } from '@/store/storeRef';
import { saveTaxProfileQuestionByIdForBothYears } from '@/taxProfile/backendActions';

const { LEGAL_NAME } = TAX_PROFILE_QUESTIONS;

/** The names as the store knows them, and the way to store others. */
export const useEnterNameAction = () => {
  const dispatch = useDispatch() as unknown as Dispatch;
  const userId = useSelector(({ profile }: RootState) => profile.id);
  const { answer } = useSelector((state: RootState) =>
    getCurrentAppYearTaxProfileQuestionDetails(state, LEGAL_NAME),
  );
  useEffect(() => {
    dispatch(fetchProfileIfNeeded());
  }, [dispatch]);

  // The names go to the profile and to the legal-name answer. prevFirstName and prevLastName are
  // read from that answer, not from the profile, so the first dispatch alone would not renew them.
  const storeNames = (firstName: string, lastName: string) => {
    dispatch(setProfileMultipleFields({ firstName, lastName }));
    dispatch(
      saveTaxProfileQuestionByIdForBothYears({
        questionId: LEGAL_NAME,
        answer: { [FIELD_ID.FIRST_NAME]: firstName, [FIELD_ID.LAST_NAME]: lastName },
      }),
    );
  };

  return {
    userId,
    prevFirstName: (answer?.[FIELD_ID.FIRST_NAME] as string | undefined) ?? '',
    prevLastName: (answer?.[FIELD_ID.LAST_NAME] as string | undefined) ?? '',
    storeNames,
  };
};
