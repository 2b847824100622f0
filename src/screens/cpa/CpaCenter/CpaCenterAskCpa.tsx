/*
 * One form serves two flows. Without isScheduleCallFlow it keeps its own texts and way of
 * submitting; with it, the call texts are laid over the form and submitting leads on to the choice
 * of a time.
 */
import { CPAQuestionType } from '@/constants/cpa';
import { AskCpaQuestion } from '@/shared/AskCpaQuestion';
import type { CenterProps } from './flow';

const ABOUT_A_CALL = {
  screenTitle: 'Schedule a call',
  subTitle:
    'Help our CPAs better understand your question so they can be prepared to help you during the call.',
  buttonTitle: 'Continue',
};

/** A question to the CPA team, or what a call is to be about before it is booked. */
export const CpaCenterAskCpa = ({ navigation, route }: CenterProps<'CpaCenterAskCpa'>) => {
  const { userQueryType = CPAQuestionType.GENERAL, isScheduleCallFlow } = route.params ?? {};
  const form = { navigation, userQueryType };
  if (!isScheduleCallFlow) return <AskCpaQuestion {...form} />;
  // This handler sends nothing: the text travels on as a route param, and its type is GENERAL
  // whatever userQueryType says.
  const chooseTime = (queryText: string) =>
    navigation.navigate('CpaCenterCalendly', {
      queryText,
      questionType: CPAQuestionType.GENERAL,
      isQueryCall: true,
    });
  return <AskCpaQuestion {...form} {...ABOUT_A_CALL} handleQuerySubmit={chooseTime} />;
};
