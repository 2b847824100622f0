import type { RefObject } from 'react';
import type { View } from 'react-native';
import { drawElement } from './drawElement';

/** The address of a picture of a view with all it shows, the pages of `StoryFrame` included. */
export const capture = async (container: RefObject<View | null>): Promise<string> => {
  const element: unknown = container.current;
  if (!(element instanceof HTMLElement)) throw new Error('There is nothing to take a picture of');
  return drawElement(element);
};
