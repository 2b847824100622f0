export { AskCPA } from './AskCPA';
export { CPAQuestion, type CPAQuestionProps } from './CPAQuestion';
export {
  type AboutExpenses,
  type AskedQuestion,
  postAboutExpenses,
  reportFailedQuestion,
} from './postQuestion';
