import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';

let running = 0;

/** Keeps the screen on until the returned function is called; each caller holds its own. */
export const holdAwake = () => {
  running += 1;
  const tag = `velmor-${running}`;
  const held = activateKeepAwakeAsync(tag).catch(() => {});
  let released = false;
  return () => {
    if (released) return;
    released = true;
    held.then(() => deactivateKeepAwake(tag)).catch(() => {});
  };
};
