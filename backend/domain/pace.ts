import { monthOfDay, yearOfDay } from './transactions';

const SHORTEST = 3;

/** Carries what there is of a year so far on to the whole of it. */
export const carryOn = (year: number, day: string) => {
  const begun = yearOfDay(day) > year ? 12 : Math.max(monthOfDay(day) + 1, SHORTEST);
  return { begun, toYear: (soFar: number) => (soFar / begun) * 12 };
};
export type Pace = ReturnType<typeof carryOn>;
