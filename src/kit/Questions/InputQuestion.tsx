/*
 * Draws a question's heading with its input fields beneath in array order; each `id` must be
 * unique, since it is the React key.
 */
import { QuestionFrame, type QuestionFrameProps } from './QuestionFrame';
import type { UserInputField } from './types';
import { UserInput } from './UserInput';

export type InputQuestionProps = QuestionFrameProps & {
  inputFieldProps?: readonly UserInputField[];
};

export const InputQuestion = ({ inputFieldProps = [], ...frame }: InputQuestionProps) => (
  <QuestionFrame {...frame}>
    {inputFieldProps.map((field) => (
      <UserInput key={field.id} {...field} />
    ))}
  </QuestionFrame>
);
