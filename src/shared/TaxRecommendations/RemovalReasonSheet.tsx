/*
 * Shows a sheet with a radio list of reasons, a last entry for the user's own words, and a button
 * that hands the result to the caller. The choice and the typed text live here as local state, and
 * nothing is stored or sent from this component. Pressing an entry sets the choice, which enables
 * the button, and the button passes one string to onSubmit. The reasons serve as keys and are
 * compared by their text, so they have to differ from one another.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useKeyboard } from '@/kit/BottomSheet';
import { useInsets } from '@/kit/BottomSheet/context';
import { PrimaryButton, Touchable } from '@/kit/Buttons';
import { CheckBoxWithTitle } from '@/kit/CheckBox';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { TextInputBox } from '@/kit/TextInputBox';
import { tappableArea, themeColor } from '@/kit/theme';
import { isIOS } from '@/platform/device';
import { SlideUpSheet } from '@/shared/Taxonomy/SlideUpSheet';

type Props = {
  /** Reasons to choose from; one in the user's own words is always possible. */
  reasons: readonly string[];
  slideMs: number;
  onClose: () => void;
  /** The back key; without it that closes the sheet. */
  onBack?: () => void;
  /**
   * Gets the text of the chosen reason, or what was typed under "Other". That text is optional, so
   * the string can be empty.
   */
  onSubmit: (reason: string) => void;
};

/** Null stands for a reason in the user's own words. */
type Choice = string | null;

/** Asks why a recommendation is not wanted. */
export const RemovalReasonSheet = (props: Props) => {
  const { reasons, slideMs, onClose, onBack = onClose, onSubmit } = props;
  const { height } = useWindowDimensions();
  const { bottom } = useInsets();
  // Three states: undefined while nothing is chosen, null for "Other", a string for a listed
  // reason. Submit is disabled for undefined alone, so null must not be used to mean "no choice
  // yet".
  const [choice, setChoice] = useState<Choice>();
  const [typed, setTyped] = useState('');
  const isOther = choice === null;
  // The keyboard is followed on iOS only; elsewhere the hook is told to stay inactive.
  const { translateAnim, positionToTranslate } = useKeyboard({ isActive: isIOS });
  // Height of the empty view below the scroll view, which lifts the content as it grows. With a
  // positionToTranslate of 300 and an animated value of 0.5 it is 150. positionToTranslate is a
  // plain number, so it has to be a dependency for the style to pick up a change.
  const keyboardRoom = useAnimatedStyle(
    () => ({ height: translateAnim.value * positionToTranslate }),
    [positionToTranslate],
  );

  // The sheet takes at most 92% of the window, 736 of 800, and its content scrolls beyond that.
  // Taps are "handled" so that a press on Submit or on a reason works at once while the keyboard
  // is open, instead of just closing it.
  return (
    <SlideUpSheet slideMs={slideMs} onBack={onBack} style={{ maxHeight: height * 0.92 }}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.content, { paddingBottom: 16 + bottom }]}
      >
        <View style={styles.heading}>
          <Text type="L" fontWeight="SemiBold" accessibilityRole="header" style={styles.title}>
            Don't need this recommendation?
          </Text>
          <Touchable accessibilityLabel="Close" hitSlop={tappableArea.imgIcon} onPress={onClose}>
            <Icon type="CROSS_FILLED" color={themeColor.white} />
          </Touchable>
        </View>
        <View style={styles.rule} />
        <Text color={themeColor.silver} style={styles.question}>
          Tell us why so that we can improve your experience.
        </Text>
        <View accessibilityRole="radiogroup">
          {reasons.map((reason) => (
            <CheckBoxWithTitle
              key={reason}
              isRadio
              isBordered={false}
              title={reason}
              checked={choice === reason}
              onPress={() => setChoice(reason)}
              textStyle={styles.reason}
            />
          ))}
          <View style={[styles.other, isOther && styles.chosen]}>
            <CheckBoxWithTitle
              isRadio
              isBordered={false}
              title="Other"
              checked={isOther}
              onPress={() => {
                setChoice(null);
                // Text typed earlier outlives a switch to a listed reason but is cleared here, so
                // "Other" opens with an empty field after each press.
                setTyped('');
              }}
              containerStyle={styles.otherRow}
              textStyle={styles.reason}
            />
            {isOther ? (
              <>
                <View style={styles.rule} />
                <TextInputBox
                  value={typed}
                  onChangeText={setTyped}
                  placeholder="Write your reason (Optional)"
                  multiline
                  spellCheck
                  autoCapitalize="sentences"
                  containerStyles={styles.field}
                />
              </>
            ) : null}
          </View>
        </View>
        <PrimaryButton
          title="Submit"
          disabled={choice === undefined}
          onPress={() => onSubmit(choice ?? typed)}
        />
      </ScrollView>
      <Animated.View style={keyboardRoom} />
    </SlideUpSheet>
  );
};

/**
 * The box around "Other" has a transparent border from the start, so choosing it changes a colour
 * and moves nothing. The text field drops its own border because that box already draws one.
 */
const styles = StyleSheet.create({
  content: { padding: 16 },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    marginBottom: 8,
  },
  title: { flex: 1 },
  rule: { height: 1, backgroundColor: themeColor.black70 },
  question: { marginVertical: 16 },
  reason: { fontSize: 16 },
  other: {
    marginBottom: 24,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: 'transparent',
    backgroundColor: themeColor.black90,
  },
  chosen: { borderColor: themeColor.velmorGreen },
  otherRow: { marginBottom: 0 },
  field: { height: 108, borderWidth: 0, paddingHorizontal: 12 },
});
