import type { ActionCardRecord } from '@/contract/records/actionCards';

export const ACTION_CARD_TYPE = {
  PRIMARY: 'primary',
  SECONDARY: 'secondary',
  SECONDARY_MULTIPLE: 'secondary_multiple_list',
} as const satisfies Record<string, ActionCardRecord['type']>;

/** Of every single card, whatever its texts. */
export const ACTION_CARD_HEIGHT = 191;

/** Milliseconds for which a completed card shows its tick before it leaves. */
export const CARD_COMPLETION_TIME_OUT = 3000;

/** Milliseconds in which a card slides out, and the next one in. */
export const EXIT_ANIMATION_TIME = 300;

const KNOWN_TYPES: readonly string[] = Object.values(ACTION_CARD_TYPE);

/** Newer backends may list cards that this version of the app cannot draw. */
export const isKnownType = ({ type }: ActionCardRecord) => KNOWN_TYPES.includes(type);

/** The actions that the app knows how to show. */
const validActionCards: readonly number[] = [
  1, 2, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 16, 18, 19, 22, 23, 24, 25, 26, 27, 28, 29,
];

export const isValidActionCard = ({ id, exclude_validity_check }: ActionCardRecord): boolean =>
  exclude_validity_check === true || validActionCards.includes(id);
