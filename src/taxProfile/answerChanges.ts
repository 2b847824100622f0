type Parts = Readonly<Record<string, unknown>>;

const isRecord = (value: unknown): value is Parts =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Blank and missing are the same, also where all parts are. No and 0 are answers. */
const isBlank = (answer: unknown): boolean => {
  if (answer === undefined || answer === null) return true;
  if (typeof answer === 'object') return Object.values(answer).every(isBlank);
  return typeof answer === 'string' && answer.trim() === '';
};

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

const isListOfRecords = (value: unknown): value is Parts[] =>
  Array.isArray(value) && value.length > 0 && value.every(isRecord);

/**
 * Lays what somebody has changed since `base` over the newest answer, field by field. So each of two
 * devices keeps what the other one saved.
 */
export const withChanges = <T>(newest: T, changed: T, base: T): T => {
  if (isSameAnswer(changed, base)) return newest;
  if (isRecord(newest) && isRecord(changed)) {
    const before: Parts = isRecord(base) ? base : {};
    const isKept = (key: string) => key in newest || !isSameAnswer(changed[key], before[key]);
    const parts = Object.keys(changed)
      .filter(isKept)
      .map((key) => [key, withChanges(newest[key], changed[key], before[key])]);
    return { ...newest, ...Object.fromEntries(parts) };
  }
  if (isListOfRecords(newest) && isListOfRecords(changed) && isListOfRecords(base)) {
    const [own, before]: [Parts[], Parts[]] = [changed, base];
    const isAsLong = (list: Parts[]) => list.length === newest.length;
    // Never half of one person and half of another.
    if (isAsLong(own) && isAsLong(before))
      return newest.map((entry, index) =>
        isSameAnswer(own[index], before[index]) ? entry : own[index],
      ) as T;
  }
  return changed;
};

/** Whether somebody may have changed one part of it and somebody else another. */
export const hasParts = (answer: unknown) => isRecord(answer) || isListOfRecords(answer);
