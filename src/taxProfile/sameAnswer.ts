import { isBlank } from '@/constants/helpers/answers';

export type Parts = Readonly<Record<string, unknown>>;

export const isRecord = (value: unknown): value is Parts =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Whether two answers say the same; an amount does as a text and as a number. */
export const isSameAnswer = (one: unknown, other: unknown): boolean => {
  if (isBlank(one) || isBlank(other)) return isBlank(one) && isBlank(other);
  if (Array.isArray(one) && Array.isArray(other)) {
    const [entries, others] = [one, other].map((list) => list.filter((entry) => !isBlank(entry)));
    return (
      entries.length === others.length &&
      entries.every((entry, index) => isSameAnswer(entry, others[index]))
    );
  }
  if (isRecord(one) && isRecord(other))
    return Object.keys({ ...one, ...other }).every((key) => isSameAnswer(one[key], other[key]));
  return typeof one !== 'object' && typeof other !== 'object' && String(one) === String(other);
};

/** Whether two lists hold the same, in whatever order. */
export const hasSameEntries = (one: readonly unknown[], other: readonly unknown[]) =>
  one.length === other.length &&
  one.every((entry) => other.some((another) => isSameAnswer(entry, another)));
