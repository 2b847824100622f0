/*
 * Shows one call in the mode that callStatusType names, and until the call is known an overlay
 * that waits or reports the failure. useKnownCall supplies the call, useCallStatus turns it into
 * texts, button actions and the confirmation question, and useLeaveCall gives the usual way out.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { CALL_ACTION } from '@/constants/cpa';
import { OVERLAY_TYPE } from '@/constants/loadStatus';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { useBackHandler } from '@/kit/hooks';
import { CompStatusOverlay2, LoadingOverlay } from '@/kit/StatusOverlay';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { logInfoEvent } from '@/services/analytics/events';
import { CallDetails } from './components/CallDetails';
import { CancelCallConfirmation } from './components/CancelCallConfirmation';
import type { CenterProps } from './flow';
import { useCallStatus } from './hooks/useCallStatus';
import { useKnownCall } from './hooks/useKnownCall';
import { useLeaveCall } from './hooks/useLeaveCall';

const SCREEN = 'CpaCenterCallStatus';
const { CANCEL, SCHEDULE_SUCCESS } = CALL_ACTION;

/** The booked call, which can be moved or cancelled here. */
export const CpaCenterCallStatus = (props: CenterProps<'CpaCenterCallStatus'>) => {
  const { navigation, route } = props;
  const { callStatusType } = route.params;
  const isFocused = useIsFocused();
  // The mode comes from the route, and so perhaps from a link, hence the check against the values
  // of CALL_ACTION.
  const isMode = Object.values<string>(CALL_ACTION).includes(callStatusType);
  const { call, hasFailed } = useKnownCall(props, isMode);
  const { loading, getTexts, question } = useCallStatus(props);
  const goBack = useLeaveCall(navigation);
  // After a fresh booking, back does not retrace the steps of booking. With pop, a message centre
  // already in the stack is returned to instead of a second one being pushed.
  const onBackPress = () =>
    callStatusType === SCHEDULE_SUCCESS
      ? navigation.navigate('CpaMessageCenter', undefined, { pop: true })
      : goBack();
  useBackHandler(onBackPress);
  useEffect(() => {
    // A screen that is covered logs nothing; coming back into focus logs again.
    if (isFocused && callStatusType === CANCEL)
      logInfoEvent({ short_desc: 'cancel_call_screen_seen' });
  }, [isFocused, callStatusType]);

  // This return has to stay below the hooks, whose order must not change once the call arrives.
  // The overlay is tied to focus so that it does not lie over another screen.
  if (!call)
    return (
      <VelmorScreen withBack withoutLogo onBackPress={onBackPress}>
        <CompStatusOverlay2
          isVisible={isFocused}
          overlayType={hasFailed ? OVERLAY_TYPE.ERROR : OVERLAY_TYPE.LOADING}
          screen={SCREEN}
          buttonTitle="Go Back"
          onButtonPress={onBackPress}
          onBack={onBackPress}
        />
      </VelmorScreen>
    );
  const { title, status, primary, tertiary } = getTexts(call);
  // The type of the call goes along, because the booking screen would otherwise fall back to
  // TAX_FILING.
  const reschedule = () =>
    navigation.navigate('CpaCenterCalendly', { isReschedule: true, questionType: call.queryType });
  return (
    <VelmorScreen
      middleTitle={title}
      withBack
      withoutLogo
      onBackPress={onBackPress}
      buttonCase={BUTTON_GROUP.PRIMARY_TERTIARY}
      primaryButtonTitle={primary.title}
      primaryButtonOnPress={primary.onPress}
      tertiaryButtonTitle={tertiary.title}
      tertiaryButtonOnPress={tertiary.onPress}
      scrollableChildren
    >
      <CallDetails
        call={call}
        status={status}
        onReschedule={callStatusType === CANCEL ? undefined : reschedule}
      />
      <CancelCallConfirmation {...question} />
      <LoadingOverlay isVisible={loading} screen={SCREEN} />
    </VelmorScreen>
  );
};
