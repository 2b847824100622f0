/*
 * Connects the name form to the store. Reading and writing are not symmetrical: earlier names come
 * from the legal name answer in the current year's tax profile, while new ones go to both the
 * profile and that answer.
 */
import { useEffect } from 'react';
import { fieldOf } from '@/constants/helpers/answers';
import { FIELD_ID, TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { fetchProfileIfNeeded, setProfileMultipleFields } from '@/services/actions/profile';
import { getCurrentAppYearTaxProfileQuestionDetails } from '@/store/slices/taxProfile';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { saveTaxProfileQuestionByIdForBothYears } from '@/taxProfile/backendActions';

const { LEGAL_NAME } = TAX_PROFILE_QUESTIONS;

/** The names as the store knows them, and the way to store others. */
export const useEnterNameAction = () => {
  const userId = useSelector(({ profile }) => profile.id);
  const { answer } = useSelector((state) =>
    getCurrentAppYearTaxProfileQuestionDetails(state, LEGAL_NAME),
  );
  // Requests the profile on mount, because the user id that the save needs is read from it.
  useEffect(() => {
    dispatch(fetchProfileIfNeeded());
  }, []);

  const storeNames = (firstName: string, lastName: string) => {
    // Both dispatches are needed: the profile fields alone would leave the legal name answer, and
    // so `prevFirstName` and `prevLastName`, unchanged.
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
    prevFirstName: fieldOf(answer, FIELD_ID.FIRST_NAME),
    prevLastName: fieldOf(answer, FIELD_ID.LAST_NAME),
    storeNames,
  };
};
