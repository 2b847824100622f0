import { getRandomNumberBetween } from '@/constants/helpers/timing';

const oneToTen = () => getRandomNumberBetween(1, 11);

/** Where each of the four stages ends: two leaps of random size, nearly there, there. */
export const progressStages = (from: number, to: number, draw = oneToTen): number[] => {
  const held = (value: number) => Math.min(Math.max(value, 0), to);
  const first = held(from + to / draw());
  const second = held(first + to / draw());
  return [first, second, Math.max(to - 2, second), to];
};
