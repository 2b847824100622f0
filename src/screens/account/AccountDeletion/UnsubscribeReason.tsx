/*
 * Asks why the account is to be deleted and keeps the text in the shared state of the flow. Going
 * on closes the keyboard, moves the button down and has handleDeletionReasonContinue send the
 * reason; the drawer or the error that follows is drawn by the surrounding stack. What this form
 * keeps for itself is the place of the button.
 */
import { useState } from 'react';
import { Keyboard, LayoutAnimation, StyleSheet, View } from 'react-native';
import { OVERLAY_TYPE } from '@/constants/loadStatus';
import { PrimaryButton } from '@/kit/Buttons';
import { useBackHandler, useIfInFront } from '@/kit/hooks';
import { KeyboardAwareView } from '@/kit/KeyboardView';
import { useGoBack } from '@/kit/navigation/useGoBack';
import { Text } from '@/kit/Text';
import { TextInputBox } from '@/kit/TextInputBox';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { shouldShowFreshChatIcon } from '@/shared/SupportChat';
import { useAccountDeletionContext } from './AccountDeletionContext';
import { SupportButton } from './components/SupportButton';

/**
 * Moves the button within 150 milliseconds; the same animation serves both directions.
 */
const MOVE = LayoutAnimation.create(150, 'easeInEaseOut', 'opacity');

export const UnsubscribeReason = () => {
  const goBack = useGoBack();
  useBackHandler(goBack);
  // Passed along on Continue, so that an answer arriving after the form was left opens neither the
  // drawer nor the error.
  const ifInFront = useIfInFront();
  const deletion = useAccountDeletionContext();
  // While true, the button stands 24 below the field. Otherwise the automatic top margin pushes it
  // down to the bottom.
  const [isTyping, setIsTyping] = useState(false);

  // configureNext applies to the next layout change, so it has to come before the state change
  // that moves the button.
  const moveButton = (isBelowField: boolean) => {
    LayoutAnimation.configureNext(MOVE);
    setIsTyping(isBelowField);
  };
  // A blank reason does not get this far: it is stored as an empty string, which disables the
  // button.
  const goOn = () => {
    Keyboard.dismiss();
    moveButton(false);
    return deletion.handleDeletionReasonContinue(ifInFront);
  };

  return (
    <VelmorScreen
      screen="AccountDeletionReason"
      overlayProps={{ overlayType: OVERLAY_TYPE.LOADING, isVisible: deletion.isSendingReason }}
      withBack
      onBackPress={goBack}
      withoutLogo
      middleTitle="Delete account"
      rightCta={shouldShowFreshChatIcon() ? <SupportButton /> : undefined}
    >
      <KeyboardAwareView
        bounces={false}
        showsVerticalScrollIndicator={false}
        // Not when the field loses the focus: in a browser the press on the button does that.
        onPressOutSide={() => moveButton(false)}
        contentContainerStyle={styles.content}
      >
        <Text
          type="L"
          fontWeight="SemiBold"
          accessibilityRole="header"
          level={2}
          style={styles.title}
        >
          Help us improve: Tell us why you're deleting your account
        </Text>
        <TextInputBox
          placeholder="I am deleting because..."
          value={deletion.deletionReason}
          onChangeText={deletion.updateDeletionReason}
          onFocus={() => moveButton(true)}
          autoFocus
          maxLength={300}
          multiline
          numberOfLines={4}
          spellCheck
          inputStyles={styles.field}
        />
        <View style={[styles.button, !isTyping && styles.atBottom]}>
          <PrimaryButton title="Continue" disabled={!deletion.deletionReason} onPress={goOn} />
        </View>
      </KeyboardAwareView>
    </VelmorScreen>
  );
};

/**
 * atBottom comes after button in the style list, so its marginTop replaces the 24 while the bottom
 * margin of 16 stays.
 */
const styles = StyleSheet.create({
  content: { paddingTop: 24 },
  title: { marginBottom: 16 },
  field: { height: 150, textAlignVertical: 'top' },
  button: { marginTop: 24, marginBottom: 16 },
  atBottom: { marginTop: 'auto' },
});
