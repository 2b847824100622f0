import type { View } from 'react-native';

export type RowKey = string | number;

export type RowMotion = {
  /** Each drawn row, by its key. Gives what to call when the row goes. */
  addRow: (key: RowKey, view: View | null) => () => void;
  setList: (list: { prepareForLayoutAnimationRender: () => void } | null) => void;
  /** Right before a change of the rows: those that it moves will glide to their new places. */
  prepare: () => void;
  /** As soon as the change is drawn. */
  glide: () => void;
};

export const GLIDE_MS = 300;
