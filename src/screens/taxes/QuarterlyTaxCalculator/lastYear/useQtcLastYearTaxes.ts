import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { LAST_YEAR_TAXES_QUESTIONS as Q } from '@/constants/quarterlyTax';
import { useBackHandler, useWhenInFront } from '@/kit/hooks';
import { useStable } from '@/kit/hooks/useStable';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { useEffectEvent } from '@/platform/effectEvent';
import type { LastYearTaxesAnswers, QtcScreens } from '../flow/flow';
import { useQtcFlowContext } from '../flow/QtcFlowContext';
import { logQuestionNext, logQuestionView } from './questionEvents';
import { getAskedAnswers, getQuestions, NO_ANSWERS, type QuestionId } from './questions';

/** Leads through the questions, and hands all answers on after the last one. */
export const useQtcLastYearTaxes = () => {
  const navigation = useAppNavigation<QtcScreens>();
  const { handleNext } = useQtcFlowContext();
  const whenInFront = useWhenInFront();
  const [answers, setAnswers] = useState(NO_ANSWERS);
  const [current, setCurrent] = useState<QuestionId>(Q.CURRENT_YEAR_TAX_FILING);

  const logView = useEffectEvent(() => logQuestionView(current, answers));
  useFocusEffect(useCallback(() => logView(), [current]));

  const questions = getQuestions(answers);
  const index = questions.indexOf(current);

  const goBack = () => {
    if (index > 0) setCurrent(questions[index - 1]);
    else navigation.goBack();
  };
  useBackHandler(goBack);

  /** An answer may take a while to be saved: these go by what is shown by then. */
  const newest = useStable({
    withAnswer: <Id extends QuestionId>(id: Id, answer: LastYearTaxesAnswers[Id]) => ({
      ...answers,
      [id]: answer,
    }),
    moveOn: (id: QuestionId, next: LastYearTaxesAnswers) => {
      // Who has gone back a question meanwhile is not led on.
      if (current !== id) return;
      const asked = getQuestions(next);
      const following = asked[asked.indexOf(id) + 1];
      if (following) setCurrent(following);
      else
        handleNext(navigation, 'QtcLastYearTaxes', {
          lastYearTaxesLocalAnswers: getAskedAnswers(next),
        });
    },
  });

  /** `save` keeps the answer beyond this screen; it moves on only if that worked. */
  const goToNextQuestion = async <Id extends QuestionId>(
    id: Id,
    answer: LastYearTaxesAnswers[Id],
    save?: () => Promise<boolean>,
  ) => {
    logQuestionNext(id, { ...answers, [id]: answer });
    if (save && !(await save())) return;
    const next = newest.withAnswer(id, answer);
    setAnswers(next);
    whenInFront(() => newest.moveOn(id, next));
  };
  return { questions, index, answers, goBack, goToNextQuestion };
};

export type GoToNextQuestion = ReturnType<typeof useQtcLastYearTaxes>['goToNextQuestion'];
