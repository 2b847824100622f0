/** Any field may be missing; a missing text counts as empty. */
export type SharableStory = {
  /** The whole page of the story. */
  html?: string;
  merchant_name?: string;
  story_type?: string;
  bottom_text?: string;
  /** Whether the story's figure is `de_perct` or `de_amt_str`. */
  should_use_de_perct?: boolean;
  de_perct?: number | string;
  de_amt_str?: string;
  theme?: string;
};
