/*
 * Asks for last year's adjusted gross income in two questions: whether the user knows it, then
 * which bracket it fell in. Each component keeps its choice to itself until Next, then hands it
 * with the question's id to goToNextQuestion. The second reads the earlier answers to pick its
 * wording and its brackets.
 */
import { useState } from 'react';
import {
  AGI_BRACKET_OPTION,
  AGI_OPTION,
  AGI_SEPARATE_BRACKET_OPTION,
  LAST_YEAR_TAXES_QUESTIONS as Q,
} from '@/constants/quarterlyTax';
import { FILING_STATUS_ANSWER } from '@/constants/taxProfileVocabulary';
import { ObjectiveQuestion } from '@/kit/Questions';
import { useSelector } from '@/store/useSelector';
import type { LastYearTaxesAnswers } from '../flow/flow';
import { QuestionPage } from './QuestionPage';
import { ON_THE_FORM } from './TaxAmountQuestion';
import type { GoToNextQuestion } from './useQtcLastYearTaxes';

/**
 * Serves both as the displayed options and for finding the pressed one by index, so the two cannot
 * drift apart.
 */
const AGI_OPTIONS = Object.values(AGI_OPTION);

export const LastYearAgiOption = (props: { goToNextQuestion: GoToNextQuestion }) => {
  // Starts undefined, which keeps Next from counting as answered until an option is pressed.
  const [answer, setAnswer] = useState<(typeof AGI_OPTIONS)[number]>();
  return (
    <QuestionPage
      isAnswered={answer !== undefined}
      onNext={() => answer && props.goToNextQuestion(Q.LAST_YEAR_AGI_OPTION, answer)}
    >
      <ObjectiveQuestion
        isRadio
        title="Do you know your Adjusted Gross Income (AGI)?"
        subTitle="Your AGI is your total income minus eligible business deductions and adjustments."
        options={AGI_OPTIONS}
        selectedOption={({ option }) => option === answer}
        onOptionPress={({ index }) => setAnswer(AGI_OPTIONS[index])}
      />
    </QuestionPage>
  );
};

type Props = { answers: LastYearTaxesAnswers; goToNextQuestion: GoToNextQuestion };

/**
 * The wording depends on the first answer, the brackets on the filing status; the two are
 * independent of each other.
 */
export const LastYearAGI = ({ answers, goToNextQuestion }: Props) => {
  // Counted from the selected year: with 2025 selected the question asks about 2024.
  const lastYear = useSelector((state) => state.appYear) - 1;
  const [chosen, setChosen] = useState<number>();
  // Goes by the filing status given for the current year, not by the one for last year.
  const isSeparate =
    answers[Q.CURRENT_YEAR_TAX_FILING] === FILING_STATUS_ANSWER.MARRIED_FILING_SEPARAELY;
  const options = Object.values(isSeparate ? AGI_SEPARATE_BRACKET_OPTION : AGI_BRACKET_OPTION);
  // Whatever the answer other than yes, the question asks for income instead; the brackets stay
  // the same.
  const knowsAgi = answers[Q.LAST_YEAR_AGI_OPTION] === AGI_OPTION.YES;
  // Compared with undefined because index 0, the first bracket, is a valid choice. The texts shown
  // and the value saved come from the same list, so the index fits both.
  const answer = chosen === undefined ? undefined : options[chosen].value;
  return (
    <QuestionPage
      isAnswered={answer !== undefined}
      onNext={() => answer && goToNextQuestion(Q.LAST_YEAR_AGI_AMOUNT, answer)}
    >
      <ObjectiveQuestion
        isRadio
        title={
          knowsAgi
            ? `What was your Adjusted Gross Income (AGI) in ${lastYear}?`
            : `What was your Income in ${lastYear}?`
        }
        subTitle={
          knowsAgi
            ? ON_THE_FORM
            : 'Using income rather than AGI might lead to a slight overestimation of taxes.'
        }
        options={options.map(({ text }) => text)}
        selectedOption={({ index }) => index === chosen}
        onOptionPress={({ index }) => setChosen(index)}
      />
    </QuestionPage>
  );
};
