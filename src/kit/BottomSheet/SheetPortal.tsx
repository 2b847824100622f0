import { Portal } from '@gorhom/portal';
import { type ReactNode, useLayoutEffect, useMemo, useState, useSyncExternalStore } from 'react';

const createSource = (first: ReactNode) => {
  let content = first;
  const listeners = new Set<() => void>();
  return {
    get: () => content,
    set: (next: ReactNode) => {
      if (next === content) return;
      content = next;
      for (const listener of listeners) listener();
    },
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
  };
};

type Source = ReturnType<typeof createSource>;

const Slot = ({ source }: { source: Source }) =>
  useSyncExternalStore(source.subscribe, source.get, source.get);

/**
 * Draws at the app's portal host in the same turn as the screen. The portal alone comes a turn
 * later, by which a text field has already been set back to its old value and loses fast typing.
 */
export const SheetPortal = ({ name, children }: { name: string; children: ReactNode }) => {
  const [source] = useState(() => createSource(children));
  useLayoutEffect(() => source.set(children));
  const slot = useMemo(() => <Slot source={source} />, [source]);
  return <Portal name={name}>{slot}</Portal>;
};
