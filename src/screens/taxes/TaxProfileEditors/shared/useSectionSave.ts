/*
 * Finds what the form changed against the answers it began with and saves that. Without a
 * difference it goes on at once; otherwise the loader shows until the save ends. A failure keeps
 * the editor open with a notice, while a success runs the callbacks and hands the way onward to
 * whenInFront.
 */
import { useRef, useState } from 'react';
import type { TaxProfileQuestionAnswer } from '@/contract/records/taxProfile';
import { useWhenInFront } from '@/kit/hooks';
import { notifyError } from '@/services/notices';
import type { TaxProfileAnswerMap } from '@/store/slices/taxProfile';
import { dispatch } from '@/store/storeRef';
import { getChangedAnswers, saveChangedAnswers } from '@/taxProfile/answerSaves';
import { refreshTaxProfileCompletePercentage } from '@/taxProfile/completion';
import { logClickSaveButton } from '@/taxProfile/editEvents';
import { confirmsEstimates } from '@/taxProfile/missing';
import type { TaxProfileFlow, TaxProfileSection } from '@/taxProfile/sections';
import type { EditorProps } from './types';

type Options = EditorProps & {
  taxProfileFlow: TaxProfileFlow;
  section: TaxProfileSection;
  /** The answers that the form began with. */
  taxProfile: TaxProfileAnswerMap;
  taxProfileApiData: TaxProfileQuestionAnswer[];
  onSaved: () => void;
  leave: () => void;
};

/** Saves what was changed in a section, for the year of its editor. */
export const useSectionSave = (options: Options) => {
  const { appYear, appFlow, navigation, section, taxProfile, taxProfileApiData } = options;
  const [showLoader, setShowLoader] = useState(false);
  // A ref, because the wish to go back arrives while a save is awaited, and the running function
  // would not see a newer state value.
  const isLeaving = useRef(false);
  const whenInFront = useWhenInFront();

  const goOn = () => {
    const { taxProfileFlow, onPressPrimaryButton, leave } = options;
    if (isLeaving.current) leave();
    else onPressPrimaryButton(section, { navigation, taxProfileFlow });
  };

  const saveTaxProfileDetails = async () => {
    logClickSaveButton({ sectionName: section, appYear });
    const known = {
      appYear,
      known: taxProfile,
      // Nobody has to guess what was paid: whoever saves it tells it.
      confirmsEstimates: section === 'TAX_PAYMENTS' || confirmsEstimates(appFlow),
    };
    const changed = getChangedAnswers(taxProfileApiData, known);
    if (changed.length === 0) {
      options.onSaved();
      return goOn();
    }

    setShowLoader(true);
    // A rejected save becomes undefined, so the loader is hidden in both cases and one check below
    // tells failure from any status.
    const status = await dispatch(saveChangedAnswers(changed, known)).catch(() => undefined);
    setShowLoader(false);
    if (status === undefined) {
      // The wish to leave ends with the failed save; if it stayed, a later successful save would
      // leave instead of calling onPressPrimaryButton.
      isLeaving.current = false;
      return notifyError('Your changes could not be saved. Please try again.');
    }
    void refreshTaxProfileCompletePercentage(appYear);
    options.onSaved();
    // A status of 200 skips this callback; another one, such as 202, calls it before the editor
    // moves on.
    if (status !== 200) options.onReanalysingExpense?.();
    whenInFront(goOn);
  };

  return {
    showLoader,
    saveTaxProfileDetails,
    /** For who wants to go back while a save runs. */
    leaveOnceSaved: () => {
      isLeaving.current = true;
    },
  };
};
