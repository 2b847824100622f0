export { AskCpaQuestion, type AskCpaQuestionProps } from './AskCpaQuestion';
