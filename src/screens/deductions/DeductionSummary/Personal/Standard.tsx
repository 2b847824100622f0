/*
 * Shows the parts of the standard deduction and lets the user change the filing status behind
 * them. The button opens a drawer that starts from the saved answer. A choice made there goes to
 * the tax profile first, and then the summary is loaded anew through the context, which brings the
 * new figures back to this component.
 */
import { useState } from 'react';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { textOf } from '@/constants/helpers/answers';
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { TertiaryButton } from '@/kit/Buttons';
import { StandardParts } from '@/shared/PersonalDeduction';
import { SelectFilingStatusOverlay } from '@/shared/SelectFilingStatusOverlay';
import { getCurrentAppYearTaxProfileDetails } from '@/store/slices/taxProfile';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { saveTaxProfileQuestion } from '@/taxProfile/answerSaves';
import { useDeductionSummaryContext } from '../DeductionSummaryContext';
import { logPress } from './logPress';

const { FILING_STATUS } = TAX_PROFILE_QUESTIONS;
const CHANGE = 'Change tax filing status';

/** The standard deduction, with the filing status on which it depends. */
export const Standard = () => {
  const summary = useDeductionSummaryContext();
  const saved = textOf(useSelector(getCurrentAppYearTaxProfileDetails)[FILING_STATUS]?.answer);
  const [isDrawerOpen, setIsDrawerOpen] = useState(false);

  const saveAnswer = async (answer: string) => {
    const { appYear, loadData } = summary;
    // Has to finish before the reload starts, or the new figures could still rest on the old
    // filing status.
    await dispatch(saveTaxProfileQuestion({ questionId: FILING_STATUS, answer, appYear }));
    // Not awaited, so the promise given to the drawer ends with the saving and does not wait for
    // the new figures.
    void loadData();
  };
  return (
    <>
      <StandardParts summary={summary} />
      <TertiaryButton
        title={CHANGE}
        onPress={() => {
          logPress('edit_tax_filing_status', CHANGE, CLICK_EVENT_TYPE.TERTIARY);
          setIsDrawerOpen(true);
        }}
      />
      <SelectFilingStatusOverlay
        isOpen={isDrawerOpen}
        isSingleSelect
        savedAnswer={saved}
        middleText="Filing status"
        screen="PersonalDeduction"
        onClose={() => setIsDrawerOpen(false)}
        saveAnswer={saveAnswer}
      />
    </>
  );
};
