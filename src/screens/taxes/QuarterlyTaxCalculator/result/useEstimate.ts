import { useEffect, useState } from 'react';
import { useEffectEvent } from '@/platform/effectEvent';
import { currentLogoutCount } from '@/services/api/logoutCount';
import { textOfRefusal } from '@/services/api/refusal';
import { allChangesAnswered } from '@/services/transactions/saveTurns';
import { dispatch, getState } from '@/store/storeRef';
import { setQtcFlowType, setQtcResult } from '../flow/actions';
import { getEstimateBasis, isEstimateOutdated } from '../flow/estimateBasis';
import { getQtcResult } from '../flow/figures';
import type { LastYearTaxesAnswers } from '../flow/flow';
import { logQtcResultErrorEvent, logQtcResultEvent } from './events';
import { hasQuarter } from './quarter';
import { requestEstimate } from './requests';

/** The calculation is shown at work for as long after the answer. */
const SHOWN_MS = 7000;
const pause = () => new Promise((resolve) => setTimeout(resolve, SHOWN_MS));

const estimate = async (lastYear?: Partial<LastYearTaxesAnswers>) => {
  await allChangesAnswered();
  const basis = getEstimateBasis(getState());
  const { data } = await requestEstimate(lastYear);
  if (!hasQuarter(data)) throw new Error('The estimate is for no quarter');
  return { result: data, basis };
};

/** Who has left one that took long may have another by now. */
let newest = 0;

type Progress = 'loading' | 'done' | { message?: string };

/** Shows the stored estimate, or makes one and stores it; also when the stored one is outdated. */
export const useEstimate = (lastYear?: Partial<LastYearTaxesAnswers>) => {
  const [progress, setProgress] = useState<Progress>(() =>
    getQtcResult(getState()) && !isEstimateOutdated(getState()) ? 'done' : 'loading',
  );
  const begin = useEffectEvent(() => {
    const stored = getQtcResult(getState());
    const { qtcResultBasis } = getState().qtcFlow;
    // Another method may have been chosen since, but its questions are not answered.
    if (stored && qtcResultBasis) dispatch(setQtcFlowType(qtcResultBasis.method));
    const { appYear, qtcFlow } = getState();
    const { qtcFlowType } = qtcFlow;
    if (stored && progress === 'done') {
      logQtcResultEvent({ result: stored, qtcFlowType });
      return;
    }
    const session = currentLogoutCount();
    newest += 1;
    const own = newest;
    const isStillSignedIn = () => session === currentLogoutCount();
    estimate(lastYear).then(
      async ({ result, basis }) => {
        await pause();
        if (!isStillSignedIn()) return;
        if (own === newest) dispatch(setQtcResult(result, appYear, basis));
        setProgress('done');
        logQtcResultEvent({ result, qtcFlowType });
      },
      async (error) => {
        await pause();
        if (!isStillSignedIn()) return;
        const message = textOfRefusal(error, 'detail');
        setProgress({ message });
        if (message) logQtcResultErrorEvent(message, qtcFlowType);
      },
    );
  });
  useEffect(() => begin(), []);
  return progress;
};
