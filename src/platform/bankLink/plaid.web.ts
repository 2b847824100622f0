import { createElement } from 'react';
import { createRoot } from 'react-dom/client';
import { LinkWindow } from './LinkWindow';
import type { SheetRequest } from './types';

export const openPlaid = (request: SheetRequest, dismissal: AbortSignal) =>
  new Promise<void>((onOpen, reject) => {
    const root = createRoot(document.createElement('div'));
    // An ended link stays until the next one: its last events come late.
    dismissal.addEventListener('abort', () => root.render(null));
    const onFailure = () => reject(new Error('The script of the link did not load'));
    root.render(createElement(LinkWindow, { request, onOpen, onFailure }));
  });
