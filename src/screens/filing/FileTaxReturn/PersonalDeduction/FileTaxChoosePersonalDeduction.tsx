/*
 * Lets people choose between the standard and the itemized deduction and saves the answer to the
 * tax profile. A choice runs strictly in order: bring the filing status up to date, save the
 * answer, then send the event that moves the flow on. If either request fails, the flow stays here
 * with a notice.
 */
import { useState } from 'react';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { DEDUCTION_OPTIONS, type DeductionOption } from '@/constants/quarterlyTax';
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { useWhenInFront } from '@/kit/hooks';
import { logClickEvent } from '@/services/analytics/events';
import { updateTaxFilingStatus } from '@/services/api/taxEngine';
import { ChoosePersonalDeduction } from '@/shared/ChoosePersonalDeduction';
import { dispatch } from '@/store/storeRef';
import { saveTaxProfileQuestion } from '@/taxProfile/answerSaves';
import { notifyNotSaved, notifySaved } from '../data/notSaved';
import { FILE_TAX_STATUS, SCREEN_EVENT } from '../data/vocabulary';
import { useFileTaxReturnContext } from '../FileTaxReturnContext';
import type { StepProps } from '../flow';

/**
 * For each option, the route of its details screen and the short_desc its click is logged under.
 */
const DETAILS = {
  [DEDUCTION_OPTIONS.STANDARDIZE]: ['StandardDeductions', 'standard_view_details'],
  [DEDUCTION_OPTIONS.SCHEDULE_A]: ['ScheduleADeduction', 'itemize_view_details'],
} as const;

/** The choice belongs to the tax profile; the filing goes on once the backend knows it. */
export const FileTaxChoosePersonalDeduction = ({
  navigation,
}: StepProps<'FileTaxChoosePersonalDeduction'>) => {
  const whenInFront = useWhenInFront();
  const { appYear, pendingStatusData, useFileTaxNavigation } = useFileTaxReturnContext();
  const sendFilingEvent = useFileTaxNavigation(navigation, 'FileTaxChoosePersonalDeduction');
  const [isSaving, setIsSaving] = useState(false);

  /** People went on without waiting for the record of the step before: a choice would not end this one. */
  const catchUp = async () => {
    // Nothing to catch up on if the backend already waits for this choice. Without any status data
    // the comparison fails too, and the update is sent.
    if (pendingStatusData?.status.id === FILE_TAX_STATUS.SELECT_DEDUCTION_METHOD) return;
    const completed_return_status = FILE_TAX_STATUS.REVIEW_TAX_PROFILE;
    await updateTaxFilingStatus({ app_year: appYear, completed_return_status });
  };

  const choose = async (answer: DeductionOption) => {
    // A second press while a save is running is dropped, so two answers do not compete.
    if (isSaving) return;
    setIsSaving(true);
    try {
      // Must come before the save; if it throws, the answer is not sent at all.
      await catchUp();
      const questionId = TAX_PROFILE_QUESTIONS.DEDUCTION_OPTION;
      await dispatch(saveTaxProfileQuestion({ questionId, answer, appYear }));
      // The event goes out only while this screen is in front; people who have moved elsewhere get
      // a notice that the choice was saved.
      whenInFront(() => sendFilingEvent(SCREEN_EVENT.PRIMARY_BUTTON_CLICK), notifySaved);
    } catch {
      notifyNotSaved();
    } finally {
      // Runs after success and failure alike; otherwise the loader would stay and block another
      // choice.
      setIsSaving(false);
    }
  };
  const viewDetails = (option: DeductionOption) => {
    const [route, short_desc] = DETAILS[option];
    logClickEvent({
      short_desc,
      type: CLICK_EVENT_TYPE.TERTIARY,
      text: 'View details',
      screen: 'itemvsstandselection',
    });
    navigation.navigate(route);
  };
  return (
    <ChoosePersonalDeduction
      appFlow="FileTaxReturn"
      showLoader={isSaving}
      onPressDeductionOption={choose}
      onPressViewDetails={viewDetails}
    />
  );
};
