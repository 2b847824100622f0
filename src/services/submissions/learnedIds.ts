import { withinTime } from '@/constants/helpers/withinTime';

/** Most lists come while the form is still being filled in. */
const PATIENCE_MS = 3000;

/** Asks for a list that the app does not keep, and gives its ids once they are wanted. */
export const learnIds = (list: () => Promise<readonly { id: number }[]>) => {
  const ids = list().then(
    (entries) => entries.map(({ id }) => id),
    () => undefined,
  );
  return () => withinTime(ids, PATIENCE_MS).catch(() => undefined);
};
