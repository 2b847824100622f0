/*
 * Keeps the list of statements fresh while the screen has focus and the app is in front. Gaining
 * focus loads the list at once and then every five seconds; losing focus ends both the timer and
 * the subscription.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { currentAppState, subscribeToAppState } from '@/platform/appState';
import { fetchAllUploadedStatements } from '@/services/actions/statements';
import { dispatch } from '@/store/storeRef';

const POLL_MS = 5000;

/** Statements may also arrive from the user's computer while the screen is open. */
export const useStatementPolling = () =>
  useFocusEffect(
    useCallback(() => {
      let timer: ReturnType<typeof setInterval> | undefined;
      let last = currentAppState();
      const refresh = () => void dispatch(fetchAllUploadedStatements(true));
      const start = () => {
        // Calling `start` twice keeps the first timer, which would otherwise run on with nobody to
        // clear it.
        timer ??= setInterval(refresh, POLL_MS);
      };
      const stop = () => {
        clearInterval(timer);
        timer = undefined;
      };
      void dispatch(fetchAllUploadedStatements());
      start();
      const unsubscribe = subscribeToAppState((next) => {
        // Leaving the foreground pauses polling. Coming back refreshes first, as the next tick is
        // five seconds away.
        if (next !== 'active') stop();
        else if (last !== 'active') {
          refresh();
          start();
        }
        last = next;
      });
      return () => {
        stop();
        unsubscribe();
      };
    }, []),
  );
