/*
 * Turns the query of an address reported by the web view into actions of the app. Addresses of
 * other origins are dropped first. The set-aside visit and the year are looked at on each report,
 * while opening a screen or closing the page happens once until the screen is focused again. An
 * address that asks for both opens the screen.
 */
import { CommonActions, StackActions, useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { VISITED_SCREEN_NAMES_IN_BACKEND } from '@/constants/events';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { useAppRoute } from '@/kit/navigation/useAppRoute';
import { setCurrentYear } from '@/services/actions/session';
import { logInfoEvent } from '@/services/analytics/events';
import { postScreenVisited } from '@/services/api/users';
import { dispatch, getState } from '@/store/storeRef';
import { leaveWebApp } from '../data/close';
import { commandsIn, paramsIn, yearToSelect } from '../data/commands';

const { COMPLETED_SET_ASIDE_WEB } = VISITED_SCREEN_NAMES_IN_BACKEND;
const SET_ASIDE_FLOW = 'SetAside';

/** Does what a page asks for by its address. */
export const usePageCommands = () => {
  const navigation = useAppNavigation();
  const { webPath, onComplete } = useAppRoute<'DynamicDeeplinkWebView'>().params ?? {};
  // One page load is reported more than once.
  const isHandled = useRef(false);
  useFocusEffect(
    useCallback(() => {
      // Focus returns when a screen opened with `dontReplace` is left, and the page must then be
      // able to ask again.
      isHandled.current = false;
    }, []),
  );

  return (address: string) => {
    const commands = commandsIn(address);
    if (!commands) return;
    if (commands.get('flow') === SET_ASIDE_FLOW)
      postScreenVisited({ screen_name: COMPLETED_SET_ASIDE_WEB }).catch(() => undefined);
    const { appYear, levelsReached } = getState();
    // Harmless when repeated: once the year is in the store, `yearToSelect` gives undefined and
    // the undo stack is spared.
    const year = yearToSelect(commands.get('switchYear'), appYear);
    if (year) dispatch(setCurrentYear(year));
    if (isHandled.current) return;

    const name = commands.get('navigationScreen');
    // The name is free text from the page, so it has to match a route of this navigator before it
    // is dispatched.
    const isRoute =
      name !== null && navigation.getState().routeNames.some((known) => known === name);
    if (levelsReached.isOnboardingComplete && isRoute) {
      isHandled.current = true;
      const navigationParamString = commands.get('navigationParam');
      const extraParams = { webPath, redirectionUrl: address, navigationParamString };
      logInfoEvent({ short_desc: 'WebNavigateTo', extraParams });
      const params = paramsIn(navigationParamString);
      const isPageKept = commands.get('dontReplace') === 'true';
      // `navigate` keeps the page beneath the new screen, while `replace` removes it for good.
      const open = isPageKept ? CommonActions.navigate : StackActions.replace;
      navigation.dispatch(open(name, params));
    } else if (commands.get('close_status') === 'true') {
      isHandled.current = true;
      logInfoEvent({ short_desc: 'CloseDynamicDeeplinkWebView', extraParams: { webPath } });
      // Called before the restart is dispatched. A parameter given twice arrives with its last
      // value.
      onComplete?.({ get: Object.fromEntries(commands) });
      leaveWebApp();
    }
  };
};
