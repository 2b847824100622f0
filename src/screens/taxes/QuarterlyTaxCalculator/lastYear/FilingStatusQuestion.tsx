/*
 * Asks for the filing status of either the app's year or the year before it, as a list of radio
 * options. The option shown as selected is the one pressed on this page or, before a press, the
 * one held in the tax profile. Next passes it to goToNextQuestion, along with a save if that year
 * has a tax profile, and the flow then moves on only when the save reports true.
 */
import { useState } from 'react';
import { lastYearQuestionDetail, LAST_YEAR_TAXES_QUESTIONS as Q } from '@/constants/quarterlyTax';
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { SUPPORTED_YEARS } from '@/constants/years';
import { ObjectiveQuestion } from '@/kit/Questions';
import { notifyError } from '@/services/notices';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { saveTaxProfileQuestion } from '@/taxProfile/answerSaves';
import { QuestionPage } from './QuestionPage';
import type { GoToNextQuestion } from './useQtcLastYearTaxes';

const { FILING_STATUS } = TAX_PROFILE_QUESTIONS;

/**
 * Turns a failure into a notice and false instead of a rejection, because goToNextQuestion awaits
 * the result and stays on the question when it is false.
 */
const saveStatus = async (answer: string, appYear: number) => {
  try {
    await dispatch(saveTaxProfileQuestion({ questionId: FILING_STATUS, answer, appYear }));
    return true;
  } catch {
    notifyError('Your filing status could not be saved. Please try again.');
    return false;
  }
};

type Props = { isLastYear: boolean; goToNextQuestion: GoToNextQuestion };

/** The answer belongs to the tax profile of its year, too. */
export const FilingStatusQuestion = ({ isLastYear, goToNextQuestion }: Props) => {
  const appYear = useSelector((state) => state.appYear);
  const year = isLastYear ? appYear - 1 : appYear;
  // Who pays for last year in January is asked about a year that has no tax profile.
  const hasProfile = SUPPORTED_YEARS.includes(year);
  // For a year without a profile, the status saved for appYear is preselected instead.
  const saved = useSelector(
    ({ taxProfile }) => taxProfile[hasProfile ? year : appYear]?.details[FILING_STATUS]?.answer,
  );
  const [chosen, setChosen] = useState<string>();
  const { question, options } =
    lastYearQuestionDetail(appYear)[
      isLastYear ? 'LastYearTaxFilingStatus' : 'CurrentTaxFilingStatus'
    ];
  // A saved status that is not among the options counts as no answer, so Next stays disabled.
  const answer = options.find((option) => option === (chosen ?? saved));
  const id = isLastYear ? Q.LAST_YEAR_TAX_FILING : Q.CURRENT_YEAR_TAX_FILING;
  const goOn = (status: string) =>
    goToNextQuestion(id, status, hasProfile ? () => saveStatus(status, year) : undefined);
  return (
    <QuestionPage isAnswered={answer !== undefined} onNext={() => answer && goOn(answer)}>
      <ObjectiveQuestion
        isRadio
        title={question}
        options={options}
        selectedOption={({ option }) => option === answer}
        onOptionPress={({ option }) => setChosen(option)}
      />
    </QuestionPage>
  );
};
