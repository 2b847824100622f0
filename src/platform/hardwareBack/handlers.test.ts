/*
 * Records whom `runHandlers` asks before and after a modal's handler is removed.
 */
import { addHandler, runHandlers } from './handlers';

test('the last handler is asked first, but a modal before every screen', () => {
  const asked: string[] = [];
  const handler = (name: string, handles: boolean) => () => {
    asked.push(name);
    return handles;
  };
  addHandler(handler('first screen', true));
  const closeModal = addHandler(handler('modal', true), true);
  addHandler(handler('second screen', false));
  expect(runHandlers()).toBe(true);
  closeModal();
  expect(runHandlers()).toBe(true);
  // The first run ends at the modal. In the second, 'second screen' returns false, so 'first
  // screen' is asked too.
  expect(asked).toEqual(['modal', 'second screen', 'first screen']);
});
