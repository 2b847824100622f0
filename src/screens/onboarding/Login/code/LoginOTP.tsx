import type { SharedValue } from 'react-native-reanimated';
import { type LoginOTPArgs, useLoginOTP } from './hooks/useLoginOTP';
import { OtpInputView } from './OtpInputView';

type LoginOTPProps = LoginOTPArgs & {
  phone?: string | null;
  email?: string | null;
  translateAnim?: SharedValue<number>;
};

/** The code entry that signs the person in, shown in place of the form that asked for the code. */
export const LoginOTP = (props: LoginOTPProps) => {
  const { primaryButtonTitle: _ownTitleOfTheCodeScreen, ...entry } = useLoginOTP(props);
  return (
    <OtpInputView
      {...entry}
      phone={props.phone}
      email={props.email}
      numberEmail={props.numberEmail}
      createNewUser={props.createNewUser}
      translateAnim={props.translateAnim}
    />
  );
};
