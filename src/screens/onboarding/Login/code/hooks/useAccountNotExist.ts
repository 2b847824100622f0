/*
 * Supplies the texts and handlers of the screen that says an account does not exist. Each handler
 * logs its click first and then moves the levels machine: back to the opener, on to signup, or
 * over to another login. The titles shown on the two buttons are the same constants that go into
 * the log.
 */
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { useLevelsSubscriber } from '@/flows/levels';
import { useBackHandler } from '@/kit/hooks';
import {
  getPrevScreenEvent,
  type Opener,
  shouldGoToOnboardingQuestionInWebview,
} from '@/services/actions/levelsNavigation';
import { logClickEvent } from '@/services/analytics/events';

export type AccountNotExistRoute = { params?: { screen?: Opener; email?: string } };

const signUpTitle = 'Continue to signup';
const retryTitle = 'Retry login with a different account';

export const useAccountNotExist = ({ params }: AccountNotExistRoute) => {
  const { send } = useLevelsSubscriber();

  const onBack = () => {
    const type = CLICK_EVENT_TYPE.BACK;
    // Without an opener in the params the click is still logged, but no event is sent and the
    // screen stays.
    logClickEvent({ short_desc: 'SecLoginAccountNotExistBackButton', type });
    // Merged, so that the screen behind keeps what it was opened with.
    if (params?.screen) send(getPrevScreenEvent(params.screen), { merge: true });
  };
  // The system back action runs the same handler as the back button on the screen.
  useBackHandler(onBack);

  return {
    onBack,
    image: assetIndex.PhoneEmailFailedPresignupF,
    heading: 'Account doesn’t exist',
    text: 'Try logging in with a different account or continue with signup',
    signUpTitle,
    onSignUp: () => {
      const type = CLICK_EVENT_TYPE.PRIMARY;
      const short_desc = 'SecLoginAccountNotExistCreateNewAccount';
      logClickEvent({ short_desc, text: signUpTitle, type });
      // The helper receives `send` and may take over the navigation itself; NEXT goes out only
      // when it returns something falsy, so the two never both run.
      if (!shouldGoToOnboardingQuestionInWebview(send)) send('NEXT');
    },
    retryTitle,
    onRetry: () => {
      const type = CLICK_EVENT_TYPE.TERTIARY;
      const short_desc = 'SecLoginAccountNotExistLoginDiffAccount';
      logClickEvent({ short_desc, text: retryTitle, type });
      send('LOGIN_FLOW_2');
    },
  };
};
