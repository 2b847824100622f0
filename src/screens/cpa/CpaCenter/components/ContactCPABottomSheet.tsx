/*
 * Offers the two ways to reach the CPA team and leads to the matching screen. Both options go
 * through `choose`, which closes the sheet, logs the choice and then opens the target. Whether a
 * call is stored decides the second option's subtitle and target: the booked call, or the question
 * screen in its scheduling flow.
 */
import { View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import type { CpaCallData } from '@/contract/records/cpa';
import { DynamicBottomSheet } from '@/kit/BottomSheet';
import { logClickEvent } from '@/services/analytics/events';
import { getCallDate, isCallKnown } from '../data/calls';
import type { CenterNavigation } from '../flow';
import { ContactOption } from './ContactOption';

type Props = {
  isVisible: boolean;
  handleClose: () => void;
  navigation: CenterNavigation;
  cpaCallData: CpaCallData;
  /** Shows the booked call. */
  openCallInfoOverlay: () => void;
};

/** A written question, or a call? */
export const ContactCPABottomSheet = (props: Props) => {
  const { isVisible, handleClose, navigation, cpaCallData, openCallInfoOverlay } = props;
  // An empty object stands for no call; a single key is enough to count as one.
  const hasCall = isCallKnown(cpaCallData);

  // Returns the press handler instead of acting at once, so it can be called while rendering. The
  // timeout has no delay: it just lets the current press handler finish first.
  const choose = (type: 'text' | 'call', open: () => void) => () => {
    handleClose();
    // The sheet is on its way out before the next screen comes.
    setTimeout(() => {
      // Logged as 'call' even when the press merely shows a call that is already booked.
      logClickEvent({
        short_desc: 'query_mode_selected',
        type: CLICK_EVENT_TYPE.OPTION,
        text: '',
        extraParams: { type },
        platformsInfo: { uxcam: true },
      });
      open();
    });
  };
  return (
    <DynamicBottomSheet
      isVisible={isVisible}
      onClose={handleClose}
      portalName="ContactCPABottomSheet"
      accessibilityLabel="Contact CPA team"
    >
      <View style={{ gap: 16, paddingTop: 8 }}>
        <ContactOption
          Picture={assetIndex.Message}
          title="Ask a question"
          subTitle="CPA team will respond within 24 hrs."
          tag="Faster"
          onPress={choose('text', () => navigation.navigate('CpaCenterAskCpa'))}
        />
        <ContactOption
          Picture={assetIndex.Video}
          title="Schedule a call with CPA"
          subTitle={
            hasCall
              ? `CPA call is scheduled on ${getCallDate(cpaCallData.start_time)}`
              : 'Call can be scheduled in 3-7 days'
          }
          onPress={choose('call', () =>
            hasCall
              ? openCallInfoOverlay()
              : navigation.navigate('CpaCenterAskCpa', { isScheduleCallFlow: true }),
          )}
        />
      </View>
    </DynamicBottomSheet>
  );
};
