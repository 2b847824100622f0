import type { TaxProfileQuestionAnswer } from '@/contract/records/taxProfile';
import { currentLogoutCount } from '@/services/api/logoutCount';
import type { TaxProfileAnswerMap } from '@/store/slices/taxProfile';
import { withChanges } from './answerChanges';
import { isSameAnswer } from './sameAnswer';

type Answers = readonly TaxProfileQuestionAnswer[];
type Save = {
  session: number;
  appYear: number;
  questionId: number;
  sent: unknown;
  /** What was known when it was sent. */
  known: unknown;
};

let saves: Save[] = [];

/** Nobody knows whether these have arrived. */
export const noteUnansweredSaves = (
  appYear: number,
  answers: Answers,
  known: TaxProfileAnswerMap,
) => {
  const session = currentLogoutCount();
  const added = answers.map(({ question_id: questionId, answer: sent }) => {
    return { session, appYear, questionId, sent, known: known[questionId]?.answer };
  });
  saves = [...saves.filter((save) => save.session === session), ...added];
};

export const forgetUnansweredSaves = (appYear: number, answers: Answers) => {
  const isAnswered = (save: Save) =>
    save.appYear === appYear && answers.some(({ question_id }) => question_id === save.questionId);
  saves = saves.filter((save) => !isAnswered(save));
};

/** Whoever knows other answers by now has learned what became of the save. */
const findUnansweredSaves = (appYear: number, known: TaxProfileAnswerMap) =>
  saves.filter(
    (save) =>
      save.session === currentLogoutCount() &&
      save.appYear === appYear &&
      isSameAnswer(known[save.questionId]?.answer, save.known),
  );

/** Then the answer has to be saved also when the person takes the change back. */
export const isSaveUnanswered = (appYear: number, questionId: number, known: TaxProfileAnswerMap) =>
  findUnansweredSaves(appYear, known).some((save) => save.questionId === questionId);

/** By what the changes of a person are measured: what was known, or a save that has arrived after all. */
export const withArrivedSaves = (
  appYear: number,
  known: TaxProfileAnswerMap,
  newest: TaxProfileAnswerMap,
): TaxProfileAnswerMap => {
  const arrived = findUnansweredSaves(appYear, known).filter((save) => {
    const answer = newest[save.questionId]?.answer;
    return isSameAnswer(withChanges(answer, save.sent, save.known), answer);
  });
  const answers = arrived.map(({ questionId, sent }) => [questionId, { answer: sent }]);
  return { ...known, ...Object.fromEntries(answers) };
};
