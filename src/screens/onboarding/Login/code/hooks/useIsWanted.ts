import { useIfInFront } from '@/kit/hooks';

/** Whether a sign-in that was begun here still counts: who goes back meanwhile calls it off. */
export const useIsWanted = () => {
  const ifInFront = useIfInFront();
  return () => ifInFront(() => true) === true;
};
