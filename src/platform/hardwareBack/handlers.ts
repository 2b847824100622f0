/** Handles the press and says so with true; false hands it to the handler registered before. */
export type BackHandler = () => boolean;

type Entry = { handler: BackHandler; isModal: boolean };

const handlers: Entry[] = [];

/** A modal's handler comes before those of the screens behind it, even ones registered later. */
export const addHandler = (handler: BackHandler, isModal = false) => {
  // An entry of its own for each registration: the same function may be registered twice.
  const entry = { handler, isModal };
  handlers.push(entry);
  return () => {
    const index = handlers.indexOf(entry);
    if (index >= 0) handlers.splice(index, 1);
  };
};

export const runHandlers = (): boolean => {
  const latestFirst = [...handlers].reverse();
  const inOrder = [
    ...latestFirst.filter(({ isModal }) => isModal),
    ...latestFirst.filter(({ isModal }) => !isModal),
  ];
  return inOrder.some(({ handler }) => handler());
};
