/*
 * Switches the tax year once on mount, then waits while the screen is in focus and opens the given
 * path. Shortly after that it takes its own screen out of the stack, so that Back from the new
 * screen does not lead here. Each wait is a timer with a cleanup, which is why leaving early opens
 * nothing.
 */
import { useFocusEffect, useLinkBuilder } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { SUPPORTED_YEARS } from '@/constants/years';
import { leaveForHome } from '@/kit/navigation/leaveForHome';
import { removeRoutesFromStack } from '@/kit/navigation/removeRoutesFromStack';
import type { ScreenProps } from '@/kit/navigation/types';
import { useEffectEvent } from '@/platform/effectEvent';
import { setCurrentYear } from '@/services/actions/session';
import { logInfoEvent } from '@/services/analytics/events';
import { captureSentryEvent } from '@/services/analytics/sinks';
import { notifyError } from '@/services/notices';
import { dispatch, getState } from '@/store/storeRef';

const READING_MS = 2000;
const OPENING_MS = 500;

const switchYear = (year: number) => {
  // Logged before the dispatch, since `from` is read from the store and would otherwise be the new
  // year.
  logInfoEvent({
    short_desc: 'year_switched',
    extraParams: { from: getState().appYear, to: year },
  });
  dispatch(setCurrentYear(year));
};

const refuseYear = (year?: number) => {
  captureSentryEvent('YEAR_NOT_SUPPORTED', { year });
  notifyError(year ? `The tax year ${year} is not available.` : 'This tax year is not available.');
};

/** Switches the year, then opens the path and takes the screen from under what it opened. */
export const useYearSwitch = ({ navigation, route }: ScreenProps<'SwitchYearScreen'>) => {
  // Keeps the params of the first render, so later changes to them have no effect.
  const [{ switchToYear, nextScreenDeepLink = '' }] = useState(route.params ?? {});
  const { buildAction } = useLinkBuilder();
  const removal = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isSupported = switchToYear !== undefined && SUPPORTED_YEARS.includes(switchToYear);

  const begin = useEffectEvent(() => {
    if (isSupported) switchYear(switchToYear);
    else refuseYear(switchToYear);
    // On unmount a removal still waiting is dropped.
    return () => clearTimeout(removal.current);
  });
  useEffect(() => begin(), []);

  const removeScreen = () => {
    // If the stack holds nothing but this route, removing it would leave no screen, so the way
    // leads home.
    const isOnlyRoute = navigation.getState().routes.every(({ name }) => name === route.name);
    if (isOnlyRoute) leaveForHome(navigation);
    else removeRoutesFromStack(navigation, [route.name]);
  };
  const openNext = () => {
    try {
      navigation.dispatch(buildAction(nextScreenDeepLink));
      // The delay keeps this screen in place while the next one opens over it.
      removal.current = setTimeout(removeScreen, OPENING_MS);
    } catch {
      // This version of the app has no screen for the path.
      leaveForHome(navigation);
    }
  };
  // Losing focus cancels the wait, and coming back starts the full 2000 ms again.
  const waitAndOpen = useEffectEvent(() => {
    const timer = setTimeout(openNext, READING_MS);
    return () => clearTimeout(timer);
  });
  useFocusEffect(useCallback(() => waitAndOpen(), []));

  return isSupported ? switchToYear : undefined;
};
