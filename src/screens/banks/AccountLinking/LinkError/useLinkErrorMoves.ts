/*
 * Gives the error pages their shared ways on: back, another link, uploading or emailing
 * statements. Each move reports the press first and then leaves. During onboarding, back and retry
 * go through the levels service; afterwards they act on the navigation stack, while handing in
 * statements sends a level event in both cases. Calling the hook also tracks the opening of the
 * page and takes over the back key.
 */
import { StackActions, useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { CLICK_EVENT_TYPE, type ClickEventType } from '@/constants/events';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';
import { useLevelsSubscriber } from '@/flows/levels/context';
import { EMAIL_STATEMENT, GO_TO_PLAID, UPLOAD_STATEMENTS } from '@/flows/levels/events';
import { useBackHandler } from '@/kit/hooks';
import { navigateCustom } from '@/kit/navigation/navigateCustom';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { getBackEvent } from '@/screens/banks/BankLinking/PlaidLink/backEvent';
import type { PlaidDropErrorParams } from '@/screens/banks/BankLinking/types';
import { isOnboardingComplete } from '@/services/actions/levelsConditions';
import { logClickEvent, trackScreenOpen } from '@/services/analytics/events';
import { TRY_ANOTHER } from './errorCopy';

const NAME = APP_ROUTE_NAMES.PlaidDropOffV2.PlaidDropOffErrorScreen;
const { BACK, PRIMARY } = CLICK_EVENT_TYPE;

/** What every explanation of a failed link does, and the ways on from it. */
export const useLinkErrorMoves = (failure: PlaidDropErrorParams, screen: string) => {
  const { errorCode, errorType, prevScreen } = failure;
  const navigation = useAppNavigation();
  const { send, service } = useLevelsSubscriber();

  const report = (action: string, text: string, type: ClickEventType) =>
    logClickEvent({
      short_desc: `${screen}_${action}`,
      text,
      type,
      screen,
      extraParams: { errorCode, errorType },
    });

  // Asks for an event that leads back to the level that opened the link. When there is none, plain
  // navigation goes back instead.
  const leaveLevel = () => {
    const event = getBackEvent(service, prevScreen ? [prevScreen] : []);
    if (event) send(event);
    else navigation.goBack();
  };
  const onPressBack = () => {
    report('back', 'IMAGE', BACK);
    // Afterwards the failed link lies right below and would only open again.
    const leaveWithFailedLink = () => navigation.dispatch(StackActions.pop(2));
    // The first callback is for onboarding, the second for afterwards.
    navigateCustom(isOnboardingComplete(), leaveLevel, leaveWithFailedLink);
  };

  // Without useCallback the effect would be new on each render, and the opening would be tracked
  // again every time.
  useFocusEffect(useCallback(() => trackScreenOpen(screen), [screen]));
  useBackHandler(onPressBack);

  return {
    report,
    onPressBack,
    onPressConnectAnotherBank: (text: string) => {
      report(text === TRY_ANOTHER ? 'tryanother' : 'connect', text, PRIMARY);
      // The time makes the key of a later retry differ from an earlier one, even for the same
      // error. An opener takes precedence over the code: LinkLater with ITEM_LOCKED gives
      // PlaidDropOffErrorScreen-LinkLater- and the time.
      const invokeKey = `${NAME}-${prevScreen || errorCode}-${Date.now()}`;
      navigateCustom(
        isOnboardingComplete(),
        () => send(GO_TO_PLAID, { invokeKey }),
        () => navigation.navigate(APP_ROUTE_NAMES.Levels.PlaidLink, { invokeKey }, { pop: true }),
      );
    },
    onPressUploadStatements: (text: string, type: ClickEventType) => {
      report('upload', text, type);
      // Names this screen as the opener, not the failure's own prevScreen, so that the way back
      // from the statements leads here.
      send(UPLOAD_STATEMENTS, { prevScreen: NAME });
    },
    onPressEmailStatement: (text: string, type: ClickEventType) => {
      report('email', text, type);
      send(EMAIL_STATEMENT, { prevScreen: NAME });
    },
  };
};
