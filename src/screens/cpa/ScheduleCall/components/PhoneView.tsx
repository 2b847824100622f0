/*
 * Draws the step that asks for a mobile number and holds no state of its own. The number and the
 * error flag come in as props, while each edit, focus and submit goes out through a callback, so
 * the parent has to store the new text and pass it back as `phone`. One flag, `isWrong`, drives
 * both signs of an error: the border around the input and the message below it.
 */
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { Icon } from '@/kit/Icon';
import { KeyboardAwareView } from '@/kit/KeyboardView';
import { Text } from '@/kit/Text';
import { INPUT_TYPE, TextInputBox } from '@/kit/TextInputBox';
import { themeColor } from '@/kit/theme';

type Props = {
  /**
   * Shown exactly as passed in; the view neither formats nor checks it.
   */
  phone: string;
  isWrong: boolean;
  onChange: (phone: string) => void;
  onFocus: () => void;
  /**
   * Carries no value, so the parent submits the number that it already holds from `onChange`.
   */
  onSubmit: () => void;
};

export const PhoneView = ({ phone, isWrong, onChange, onFocus, onSubmit }: Props) => (
  <KeyboardAwareView>
    <Image source={assetIndex.cpaCall} resizeMode="contain" style={styles.picture} />
    <Text fontSize={24} fontWeight="Bold" accessibilityRole="header" style={styles.title}>
      Enter your mobile number
    </Text>
    <Text color={themeColor.silver} style={styles.reason}>
      In case of any issues with the video call.
    </Text>
    <TextInputBox
      title="Mobile number"
      placeholder="(XXX) XXX-XXXX"
      type={INPUT_TYPE.PHONE_NUMBER}
      value={phone}
      onChangeText={onChange}
      onFocus={onFocus}
      onSubmitEditing={onSubmit}
      autoFocus
      autoCorrect={false}
      autoCapitalize="none"
      keyboardType="decimal-pad"
      returnKeyType="done"
      returnKeyLabel="Done"
      containerStyles={isWrong && styles.wrong}
    />
    {isWrong ? (
      <View style={styles.error} accessibilityLiveRegion="polite">
        <Icon type="ERROR_FILLED" size="XS" color={themeColor.errorRed} />
        <Text type="S" color={themeColor.velmorOrange} style={styles.errorText}>
          Kindly check the mobile number you have entered!
        </Text>
      </View>
    ) : null}
  </KeyboardAwareView>
);

/**
 * `flexShrink` on `errorText` lets a long message wrap beside the icon instead of running out of
 * the row.
 */
const styles = StyleSheet.create({
  picture: { width: 70, height: 70, marginTop: 24 },
  title: { lineHeight: 32, marginTop: 24 },
  reason: { marginTop: 8, marginBottom: 32 },
  wrong: { borderWidth: 0.75, borderRadius: 8, borderColor: themeColor.velmorOrange },
  error: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 10 },
  errorText: { flexShrink: 1 },
});
