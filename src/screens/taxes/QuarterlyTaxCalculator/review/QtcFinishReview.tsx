/*
 * Ties the review of expenses to the QTC flow: it marks the year as one to be resumed, shows the
 * review, and lets handleNext go on once nothing is left undecided.
 */
import { useEffect } from 'react';
import { QTC_NAV_HEADER_TEXT } from '@/constants/quarterlyTax';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { setShowResumeQTCPopUpValue } from '@/services/actions/bookkeeping';
import { dispatch } from '@/store/storeRef';
import type { QtcScreens } from '../flow/flow';
import { useQtcFlowContext } from '../flow/QtcFlowContext';
import { FinishReviewAnim } from './FinishReviewAnim';

export const QtcFinishReview = () => {
  const navigation = useAppNavigation<QtcScreens>();
  const { handleNext, appYear } = useQtcFlowContext();
  // Who leaves in the middle is offered the way back, once the expenses are reviewed.
  useEffect(() => {
    // The mark is kept by year, so a change of appYear has to set it again.
    dispatch(setShowResumeQTCPopUpValue(true, appYear));
  }, [appYear]);
  const goOn = () => handleNext(navigation, 'QtcFinishReview');
  return <FinishReviewAnim onDone={goOn} navBarTitle={QTC_NAV_HEADER_TEXT} appYear={appYear} />;
};
