import type { SharableStory } from '@/contract/records/sharableStories';

/** The figure of a story as events name it. */
export const figureOf = ({ should_use_de_perct, de_perct, de_amt_str }: SharableStory) =>
  `${(should_use_de_perct ? de_perct : de_amt_str) ?? ''}`;

/** The figure with its sign, as the caption of a picture has it. */
const deductionOf = (story: SharableStory) =>
  story.should_use_de_perct ? `${figureOf(story)}%` : `$${figureOf(story)}`;

/** Without a merchant or a phrase there is no caption for a picture. */
export const hasCaption = (story: SharableStory | undefined) =>
  Boolean(story?.bottom_text || story?.merchant_name);

/** What the camera is told of a story. */
export const captionPartsOf = (story: SharableStory) => ({
  deduction: deductionOf(story),
  shouldShowPercentage: Boolean(story.should_use_de_perct),
  categoryPhrase: story.bottom_text ?? '',
  category: story.story_type ?? '',
  merchantName: story.merchant_name ?? '',
});
