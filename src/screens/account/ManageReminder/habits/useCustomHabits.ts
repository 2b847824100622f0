import { useEffect, useState } from 'react';
import { getCustomHabits } from '@/services/api/users';
import { type HabitOption, mergeHabits } from './habitOptions';

/** The user's own habits, and the way to replace them. */
export const useCustomHabits = () => {
  const [customHabits, setCustomHabits] = useState<HabitOption[]>([]);
  useEffect(() => {
    getCustomHabits()
      .then(({ data }) => setCustomHabits((added) => mergeHabits(data?.habits ?? [], added)))
      // Without them there are still the built-in habits to choose from.
      .catch(() => {});
  }, []);
  return [customHabits, setCustomHabits] as const;
};
