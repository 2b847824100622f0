export type Anchor = { x: number; y: number; width: number; height: number };
export type CardSize = { width: number; height: number };

const MARGIN = 16;

export const widestCard = (windowWidth: number) => Math.min(280, windowWidth - 2 * MARGIN);

/** Where a card above its anchor stands: over the middle of it, as far as the window allows. */
export const placeCard = (anchor: Anchor, card: CardSize, windowWidth: number) => {
  const centred = anchor.x + anchor.width / 2 - card.width / 2;
  const last = windowWidth - MARGIN - card.width;
  return {
    top: anchor.y - card.height,
    left: centred > last ? last : Math.max(centred, MARGIN),
  };
};

const FIELDS = ['x', 'y', 'width', 'height'] as const;

export const isSamePlace = (a: Anchor | undefined, b: Anchor) =>
  a !== undefined && FIELDS.every((field) => Math.floor(a[field]) === Math.floor(b[field]));
