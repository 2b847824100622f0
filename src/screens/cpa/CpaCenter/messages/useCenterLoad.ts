/*
 * Gives the screen one of three states while loading the centre at each focus. Only a failure
 * before the first success ends as failed; a later one ends as loaded, with a notice.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { useIfInFront } from '@/kit/hooks';
import { notifyError } from '@/services/notices';
import { loadCpaCenter } from '../data/loadCpaCenter';

/** Loads the centre anew at each visit. Once something was loaded, a failure leaves it on the screen. */
export const useCenterLoad = () => {
  const ifInFront = useIfInFront();
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  // A ref, so that the focus callback reads the present value without being made anew, which would
  // start another load.
  const hasLoaded = useRef(false);
  useFocusEffect(
    useCallback(() => {
      const load = async () => {
        setState('loading');
        try {
          await loadCpaCenter();
          hasLoaded.current = true;
        } catch {
          if (!hasLoaded.current) return setState('failed');
          // The notice is left out when the user has moved on to another screen.
          ifInFront(() => notifyError('Your CPA messages could not be updated. Please try again.'));
        }
        setState('loaded');
      };
      void load();
    }, [ifInFront]),
  );
  return state;
};
