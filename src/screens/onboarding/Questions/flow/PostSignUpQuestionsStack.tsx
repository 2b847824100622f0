import { QuestionStack } from './QuestionStack';
import { QUESTION_ROUTES } from './questionRoutes';
import { usePostSignUpQuestions } from './usePostSignUpQuestions';

/** Asks after the sign-up what was not answered before it. */
export const PostSignUpQuestionsStack = () => (
  <QuestionStack value={usePostSignUpQuestions()} routes={QUESTION_ROUTES} />
);
