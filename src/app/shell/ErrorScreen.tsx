/*
 * Shows a full error overlay for a failed onboarding step and sends the flow back to the previous
 * one.
 */
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { OVERLAY_TYPE } from '@/constants/loadStatus';
import { useLevelsSubscriber } from '@/flows/levels';
import { PREV } from '@/flows/levels/events';
import { CompStatusOverlay2 } from '@/kit/StatusOverlay';
import { logClickEvent } from '@/services/analytics/events';

/** Where onboarding ends up when a step fails; the only way is back. */
export const ErrorScreen = () => {
  const { send } = useLevelsSubscriber();
  // Serves both the button and the overlay's onBack, so either way logs the same event and sends
  // PREV once.
  const goBack = () => {
    logClickEvent({
      short_desc: 'ErrorScreenOnClickBack',
      text: '',
      type: CLICK_EVENT_TYPE.BACK,
    });
    send(PREV);
  };
  return (
    <CompStatusOverlay2
      isVisible
      overlayType={OVERLAY_TYPE.ERROR}
      buttonTitle="Go back"
      onButtonPress={goBack}
      onBack={goBack}
      screen="ErrorScreen"
    />
  );
};
