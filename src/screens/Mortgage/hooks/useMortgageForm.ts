/*
 * Keeps the answers of a mortgage form in local state and saves them through the caller's send. A
 * good save dispatches setItemizedObsolete and then tells the caller; a failed one is reported,
 * shown as a toast and leaves the answers as typed for another try.
 */
import { useState } from 'react';
import { Icon } from '@/common/Icon';
import { useAppNavigation } from '@/common/navigation/useAppNavigation';
import { useToast } from '@/common/ToastBar';
import { themeColor } from '@/common/theme';
import { captureSentryException } from '@/services/analytics/sinks';
import { setItemizedObsolete } from '@/services/transactions/loads';
import { dispatch } from '@/store/storeRef';
import type { MortgageFormAnswers } from '../data/mortgageForm';

type Options = {
  start: MortgageFormAnswers;
  send: (answers: MortgageFormAnswers) => Promise<unknown>;
  /** Not called when the person has left the form meanwhile. */
  onSaved: () => void;
};

/** The answers of a mortgage form, and its save. */
export const useMortgageForm = ({ start, send, onSaved }: Options) => {
  const navigation = useAppNavigation();
  const { showToast } = useToast();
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
      showToast({
        message: 'Your mortgage could not be saved. Please try again.',
        icon: Icon.TYPE.ERROR_FILLED,
        iconColor: themeColor.errorRed,
      });
      return;
    } finally {
      // Runs after success and failure alike, even with the return in the catch, so the form does
      // not stay in its saving state.
      setIsSaving(false);
    }
    // Comes before the focus check, because the saved change counts even when the person has left
    // the form.
    dispatch(setItemizedObsolete());
    if (navigation.isFocused()) onSaved();
  };

  return { answers, setInputAnswers, isSaving, sendMortgageDetails };
};
