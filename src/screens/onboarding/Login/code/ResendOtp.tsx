/*
 * Draws the resend link with the seconds left beside it; the hook does the sending and the
 * counting.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { type ResendOtpArgs, useResendOtp } from './hooks/useResendOtp';

export const ResendOtp = (props: ResendOtpArgs) => {
  // The link follows isResendDisabled and the counter follows timeLeft, so the link can be off
  // with no counter showing. Nine seconds read (00:09); the minutes are fixed, so timeLeft has to
  // stay below 60.
  const { resendOtp, isResendDisabled, timeLeft } = useResendOtp(props);
  return (
    <View style={resendStyles.row}>
      <Touchable
        disabled={isResendDisabled}
        onPress={resendOtp}
        hitSlop={12}
        style={isResendDisabled && resendStyles.waiting}
      >
        <Text color={themeColor.velmorGreen}>Resend it</Text>
      </Touchable>
      {timeLeft > 0 ? (
        <Text color={themeColor.silver}>{`(00:${String(timeLeft).padStart(2, '0')})`}</Text>
      ) : null}
    </View>
  );
};

const resendStyles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  waiting: { opacity: 0.7 },
});
