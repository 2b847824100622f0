/*
 * Fits the shared finish-review screen into the filing flow. Finishing and skipping both end in a
 * filing event, the primary and the secondary button click, so this step reports what was pressed
 * and names no next screen itself.
 */
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { logClickEvent } from '@/services/analytics/events';
import { FinishReview } from '@/shared/FinishReview';
import { FILE_TAX_NAV_HEADER_TEXT, SCREEN_EVENT } from '../data/vocabulary';
import { useFileTaxReturnContext } from '../FileTaxReturnContext';
import type { StepProps } from '../flow';

/** The expenses that still wait for a decision may save taxes: they come before the return. */
export const FileTaxFinishReview = ({ navigation }: StepProps<'FileTaxFinishReview'>) => {
  const { useFileTaxNavigation } = useFileTaxReturnContext();
  const sendFilingEvent = useFileTaxNavigation(navigation, 'FileTaxFinishReview');
  // Skipping has its own handler because it is logged as a tertiary click before the event goes
  // out; finishing sends its event with no log from here.
  const skip = () => {
    logClickEvent({
      short_desc: 'TaxFilingSkipReview',
      text: 'I’ve already claimed all my deductions',
      type: CLICK_EVENT_TYPE.TERTIARY,
    });
    sendFilingEvent(SCREEN_EVENT.SECONDARY_BUTTON_CLICK);
  };
  return (
    <FinishReview
      currentFlow="FileTaxReturn"
      imageSource={assetIndex.creditCardBill}
      middleTitle={FILE_TAX_NAV_HEADER_TEXT}
      onDone={() => sendFilingEvent(SCREEN_EVENT.PRIMARY_BUTTON_CLICK)}
      onSkip={skip}
    />
  );
};
