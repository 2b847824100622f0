import { createContext, type RefObject } from 'react';

type ScrollsToPoint = {
  scrollTo?: (to: { x?: number; y?: number; animated?: boolean }) => unknown;
};
type ScrollsToOffset = {
  scrollToOffset?: (to: { offset: number; animated?: boolean }) => unknown;
};

export type TabBarScrollContextValue = {
  homeScrollRef: RefObject<ScrollsToPoint | null>;
  expenseTabScrollRef: RefObject<ScrollsToOffset | null>;
  moreTabScrollRef: RefObject<ScrollsToPoint | null>;
};

/** Each tab binds what scrolls in it, so that a press on the open tab leads back to the top. */
export const TabBarScrollContext = createContext<TabBarScrollContextValue | undefined>(undefined);
