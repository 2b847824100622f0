/*
 * Shows a group of fields either bare or, when it has a title, in one InputQuestion under that
 * heading.
 */
import { InputQuestion, taxProfileEditStyles, UserInput } from '@/kit/Questions';
import type { getInputFields } from '../shared';

type Props = { form: ReturnType<typeof getInputFields>; title?: string; subTitle?: string };

/** Fields that belong together. */
export const Block = ({ form: { fields }, title, subTitle }: Props) => {
  if (!title) return fields.map((field) => <UserInput key={field.id} {...field} />);
  // Otherwise a heading would stand over nothing once its fields are hidden.
  if (fields.length === 0) return null;
  return (
    <InputQuestion
      title={title}
      subTitle={subTitle}
      questionTitleTextStyle={taxProfileEditStyles.blockTitle}
      containerStyle={taxProfileEditStyles.block}
      inputFieldProps={fields}
    />
  );
};
