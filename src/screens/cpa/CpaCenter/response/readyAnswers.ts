/*
 * Chooses the ready answers that fit the type of the last message. A press sends the text and may
 * also lead to the place where the user can act on it. Other message types give an empty list.
 */
import { TAB_BAR_ROUTE_NAMES } from '@/constants/routeNames';
import { goTo } from '@/kit/navigation/goTo';
import type { ReadyAnswer } from '@/shared/CpaConversation';
import type { CenterNavigation } from '../flow';
import { UPLOAD_ANSWER } from './rules';

type Ways = {
  navigation: CenterNavigation;
  send: (text: string) => unknown;
  openUpload: () => void;
};

/** Answers to the last message that need no typing; their text goes to the CPA in any case. */
export const getReadyAnswers = (
  messageType: string | undefined,
  { navigation, send, openUpload }: Ways,
): ReadyAnswer[] => {
  const answer = (message: string, proceed?: () => void): ReadyAnswer => ({
    message,
    onClick: (text) => {
      // Sending is not awaited: the next step opens at once and does not depend on whether the
      // message arrives.
      void send(text);
      proceed?.();
    },
  });
  if (messageType === 'TAX_RETURN_MISSING_INFO')
    return [
      answer('I will re-classify my expenses', () =>
        goTo(navigation, 'tabBarScreens', { screen: TAB_BAR_ROUTE_NAMES.expenses }),
      ),
      answer('I will connect a new statement', () =>
        navigation.navigate('PlaidLink', { invokeKey: `CpaCenterResponse${Date.now()}` }),
      ),
      answer(UPLOAD_ANSWER.MISSING_EXPENSES, openUpload),
    ];
  // The second answer has no further step, since sending the text is all it does.
  if (messageType === 'TAX_RETURN_WRONG_INFO')
    return [
      answer(UPLOAD_ANSWER.NEW_DOCUMENT, openUpload),
      answer('My document is correct, use it to update my info.'),
    ];
  return [];
};
