import { shieldSheet, unshieldBelow } from './newcomers';

export type Layer = {
  /** Modals stand above all that is no modal, however late that opened. */
  isModal: boolean;
  cover: (isCovered: boolean) => void;
};

const open: Layer[] = [];

const update = () => {
  const top = open.filter(({ isModal }) => isModal).at(-1) ?? open.at(-1);
  // The top one first: the focus may go there only once it can be reached.
  top?.cover(false);
  for (const layer of open) if (layer !== top) layer.cover(true);
};

/** Of all that lies above one another, only the top layer is within reach. Returns the removal. */
export const addLayer = (layer: Layer) => {
  // The first one is the ground on which the others stand.
  if (open.length > 0) shieldSheet();
  open.push(layer);
  update();
  return () => {
    open.splice(open.indexOf(layer), 1);
    unshieldBelow();
    update();
  };
};
