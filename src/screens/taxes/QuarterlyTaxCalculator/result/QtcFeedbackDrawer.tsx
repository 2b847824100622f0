import { type Ref, useImperativeHandle, useState } from 'react';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import type { QtcFlowType } from '@/constants/quarterlyTax';
import type { QtcResult } from '@/contract/records/quarterlyTax';
import { DynamicBottomSheet } from '@/kit/BottomSheet';
import { logClickEvent, logInfoEvent } from '@/services/analytics/events';
import { dispatch } from '@/store/storeRef';
import { setQtcFeedbackShownOnce } from '../flow/actions';
import { getQtcResultScreenExtraParams } from './events';
import { FeedbackDone } from './FeedbackDone';
import { FeedbackQuestion } from './FeedbackQuestion';
import { FEEDBACK, FEEDBACK_TYPE, type Feedback, type FeedbackDrawer } from './feedback';
import { ImproveFeedback } from './ImproveFeedback';

type Props = {
  qtcResult: Pick<QtcResult, 'federal_quarterly_tax' | 'state_quarterly_tax'> | null;
  qtcFlowType: QtcFlowType;
  ref: Ref<FeedbackDrawer>;
};

export const QtcFeedbackDrawer = ({ qtcResult, qtcFlowType, ref }: Props) => {
  const [isOpen, setIsOpen] = useState(false);
  const [prompt, setPrompt] = useState<keyof typeof FEEDBACK_TYPE>(FEEDBACK_TYPE.DEFAULT);
  const [answer, setAnswer] = useState<Feedback>(FEEDBACK.NONE);
  const [isImproving, setIsImproving] = useState(false);
  const [isSent, setIsSent] = useState(false);
  const extraParams = getQtcResultScreenExtraParams({ result: qtcResult, qtcFlowType });

  useImperativeHandle(ref, () => ({
    open: (type) => {
      setPrompt(type);
      setIsOpen(true);
      dispatch(setQtcFeedbackShownOnce(true));
      logInfoEvent({
        short_desc: 'qtc_result_feedback_shown',
        screen: 'qtc_result_screen',
        extraParams,
      });
    },
  }));

  const send = (improvement = '') => {
    logClickEvent({
      short_desc: 'qtc_result_feedback_submit',
      text: 'Submit',
      type: CLICK_EVENT_TYPE.TEXT,
      extraParams: {
        ...extraParams,
        feedback: answer === FEEDBACK.HAPPY ? 'good' : 'bad',
        feedback_copy: improvement,
        feedback_prompt: prompt === FEEDBACK_TYPE.BACK_PRESS ? 'back' : '15 seconds',
      },
    });
    setIsSent(true);
  };
  const noteClosing = () => {
    setIsOpen(false);
    setIsSent(false);
    logClickEvent({
      short_desc: 'qtc_result_feedback_close',
      text: '',
      type: CLICK_EVENT_TYPE.ICON,
      extraParams,
    });
  };

  const getView = () => {
    if (isSent) return <FeedbackDone />;
    if (isImproving) return <ImproveFeedback onSend={send} />;
    const submit = () => (answer === FEEDBACK.SAD ? setIsImproving(true) : send());
    return <FeedbackQuestion answer={answer} onChoose={setAnswer} onSubmit={submit} />;
  };
  return (
    <DynamicBottomSheet isVisible={isOpen} portalName="QTC_FEEDBACK" onClose={noteClosing}>
      {getView()}
    </DynamicBottomSheet>
  );
};
