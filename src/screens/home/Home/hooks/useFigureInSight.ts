import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useSelector } from '@/store/useSelector';

/** Outlives the home, which begins anew after some flows. */
let lastSeen: { by: string | null; figure: number } | undefined;

/** Changes only while the home is in front, so that the person sees what became of the last figure. */
export const useFigureInSight = (figure: number) => {
  const by = useSelector((state) => state.profile.id);
  const isFocused = useIsFocused();
  const [shown, setShown] = useState(lastSeen?.by === by ? lastSeen.figure : figure);
  useEffect(() => {
    if (!isFocused) return;
    lastSeen = { by, figure };
    setShown(figure);
  }, [by, figure, isFocused]);
  return shown;
};
