/*
 * Runs both steps of the email login inside one template: first the address form, then the code
 * input. The sentCode state alone decides which step shows, so moving on needs no navigation. Both
 * steps report through the one overlay state that usePreEnterEmail holds.
 */
import { useState } from 'react';
import { USER_AUTHENTICATION_FLOWS } from '@/constants/buckets';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';
import { isSmallDevice } from '../code/components/smallDevice';
import type { SentCode } from '../code/hooks/useLandingLogin';
import { LoginOTP } from '../code/LoginOTP';
import { LoginTemplate } from '../code/LoginTemplate';
import type { EnterEmailParams } from '../routes';
import { EnterEmailView } from './EnterEmailView';
import { usePreEnterEmail } from './usePreEnterEmail';

const { EnterEmail } = APP_ROUTE_NAMES.Levels;

const question = {
  title: 'Enter your email address',
  description: "We'll email you a code to confirm that it's you",
};

/** Asks for the address, and then, in the same place, for the code that was sent there. */
export const EnterEmailRevamp = ({ route }: { route: { params?: EnterEmailParams } }) => {
  const { dontCreateNewUser, overlay, setOverlay, goBack } = usePreEnterEmail({ route });
  // Stays undefined until the form reports a sent code. Nothing here sets it back, so going back
  // leaves the whole screen even from the code step.
  const [sentCode, setSentCode] = useState<SentCode>();
  // Title and description go only with the form. The offset is 110, and becomes 140 once a code is
  // out on a device that isn't small.
  return (
    <LoginTemplate
      screen={EnterEmail}
      overlay={overlay}
      onBack={goBack}
      positionToTranslate={sentCode && !isSmallDevice ? 140 : 110}
      {...(sentCode ? {} : question)}
    >
      {({ translateAnim }) =>
        sentCode ? (
          <LoginOTP
            numberEmail={sentCode.unformattedNumberEmail}
            phone={sentCode.data.phone}
            email={sentCode.data.email}
            createNewUser={!dontCreateNewUser}
            translateAnim={translateAnim}
            setOverlay={setOverlay}
            userAuthenticatedFrom={USER_AUTHENTICATION_FLOWS.PRE_SIGNUP}
            currentScreenName={EnterEmail}
          />
        ) : (
          <EnterEmailView
            dontCreateNewUser={dontCreateNewUser}
            setOverlay={setOverlay}
            onContinue={setSentCode}
          />
        )
      }
    </LoginTemplate>
  );
};
