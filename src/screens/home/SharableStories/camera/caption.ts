/*
 * Turns a story into five pieces of text that read as one sentence when drawn in order, with the
 * figure and the subject emphasised. The plain pieces carry the spaces, so no separator is needed.
 */
import type { StoryCameraParams } from '../routes';

const FORMS = {
  category: ['I deducted', 'by', ''],
  percentage: ['I deducted', 'of my total spend at', ''],
  amount: ['I saved', 'on taxes by taking', 'as a deduction'],
} as const;

type Story = Pick<
  StoryCameraParams,
  'deduction' | 'categoryPhrase' | 'merchantName' | 'shouldShowPercentage'
>;
export type CaptionPart = { text: string; isEmphasised: boolean };

const formOf = ({ categoryPhrase, shouldShowPercentage }: Story) => {
  if (categoryPhrase) return FORMS.category;
  return shouldShowPercentage ? FORMS.percentage : FORMS.amount;
};

/** What a story says on a picture; nothing when it knows neither merchant nor category. */
export const captionOf = (story: Story): CaptionPart[] => {
  const subject = story.categoryPhrase || story.merchantName;
  if (!subject) return [];
  const [first, middle, last] = formOf(story);
  return [
    { text: `${first} `, isEmphasised: false },
    { text: story.deduction, isEmphasised: true },
    { text: ` ${middle} `, isEmphasised: false },
    { text: subject, isEmphasised: true },
    { text: ` ${last}`, isEmphasised: false },
  ];
};
