/*
 * Builds four pop-ups from one factory, each fed by an entry of resumeFlows. A pop-up wants to
 * appear when its flag is set for the current year, the review of that year is finished, its flow
 * is not open and nothing forbids an interruption. Both buttons lower the flag, which ends the
 * wish, and Continue then navigates to the flow.
 */
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { goTo } from '@/kit/navigation/goTo';
import { logClickEvent } from '@/services/analytics/events';
import { isFinishReviewShown } from '@/services/transactions/selectors';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { EaseInPopUp } from './components/EaseInPopUp';
import { type ResumeFlow, resumeFlows } from './data/resumeFlows';
import { useIsFlowOpen } from './hooks/useCurrentRoute';
import { type PopUpProps, useCanInterrupt, usePopUp } from './popUp';

const CONTINUE = 'Continue';

/** Leads back into a flow that was left to review expenses, once nothing is left to review. */
const resumePopUpOf = (flow: ResumeFlow) => (props: PopUpProps) => {
  const { screen, title, route, onContinue } = flow;
  const year = useSelector(({ appYear }) => appYear);
  // A flag set for another year has no effect until appYear changes to it.
  const wish = useSelector(
    ({ appYear, resumeActionPopUp, transactionsData }) =>
      Boolean(resumeActionPopUp[flow.flag][appYear]) &&
      !isFinishReviewShown(transactionsData.allYearsExpenses[appYear]),
  );
  const canInterrupt = useCanInterrupt(props);
  // The review leads back into a flow that is still open under it.
  const isOpen = useIsFlowOpen(props.navigation, [route, ...(flow.gate ? [flow.gate] : [])]);
  usePopUp(props, wish && !isOpen && canInterrupt, screen);

  const settle = () => dispatch(flow.setFlag(false, year));
  const close = () => {
    logClickEvent({ short_desc: flow.onClose, text: '', type: CLICK_EVENT_TYPE.IMAGE, screen });
    settle();
  };
  const resume = () => {
    logClickEvent({
      short_desc: `${onContinue.short_desc}${CONTINUE}`,
      text: CONTINUE,
      type: CLICK_EVENT_TYPE.PRIMARY,
      screen,
      extraParams: { nextScreen: onContinue.nextScreen },
    });
    // Lowers the flag before navigating, so the offer is already settled when the flow opens.
    settle();
    goTo(props.navigation, route);
  };
  return (
    <EaseInPopUp
      visible={props.visible}
      title={title}
      message={flow.messageOf(year)}
      buttonTitle={CONTINUE}
      onPress={resume}
      onClose={close}
    />
  );
};

/**
 * Created once at module level: a factory call during rendering would give a new component type
 * each time, and React would remount the pop-up.
 */
export const ResumeQuarterlyTax = resumePopUpOf(resumeFlows.quarterlyTax);
export const ResumeExportData = resumePopUpOf(resumeFlows.exportData);
export const ResumeTaxReport = resumePopUpOf(resumeFlows.taxReport);
export const ResumeFileTax = resumePopUpOf(resumeFlows.fileTax);
