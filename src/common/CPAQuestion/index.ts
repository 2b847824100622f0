export { AskCPA } from './AskCPA';
export { type AskedQuestion, CPAQuestion, type CPAQuestionProps } from './CPAQuestion';
