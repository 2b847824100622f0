import { sidewaysLean } from '@/constants/helpers/dragAngle';

export type StackDirection = 'left' | 'right' | 'top' | 'bottom';

export type CardKey = string | number;
export type Keyed = { key: CardKey };

/** A card that was swiped away. Its owner may still hold it: then it can be brought back. */
export type GoneCard<Card extends Keyed> = {
  card: Card;
  direction: StackDirection;
  isFlying: boolean;
  /** Its owner has removed it from the deck. */
  isTaken: boolean;
};

/**
 * Compares the swiped cards with the deck of now. A card that its owner took out and put in again is
 * a card of the deck like any other; the very same list comes back when nothing changed.
 */
export const settleGone = <Card extends Keyed>(
  gone: GoneCard<Card>[],
  deck: readonly Card[],
): GoneCard<Card>[] => {
  if (gone.length === 0) return gone;
  const settled = gone.flatMap((entry) => {
    const isInDeck = deck.some(({ key }) => key === entry.card.key);
    if (isInDeck) return entry.isTaken ? [] : [entry];
    if (!entry.isFlying) return [];
    return [entry.isTaken ? entry : { ...entry, isTaken: true }];
  });
  const isSame =
    settled.length === gone.length && settled.every((entry, index) => entry === gone[index]);
  return isSame ? gone : settled;
};

export type Limits = { horizontal: number; vertical: number };

export const directionOf = (dx: number, dy: number): StackDirection => {
  'worklet';
  if (sidewaysLean(dx, dy) > 0) return dx > 0 ? 'right' : 'left';
  return dy > 0 ? 'bottom' : 'top';
};

/** Where a card released here goes; nowhere means back to its place. */
export const directionOfRelease = (
  dx: number,
  dy: number,
  limits: Limits,
  closed: readonly StackDirection[],
): StackDirection | undefined => {
  'worklet';
  const direction = directionOf(dx, dy);
  const isSideways = direction === 'left' || direction === 'right';
  const isFarEnough = isSideways
    ? Math.abs(dx) > limits.horizontal
    : Math.abs(dy) > limits.vertical;
  return isFarEnough && !closed.includes(direction) ? direction : undefined;
};
