import type { ReactElement } from 'react';

/** A browser's own window is resized instead. */
export const ScreenSwitcher = ({ children }: { children: ReactElement }) => children;
