/*
 * Mounts the pop-ups and hands the turn to one of them at a time. Each one reports through its
 * props whether it wants to be seen, and useTurns answers with the one id in shown. One group is
 * mounted from the start, the other has to wait for the home and the accounts.
 */
import type { ComponentType } from 'react';
import { useSelector } from '@/store/useSelector';
import { AppUpdatePopUp } from './AppUpdatePopUp';
import { DynamicDeeplinkWebViewPopUp } from './DynamicDeeplinkWebViewPopUp';
import { useAccountRefresh } from './hooks/useAccountRefresh';
import { useTurns } from './hooks/useTurns';
import type { PopUpProps, PopUpSurroundings } from './popUp';
import {
  ResumeExportData,
  ResumeFileTax,
  ResumeQuarterlyTax,
  ResumeTaxReport,
} from './ResumePopUps';
import { WebhookDelayProcessed } from './WebhookDelayProcessed';

/**
 * popUpId is the React key and is also compared with shown, so it must be unique across both
 * lists.
 */
type PopUp = { popUpId: string; component: ComponentType<PopUpProps> };

const showAnywhere: PopUp[] = [
  { popUpId: 'appUpdatePopUp', component: AppUpdatePopUp },
  { popUpId: 'dynamicDeeplinkWebViewPopUp', component: DynamicDeeplinkWebViewPopUp },
];

const showAfterHomescreenReached: PopUp[] = [
  { popUpId: 'resumeQTC', component: ResumeQuarterlyTax },
  { popUpId: 'resumeExport', component: ResumeExportData },
  { popUpId: 'resumeTaxReport', component: ResumeTaxReport },
  { popUpId: 'resumeFileTax', component: ResumeFileTax },
  { popUpId: 'webhookDelayProcessed', component: WebhookDelayProcessed },
];

/**
 * Holds the ids of unmounted pop-ups too, so the order stays one constant while the mounted set
 * changes.
 */
const order = [...showAnywhere, ...showAfterHomescreenReached].map(({ popUpId }) => popUpId);

/** Shows the pop-ups that belong to no screen, never two at once. */
export const PopUpManager = (surroundings: PopUpSurroundings) => {
  const isHomeReached = useSelector(
    ({ levelsReached }) => levelsReached.levelsReached?.includes('tabBarScreens') ?? false,
  );
  const finishedPlaidCalls = useAccountRefresh();
  const { shown, setVisible } = useTurns(order);
  // When a new account refresh begins, the second group is unmounted until its answer has come.
  const mounted = [
    ...showAnywhere,
    ...(isHomeReached && finishedPlaidCalls ? showAfterHomescreenReached : []),
  ];
  return mounted.map(({ popUpId, component: Component }) => (
    <Component
      key={popUpId}
      {...surroundings}
      popUpId={popUpId}
      visible={shown === popUpId}
      setVisible={setVisible}
    />
  ));
};
