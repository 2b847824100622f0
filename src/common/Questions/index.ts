export { InputQuestion, type InputQuestionProps } from './InputQuestion';
export { default as inputQuestionStyles } from './inputQuestionStyles';
export { QuestionTitle, type QuestionTitleProps } from './QuestionTitle';
export { USER_INPUT_TYPE, UserInput, type UserInputField, type UserInputType } from './UserInput';
