import type { TextStyle } from 'react-native';

/** For what is dragged by the mouse: a browser would select the texts on its way instead. */
export const unselectable: TextStyle = { userSelect: 'none' };
