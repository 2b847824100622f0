/*
 * Chooses the two-step page when the card's name exactly matches an entry in ITEMISED, and the
 * one-page version otherwise.
 */
import { ItemisedLearningCards } from './ItemisedLearningCards';
import { LearningCards } from './LearningCards';
import type { IntroProps } from './parts';

/** Learning cards about itemized deductions. */
const ITEMISED = ['Medical', 'Charitable contributions'];

export const LearningIntro = (props: IntroProps) =>
  ITEMISED.includes(props.cardDetails.name) ? (
    <ItemisedLearningCards {...props} />
  ) : (
    <LearningCards {...props} />
  );
