/*
 * Asks what the user or the spouse paid in taxes the year before the app's year, with a state
 * field only where it applies. The raw text lives in local state and is turned into amounts on
 * each render, so the answer and the state of Next follow the typing. Nothing leaves the page
 * until Next hands the amounts to goToNextQuestion.
 */
import { useState } from 'react';
import { listOf } from '@/constants/helpers/answers';
import { getCurrencyAmount } from '@/constants/helpers/attribution';
import { LAST_YEAR_TAXES_QUESTIONS as Q } from '@/constants/quarterlyTax';
import { noIncomeTaxStates, TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { InputQuestion, USER_INPUT_TYPE } from '@/kit/Questions';
import { useSelector } from '@/store/useSelector';
import { QuestionPage } from './QuestionPage';
import type { GoToNextQuestion } from './useQtcLastYearTaxes';

const { EARNING_STATES } = TAX_PROFILE_QUESTIONS;

/**
 * The id goes with the texts, so an answer is filed under the question that was shown.
 */
const OWN = {
  id: Q.LAST_YEAR_TAX_AMOUNT,
  title: 'How much tax did you pay',
  federal: 'Federal tax',
  state: 'State tax',
};
const SPOUSE = {
  id: Q.SPOUSE_LAST_YEAR_TAX_AMOUNT,
  title: 'How much tax did your spouse pay',
  federal: 'Spouse’s federal tax',
  state: 'Spouse’s state tax',
};

export const ON_THE_FORM =
  'If you don’t remember, you can find this information on your 1040 form.';

type Props = { isSpouse: boolean; goToNextQuestion: GoToNextQuestion };

export const TaxAmountQuestion = ({ isSpouse, goToNextQuestion }: Props) => {
  const texts = isSpouse ? SPOUSE : OWN;
  const appYear = useSelector((state) => state.appYear);
  const states = useSelector(
    ({ taxProfile }) => taxProfile[appYear]?.details[EARNING_STATES]?.answer,
  );
  // Only the first earning state counts: with Texas first, no state field is shown even if Oregon
  // follows.
  const hasStateTax = !noIncomeTaxStates.includes(listOf(states)[0]);
  const [typed, setTyped] = useState({ federal: '', state: '' });
  // An empty string means no amount; it is also what a hidden state field yields.
  const answer = {
    federal_tax: getCurrencyAmount(typed.federal),
    state_tax: hasStateTax ? getCurrencyAmount(typed.state) : ('' as const),
  };
  // Compared with the empty string rather than tested for truth, so that a tax of 0 can be
  // answered.
  const isAnswered = answer.federal_tax !== '' && (!hasStateTax || answer.state_tax !== '');
  const fieldOf = (kind: keyof typeof typed) => ({
    id: kind,
    inputType: USER_INPUT_TYPE.TEXT_INPUT,
    type: 'CURRENCY' as const,
    title: texts[kind],
    placeholder: 'Enter amount',
    displayValue: typed[kind],
    // Builds on the previous state, so typing in one field keeps the other.
    onChangeText: (text: string) => setTyped((others) => ({ ...others, [kind]: text })),
    containerStyle: { marginBottom: 20 },
  });
  return (
    <QuestionPage isAnswered={isAnswered} onNext={() => goToNextQuestion(texts.id, answer)}>
      <InputQuestion
        title={`${texts.title} in ${appYear - 1}?`}
        subTitle={ON_THE_FORM}
        inputFieldProps={[fieldOf('federal'), ...(hasStateTax ? [fieldOf('state')] : [])]}
      />
    </QuestionPage>
  );
};
