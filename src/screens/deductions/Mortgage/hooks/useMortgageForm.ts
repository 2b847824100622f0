/*
 * Keeps the answers of a form and saves them through the `send` it is given, so that a new and a
 * stored mortgage can share the steps around it. A failed save is reported and leaves the answers
 * in place for another try; a successful one marks the itemized deductions as obsolete and then
 * ends the form.
 */
import { useState } from 'react';
import { useWhenInFront } from '@/kit/hooks';
import { captureSentryException } from '@/services/analytics/sinks';
import { notify, notifyError } from '@/services/notices';
import { setItemizedObsolete } from '@/services/transactions/loads';
import { dispatch } from '@/store/storeRef';
import type { MortgageFormAnswers } from '../data/mortgageForm';

type Options = {
  start: MortgageFormAnswers;
  send: (answers: MortgageFormAnswers) => Promise<unknown>;
  /** Puts the message about a failure right. */
  explain?: (failure: string) => string;
  onSaved: () => void;
};

/** The answers of a mortgage form, and its save. */
export const useMortgageForm = ({ start, send, explain = (text) => text, onSaved }: Options) => {
  const whenInFront = useWhenInFront();
  // `start` counts at the first render only.
  const [answers, setAnswers] = useState(start);
  const [isSaving, setIsSaving] = useState(false);

  const setInputAnswers = (change: Partial<MortgageFormAnswers>) =>
    setAnswers((before) => ({ ...before, ...change }));

  const sendMortgageDetails = async () => {
    setIsSaving(true);
    try {
      await send(answers);
    } catch (error) {
      captureSentryException(error, 'saveMortgageFailed');
      notifyError(explain('Your mortgage could not be saved. Please try again.'));
      // `finally` still runs after this and ends the saving state, but the steps for a success are
      // skipped.
      return;
    } finally {
      setIsSaving(false);
    }
    // Comes before `onSaved`, so that a screen returned to already finds the old figures marked.
    dispatch(setItemizedObsolete());
    whenInFront(onSaved, () => notify({ message: 'Your mortgage was saved.' }));
  };

  return { answers, setInputAnswers, isSaving, sendMortgageDetails };
};
