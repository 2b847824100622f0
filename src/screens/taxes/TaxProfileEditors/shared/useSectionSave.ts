import { type RefObject, useEffect, useState } from 'react';
import type { TaxProfileQuestionAnswer } from '@/contract/records/taxProfile';
import { notifyError } from '@/services/notices';
import { dispatch } from '@/store/storeRef';
import {
  postTaxProfileBulkDetails,
  setTaxProfileBatchAnswerToStore,
} from '@/taxProfile/backendActions';
import { refreshTaxProfileCompletePercentage } from '@/taxProfile/completion';
import { logClickSaveButton } from '@/taxProfile/editEvents';
import type { TaxProfileFlow, TaxProfileSection } from '@/taxProfile/sections';
import type { EditorProps } from './types';

type Options = EditorProps & {
  taxProfileFlow: TaxProfileFlow;
  section: TaxProfileSection;
  taxProfileApiData: TaxProfileQuestionAnswer[];
  /** Set once the person is on the way out. */
  hasLeft: RefObject<boolean>;
  onSaved: () => void;
};

/** Saves a whole section for the year of its editor. */
export const useSectionSave = (options: Options) => {
  const { appYear, navigation, taxProfileFlow, section, taxProfileApiData, hasLeft } = options;
  const [showLoader, setShowLoader] = useState(false);

  useEffect(() => {
    hasLeft.current = false;
    return () => {
      hasLeft.current = true;
    };
  }, [hasLeft]);

  const saveTaxProfileDetails = async () => {
    setShowLoader(true);
    const request = postTaxProfileBulkDetails({ appYear, newAnswerDetails: taxProfileApiData });
    logClickSaveButton({ sectionName: section, appYear });
    const reply = await request.catch(() => undefined);
    setShowLoader(false);
    if (!reply) {
      return notifyError('Your changes could not be saved. Please try again.');
    }
    // What the backend derived stands last and wins.
    const answers = [...taxProfileApiData, ...(reply.data ?? [])];
    dispatch(setTaxProfileBatchAnswerToStore(answers, appYear));
    void refreshTaxProfileCompletePercentage(appYear);
    options.onSaved();
    if (reply.status !== 200) options.onReanalysingExpense?.();
    if (!hasLeft.current) options.onPressPrimaryButton(section, { navigation, taxProfileFlow });
  };

  return { showLoader, saveTaxProfileDetails };
};
