export { InputQuestion, type InputQuestionProps } from './InputQuestion';
export { default as inputQuestionStyles } from './inputQuestionStyles';
export {
  type ObjectiveOption,
  ObjectiveQuestion,
  type ObjectiveQuestionProps,
  type OptionItem,
} from './ObjectiveQuestion';
export { QuestionTitle, type QuestionTitleProps } from './QuestionTitle';
export { RadioCheckBox } from './RadioCheckBox';
export { taxProfileEditStyles } from './taxProfileEditStyles';
export { USER_INPUT_TYPE, UserInput, type UserInputField, type UserInputType } from './UserInput';
