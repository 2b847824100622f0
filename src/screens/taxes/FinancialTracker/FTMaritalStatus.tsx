/*
 * Asks for the filing status before the tracker opens, behind the tax profile gate. The question
 * saves to the store; the selector here notices and replaces this screen with the tracker.
 */
import { useIsFocused } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import type { ScreenProps } from '@/kit/navigation/types';
import { TaxProfileGate } from '@/shared/TaxProfile';
import { useSelector } from '@/store/useSelector';
import { getFilingStatus } from './data/filingStatus';
import { FilingStatusQuestion } from './FilingStatus/FilingStatusQuestion';

type Props = ScreenProps<'FinancialTracker.FTMaritalStatus'>;

const Question = ({ navigation, route }: Props) => {
  const isFocused = useIsFocused();
  // Focus counts as well: an answer given while another screen is on top must not navigate from
  // underneath it.
  const isAnswered = useSelector((state) => getFilingStatus(state) !== '') && isFocused;
  const { showThreeStepsJourney = false } = route.params ?? {};
  useLayoutEffect(() => {
    // Replacing keeps the question out of the history, so back from the tracker does not return to
    // it.
    if (isAnswered) navigation.replace('FinancialTracker', { showThreeStepsJourney });
  }, [isAnswered, navigation, showThreeStepsJourney]);
  return isAnswered ? null : <FilingStatusQuestion onBack={navigation.goBack} />;
};

/** The way into the tracker, which cannot estimate taxes without the filing status. */
export const FTMaritalStatus = (props: Props) => (
  <TaxProfileGate navigation={props.navigation} middleTitle="Pending information">
    <Question {...props} />
  </TaxProfileGate>
);
