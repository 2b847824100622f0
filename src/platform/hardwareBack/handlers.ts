/** Handles the press and says so with true; false hands it to the handler registered before. */
export type BackHandler = () => boolean;

const handlers: BackHandler[] = [];

export const addHandler = (handler: BackHandler) => {
  // A wrapper of its own for each registration: the same function may be registered twice.
  const entry = () => handler();
  handlers.push(entry);
  return () => {
    const index = handlers.indexOf(entry);
    if (index >= 0) handlers.splice(index, 1);
  };
};

export const runHandlers = (): boolean => {
  for (const handler of [...handlers].reverse()) if (handler()) return true;
  return false;
};
