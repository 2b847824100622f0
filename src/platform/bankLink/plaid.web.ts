import { createElement } from 'react';
import { createRoot } from 'react-dom/client';
import { LinkWindow } from './LinkWindow';
import type { SheetRequest } from './types';

let close = () => {};

export const openPlaid = (request: SheetRequest, dismissal: AbortSignal) =>
  new Promise<void>((_, reject) => {
    // An ended link stays until the next one: its last events come late.
    close();
    const root = createRoot(document.createElement('div'));
    close = () => root.unmount();
    dismissal.addEventListener('abort', close);
    const onFailure = () => reject(new Error('The script of the link did not load'));
    root.render(createElement(LinkWindow, { request, onFailure }));
  });
