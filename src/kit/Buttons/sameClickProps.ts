import type { ClickLogEvent } from './useClick';

type Props = { logEvent?: ClickLogEvent } & Record<string, unknown>;

const sameFields = (a: Record<string, unknown>, b: Record<string, unknown>) => {
  const keys = Object.keys(a);
  return keys.length === Object.keys(b).length && keys.every((key) => Object.is(a[key], b[key]));
};

/** Callers write the description of a press in place, so its fields are compared and not itself. */
export const sameClickProps = <P extends object>(previous: P, next: P): boolean => {
  const { logEvent: before, ...rest } = previous as Props;
  const { logEvent: after, ...others } = next as Props;
  if (!sameFields(rest, others)) return false;
  if (!before || !after) return before === after;
  return sameFields(before, after);
};
