/**
 * Types just enough of `react-dom/client` to render content into an element.
 */
declare module 'react-dom/client' {
  import type { ReactNode } from 'react';

  type Root = { render: (content: ReactNode) => void };
  export const createRoot: (place: Element) => Root;
}
