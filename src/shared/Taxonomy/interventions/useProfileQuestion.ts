/*
 * Carries one tax profile question from showing it to its end. Asking notes the category and
 * returns a promise that holds up the confirmation; saving or putting off settles the question and
 * releases it. A failed save does neither, so the page stays and the user can try again.
 */
import { useState } from 'react';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { logClickEvent, logInfoEvent } from '@/services/analytics/events';
import { notifyError } from '@/services/notices';
import { blacklistIntervention } from '@/store/slices/persistedUserData';
import { dispatch, getState } from '@/store/storeRef';
import { saveTaxProfileQuestion } from '@/taxProfile/answerSaves';
import type { BusinessUsageType, InterventionType } from './interventionTypes';
import { type Amounts, isAnsweredSo } from './profileAnswers';
import { type InterventionHost, useInterventionPage } from './useInterventionPage';

type Saved = { questionId: number; answer: Amounts; type: BusinessUsageType; logged: object };

/** Asks for what the tax profile must know of a category; once answered or put off, never again. */
export const useProfileQuestion = (host: InterventionHost, intervention: InterventionType) => {
  const page = useInterventionPage(host, intervention);
  // Empty until the first question. It is state, so that the hooks built on this one render again
  // with the kind that belongs to the category.
  const [_irsCategory, setIrsCategory] = useState('');

  return {
    /** The one that was asked about last. */
    irsCategory: _irsCategory,
    ask: (asked: { irsCategory: string; l2?: string }) => {
      logInfoEvent({ short_desc: 'BusinessUsageBottomSheet', extraParams: asked });
      setIrsCategory(asked.irsCategory);
      return page.show();
    },
    save: async ({ questionId, answer, type, logged }: Saved) => {
      logClickEvent({
        short_desc: 'SaveBusinessUsageInBottomSheet',
        text: 'Save',
        type: CLICK_EVENT_TYPE.PRIMARY,
        extraParams: { ...logged, _irsCategory },
      });
      // Taken before the request starts. If the user goes back and confirms again meanwhile, a
      // late reply then cannot release the newer confirmation.
      const goOn = page.getWaiting();
      try {
        if (!isAnsweredSo(questionId, answer))
          await dispatch(
            saveTaxProfileQuestion({ questionId, answer, appYear: getState().appYear }),
          );
      } catch {
        // The promise stays pending here: the confirmation goes on with a later save, or stops
        // when the user goes back or closes the sheet.
        notifyError('Your answer could not be saved. Please try again.');
        return;
      }
      // Reached also when the profile already held this answer and nothing was sent. The flag is
      // set before the release, so the confirmation finds it.
      dispatch(blacklistIntervention(type));
      host.onShareAnswered();
      goOn();
    },
    putOff: (type: BusinessUsageType) => {
      logClickEvent({
        short_desc: 'WillAddBusinessUsageInTaxProfile',
        text: 'I will add later',
        type: CLICK_EVENT_TYPE.TERTIARY,
        extraParams: { _irsCategory },
      });
      // Settles the question without marking a share as answered.
      dispatch(blacklistIntervention(type));
      page.getWaiting()();
    },
  };
};
