/*
 * Opens the help form in an overlay, sends what was typed to support and reports the outcome.
 * After a success a toast appears and the kept text is cleared. After a failure the text is kept
 * for the next opening and an error overlay is shown. Either way the form then calls onClose
 * directly, whereas the user's own closing goes through close, which also forgets the text.
 * Analytics receive names and a filtered error string, not the typed values.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { getNonSensitiveErrStringForLogging } from '@/constants/helpers/errors';
import { OVERLAY_TYPE } from '@/constants/loadStatus';
import { Overlay } from '@/kit/Overlay';
import { CompStatusOverlay2 } from '@/kit/StatusOverlay';
import { useToast } from '@/kit/ToastBar';
import { themeColor } from '@/kit/theme';
import { logClickEvent, logDebugEvent, trackPopUpOpen } from '@/services/analytics/events';
import { captureSentryException } from '@/services/analytics/sinks';
import { postHelpPopUpQueries } from '@/services/api/users';
import { notifyError } from '@/services/notices';
import { HelpForm, type Typed } from './HelpForm';

/** Tells the support team which part of the app a request comes from. */
export const HELP_POP_UP_USE_CASE = { REVISED_PLAID_FLOW: 'REVISED_PLAID_FLOW' } as const;

export type HelpPopUpProps = {
  title: string;
  subTitle: string;
  /** Names the pop-up in the analytics. */
  popUpName: string;
  useCase: string;
  showPopup: boolean;
  onClose: () => void;
  /** Asked for in the form when it is not known. */
  userEmail?: string | null;
};

const NOTHING: Typed = { email: '', query: '' };

/**
 * Writes to the support team. What is typed stays out of the analytics: it may hold anything about
 * a person's taxes.
 */
export const HelpPopUp = (props: HelpPopUpProps) => {
  const { title, subTitle, popUpName, useCase, showPopup, onClose, userEmail } = props;
  const { showToast } = useToast();
  // A send can outlast several renders, and its closure would still see the old showPopup. The ref
  // is renewed on each render, so the catch block learns whether the pop-up is open at that
  // moment.
  const isOpen = useRef(showPopup);
  isOpen.current = showPopup;
  // Fills the form when it is next mounted; it is not updated while the user types.
  const [unsent, setUnsent] = useState(NOTHING);
  const [hasFailed, setHasFailed] = useState(false);
  useEffect(() => {
    if (showPopup) trackPopUpOpen({ short_desc: popUpName });
  }, [showPopup, popUpName]);

  // Catches its own errors and so resolves in either case, which the form relies on to finish and
  // close.
  const send = async (typed: Typed) => {
    logClickEvent({
      short_desc: `${popUpName}OnClickSend`,
      text: 'Send',
      type: CLICK_EVENT_TYPE.PRIMARY,
      screen: popUpName,
    });
    try {
      await postHelpPopUpQueries({ ...typed, usecase: useCase });
      setUnsent(NOTHING);
      showToast({
        message: 'Thanks for your feedback/question. We will get back to you over email.',
        icon: 'TICK_FILLED',
        iconColor: themeColor.velmorGreen,
      });
    } catch (error) {
      // If the user has closed the pop-up while the request was under way, the text is not kept
      // and a notice takes the place of the error overlay, which would otherwise cover whatever
      // they are doing now.
      if (isOpen.current) {
        setUnsent(typed);
        setHasFailed(true);
      } else notifyError('Your message could not be sent. Please try again.');
      logDebugEvent({
        short_desc: `${popUpName}OnClickSendError`,
        screen: popUpName,
        extraParams: { error: getNonSensitiveErrStringForLogging(error) },
      });
      captureSentryException(error, 'HelpPopUp');
    }
  };
  // Only for closing by the user. It drops a text kept from an earlier failure, so the next
  // opening starts empty; onSent must not be routed through here, or a failed message would be
  // lost.
  const close = () => {
    logClickEvent({
      short_desc: `${popUpName}Close`,
      text: '',
      type: CLICK_EVENT_TYPE.IMAGE,
      screen: popUpName,
    });
    setUnsent(NOTHING);
    onClose();
  };

  return (
    <>
      <Overlay isOpen={showPopup} onClose={close}>
        <View style={StyleSheet.absoluteFill}>
          <HelpForm
            title={title}
            subTitle={subTitle}
            userEmail={userEmail}
            typed={unsent}
            send={send}
            onSent={onClose}
            onClose={close}
          />
        </View>
      </Overlay>
      <CompStatusOverlay2
        overlayType={OVERLAY_TYPE.ERROR}
        isVisible={hasFailed}
        buttonTitle="Go Back"
        onButtonPress={() => setHasFailed(false)}
        screen="HelpPopUp"
      />
    </>
  );
};

/**
 * Picks only what a caller may decide; the titles, the analytics name and the use case are fixed
 * below.
 */
type EmailStatementHelpPopUpProps = Pick<HelpPopUpProps, 'showPopup' | 'onClose' | 'userEmail'> & {
  userFirstName?: string;
};

/** For those who send their bank statements instead of linking a bank. */
export const EmailStatementHelpPopUp = ({
  userFirstName = '',
  ...popUp
}: EmailStatementHelpPopUpProps) => (
  <HelpPopUp
    {...popUp}
    title={`Hey, ${userFirstName}! We’re here to help you!`}
    subTitle="Please write to us if you have any concerns. Our team will get back to you in the next 24 hours."
    popUpName="EmailStatementHelpPopUp"
    useCase={HELP_POP_UP_USE_CASE.REVISED_PLAID_FLOW}
  />
);
