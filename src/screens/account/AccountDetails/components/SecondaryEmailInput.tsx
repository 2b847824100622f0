/*
 * Lets the user enter a second email address and start its verification. All state of the form
 * lives in useSecondaryEmailInput; the parts here only decide what to show for it. Typing and the
 * Verify button call back into the hook, which answers with an error text, an overlay or the
 * verified flags. The button and the tick lie over the right end of the input, so the input gets a
 * matching padding while one of them is there. Button and back gesture of the status overlay both
 * lead to hideOverlay, which also gives up a running attempt.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { animationIndex } from '@/assets/animations';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { OVERLAY_TYPE } from '@/constants/loadStatus';
import { TertiaryButton, Touchable } from '@/kit/Buttons';
import { FieldError } from '@/kit/FieldError';
import { Icon } from '@/kit/Icon';
import { CompStatusOverlay2 } from '@/kit/StatusOverlay';
import { Text } from '@/kit/Text';
import { TextInputBox } from '@/kit/TextInputBox';
import { themeColor } from '@/kit/theme';
import { Animation } from '@/platform/animation';
import { logClickEvent } from '@/services/analytics/events';
import { isSecondaryEmailPending } from '@/services/secondaryEmail';
import { useSelector } from '@/store/useSelector';
import { useSecondaryEmailInput } from '../hooks/useSecondaryEmailInput';
import { SecondaryEmailInfoOverlay } from './SecondaryEmailInfoOverlay';

const TITLE = 'Secondary email address';

/**
 * The dot follows the stored state, not the text being typed, so typing alone does not make it
 * come or go.
 */
const Header = () => (
  <View style={styles.header}>
    <Text color={themeColor.silver}>{TITLE}</Text>
    {useSelector(isSecondaryEmailPending) ? (
      <assetIndex.ActionRequiredDot width={8} height={8} />
    ) : null}
  </View>
);

/**
 * The polite live region lets Android's screen reader announce the result when it appears, without
 * cutting off what it is saying.
 */
const Verified = () => (
  <View style={styles.verified} accessibilityLiveRegion="polite">
    <Animation source={animationIndex.actionCardGreenTick} style={styles.tick} />
    <Text color={themeColor.velmorGreen}>Verified!</Text>
  </View>
);

/**
 * Keeps its own open state, which is lost when the hint is unmounted. That happens as soon as
 * there is an error or the address is verified, so the dialog is closed when the hint comes back.
 */
const Hint = () => {
  const [isOpen, setIsOpen] = useState(false);
  const open = () => {
    logClickEvent({ short_desc: 'act_det_sec_email_ibutton', type: CLICK_EVENT_TYPE.IMAGE });
    setIsOpen(true);
  };
  return (
    <View style={styles.hint}>
      <Text type="S" color={themeColor.silver} style={styles.hintText}>
        Provide a non-apple email address for seamless communication
      </Text>
      <Touchable
        accessibilityLabel="Why a second address is needed"
        hitSlop={{ top: 10, bottom: 10, left: 20, right: 16 }}
        onPress={open}
      >
        <Icon type="INFORMATION" size="XXS" color={themeColor.silver} />
      </Touchable>
      <SecondaryEmailInfoOverlay isVisible={isOpen} onPress={() => setIsOpen(false)} />
    </View>
  );
};

/** For people whose own address is Apple's: another one, confirmed by a code. */
export const SecondaryEmailInput = () => {
  // An empty field without an error shows just the hint. A rejected address shows the Verify
  // button and the error, which takes the place of the hint. After verification the field is
  // locked, and the tick is there only as long as isJustVerified holds.
  const form = useSecondaryEmailInput();
  const { email, errorText, isVerified, overlayType } = form;
  return (
    <View>
      <Header />
      <View>
        <TextInputBox
          accessibilityLabel={TITLE}
          placeholder="Ex: name@example.com"
          value={email}
          onChangeText={form.onChangeText}
          onFocus={form.onFocus}
          onSubmitEditing={form.onKeyboardSubmit}
          isError={Boolean(errorText)}
          disabled={isVerified}
          keyboardType="email-address"
          returnKeyType="done"
          autoComplete="off"
          importantForAutofill="no"
          spellCheck={false}
          containerStyles={[
            email && !isVerified && styles.besideButton,
            form.isJustVerified && styles.besideTick,
          ]}
        />
        {email && !isVerified ? (
          <View style={styles.atEnd}>
            <TertiaryButton title="Verify" size="S" onPress={form.verify} />
          </View>
        ) : null}
        {form.isJustVerified ? <Verified /> : null}
      </View>
      {errorText ? <FieldError text={errorText} /> : null}
      {isVerified || errorText ? null : <Hint />}
      <CompStatusOverlay2
        screen="AccountDetails"
        overlayType={overlayType}
        isVisible={overlayType !== OVERLAY_TYPE.NONE}
        buttonTitle="Go Back"
        onButtonPress={form.hideOverlay}
        onBack={form.hideOverlay}
      />
    </View>
  );
};

/**
 * Stretches over the full height of the input and centres its content in it. It stands outside
 * StyleSheet.create so that `verified` can spread it and change only `right`, from 4 to 16.
 * Without `as const`, 'absolute' would widen to string and no longer fit the style types.
 */
const atEnd = {
  position: 'absolute',
  top: 0,
  bottom: 0,
  right: 4,
  flexDirection: 'row',
  alignItems: 'center',
} as const;

/**
 * The two paddings keep room free for what lies over the input. Of the 136 beside the tick, 16 are
 * its distance from the edge and 48 its width, which leaves 72 for the word.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 8 },
  besideButton: { paddingRight: 72 },
  besideTick: { paddingRight: 136 },
  atEnd,
  verified: { ...atEnd, right: 16 },
  tick: { width: 48, height: 48 },
  hint: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 8 },
  hintText: { flexShrink: 1 },
});
