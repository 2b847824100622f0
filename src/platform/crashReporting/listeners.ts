/** What was reported, as a developer wants to read it: the name says where, the error why. */
export type Report = { name: string; error: unknown };

const listeners = new Set<(report: Report) => void>();

/** Hears of every report besides the service, so that faults show where developers look. */
export const onReport = (listener: (report: Report) => void) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
};

export const tellListeners = (report: Report) => {
  for (const listener of listeners) listener(report);
};
