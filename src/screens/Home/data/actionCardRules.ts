import type { ActionCardRecord } from '@/contract/records/actionCards';

export const ACTION_CARD_TYPE = {
  PRIMARY: 'primary',
  SECONDARY: 'secondary',
  SECONDARY_MULTIPLE: 'secondary_multiple_list',
} as const satisfies Record<string, ActionCardRecord['type']>;

/** Milliseconds for which a completed card shows its tick before it leaves. */
export const CARD_COMPLETION_TIME_OUT = 3000;

/** Milliseconds in which a card slides out, and the next one in. */
export const EXIT_ANIMATION_TIME = 300;

export const CAROUSEL_SLIDE_ALIGNMENT = { CENTER: 'center', END: 'end', START: 'start' } as const;

/** Where in the window the active slide of a card carousel rests. */
export const getSlideAlignment = (count: number, activeIndex: number) => {
  if (count === 1) return CAROUSEL_SLIDE_ALIGNMENT.CENTER;
  return activeIndex === count - 1 ? CAROUSEL_SLIDE_ALIGNMENT.END : CAROUSEL_SLIDE_ALIGNMENT.START;
};

/** The actions that the app knows how to show. */
const validActionCards: readonly number[] = [
  1, 2, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 16, 18, 19, 22, 23, 24, 25, 26, 27, 28, 29,
];

export const isValidActionCard = ({ id, exclude_validity_check }: ActionCardRecord): boolean =>
  exclude_validity_check === true || validActionCards.includes(id);
