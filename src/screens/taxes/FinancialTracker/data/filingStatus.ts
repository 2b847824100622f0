import { textOf } from '@/constants/helpers/answers';
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import type { RootState } from '@/store/rootState';
import { getCurrentAppYearTaxProfileQuestionDetailsTemporary } from '@/store/slices/taxProfile';
import { getState } from '@/store/storeRef';

/** Of the selected year; empty while nobody has answered. */
export const getFilingStatus = (state: Pick<RootState, 'taxProfile' | 'appYear'>): string =>
  textOf(
    getCurrentAppYearTaxProfileQuestionDetailsTemporary(state, TAX_PROFILE_QUESTIONS.FILING_STATUS)
      ?.answer,
  );

/** Whether the selected year has one at this moment. */
export const isCurrentFillingStatusValid = () => getFilingStatus(getState()) !== '';
