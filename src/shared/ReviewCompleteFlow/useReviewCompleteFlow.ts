/*
 * Asks the backend which step follows a review and offers the button text and the navigation for
 * it. fetchFlow has to be called by the screen, as nothing is loaded on mount. Until a reply is
 * stored, step is DEFAULT_FLOW, so navigate has a target even after a failure.
 */
import { useLinkBuilder, useLinkTo } from '@react-navigation/native';
import { useState } from 'react';
import { CLICK_EVENT_TYPE, VISITED_SCREEN_NAMES_IN_BACKEND } from '@/constants/events';
import { REDUX_STATUS, type ReduxStatus } from '@/constants/loadStatus';
import { logClickEvent, logInfoEvent } from '@/services/analytics/events';
import { captureSentryException } from '@/services/analytics/sinks';
import { getPostPossibleFlow, postScreenVisited } from '@/services/api/users';
import { useSelector } from '@/store/useSelector';
import { DEFAULT_FLOW, readPostPossibleFlow } from './postPossibleFlow';

const FLOW_VERSION = 3;
const { IDLE, PENDING, SUCCEEDED, FAILED } = REDUX_STATUS;

/** The step that the backend chooses after a review, and the way there. */
export const useReviewCompleteFlow = () => {
  const appYear = useSelector((state) => state.appYear);
  const [step, setStep] = useState(DEFAULT_FLOW);
  const [status, setStatus] = useState<ReduxStatus>(IDLE);
  const { buildAction } = useLinkBuilder();
  const linkTo = useLinkTo();

  // buildAction throws for a path that the linking configuration can't turn into a state; its
  // result is not needed, only whether it throws.
  const canOpen = (path: string) => {
    try {
      buildAction(path);
      return true;
    } catch {
      return false;
    }
  };

  const fetchFlow = async () => {
    setStatus(PENDING);
    try {
      const { data } = await getPostPossibleFlow({ app_year: appYear, version: FLOW_VERSION });
      // Runs before the step is stored, so an error in either request ends in the catch and leaves
      // the earlier step in place.
      await postScreenVisited({ screen_name: VISITED_SCREEN_NAMES_IN_BACKEND.REVIEW_COMPLETE });
      const received = readPostPossibleFlow(data, canOpen);
      setStep(received);
      setStatus(SUCCEEDED);
      logInfoEvent({ short_desc: 'ReviewCompleteCTA', extraParams: { ...received, appYear } });
    } catch (error) {
      setStatus(FAILED);
      captureSentryException(error, 'FailedToFetchReviewCompleteFlow');
    }
  };

  // IDLE counts as loading too, so the default button text does not flash up before the first
  // fetch.
  return {
    fetchFlow,
    navigate: () => {
      logClickEvent({
        short_desc: 'ReviewCompleteCTAClicked',
        type: CLICK_EVENT_TYPE.PRIMARY,
        text: step.flowCta,
        extraParams: { ...step, appYear },
      });
      linkTo(step.deeplink);
    },
    loading: status === IDLE || status === PENDING,
    buttonCopy: step.flowCta,
    flow: step.flow,
  };
};
