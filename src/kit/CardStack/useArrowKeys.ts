import type { StackDirection } from './deck';

/** Phones have no arrow keys. */
export const useArrowKeys = (
  _onKey: (direction: StackDirection) => void,
  _isListening: boolean,
) => {};
