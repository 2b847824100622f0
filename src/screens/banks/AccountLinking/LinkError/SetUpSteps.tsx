/*
 * Shows a card over the error screen with the steps to finish an account's set-up at the bank. It
 * holds no state: the parent owns isOpen, and the cross, the "Got it" button and the overlay's own
 * closing all call the same toggle. Since toggle flips the state, it closes only when called while
 * the card is open. The steps scroll, while the button stays in view below them.
 */
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { PrimaryButton, Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { OverlayWithCard } from '@/kit/Overlay';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

/**
 * Shared with LinkErrorExplanation, which uses it as the link's label and as the text of its
 * report, so a change here also changes what is logged.
 */
export const HOW_TO_SET_UP = 'How to complete account setup?';

/**
 * The order matters, because the last step refers to those above it. The texts also serve as React
 * keys and must differ from one another.
 */
const STEPS = [
  'Log in to your bank via institution’s website',
  'Check if you are presented with an agreement page, modal, or any other actionable task.',
  'Check your bank website for any special settings related to third-party apps.',
  'Look for settings such as "third party application password" or "allow third party access".',
  'Once you have completed the above steps, re-authenticate with Plaid Link.',
];

/** What to do at the bank before it lets the app in. */
export const SetUpSteps = ({ isOpen, toggle }: { isOpen: boolean; toggle: () => void }) => (
  <OverlayWithCard isOpen={isOpen} onClose={toggle} customCardStyle={styles.card}>
    <ScrollView bounces={false} overScrollMode="never">
      <View style={styles.header}>
        <Touchable accessibilityLabel="Close" hitSlop={12} onPress={toggle}>
          <Image source={assetIndex.whiteCloseCircle} style={styles.close} />
        </Touchable>
        <Text center fontWeight="SemiBold" accessibilityRole="header" style={styles.title}>
          {HOW_TO_SET_UP}
        </Text>
        <View style={styles.close} />
      </View>
      <View style={styles.steps}>
        <Text fontWeight="SemiBold" style={styles.heading}>
          Follow the below steps and try again
        </Text>
        {STEPS.map((step) => (
          <View key={step} style={styles.step}>
            <View style={styles.tick}>
              <Icon type={Icon.TYPE.TICK} size={Icon.SIZES.XXS} color={themeColor.velmorGreen} />
            </View>
            <Text color={themeColor.offWhite} style={styles.text}>
              {step}
            </Text>
          </View>
        ))}
      </View>
    </ScrollView>
    <PrimaryButton title="Got it" onPress={toggle} containerStyle={styles.button} />
  </OverlayWithCard>
);

/**
 * The close size is used twice in the header, for the cross and for an empty view on the other
 * side; equal widths keep the title in the middle. The card has no side padding, so the header and
 * the button each bring their own 20.
 */
const styles = StyleSheet.create({
  card: {
    paddingHorizontal: 0,
    paddingBottom: 40,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 20 },
  close: { width: 28, height: 28 },
  title: { flex: 1 },
  steps: { width: '80%', alignSelf: 'center', paddingVertical: 32, gap: 20 },
  heading: { lineHeight: 24 },
  step: { flexDirection: 'row', gap: 12 },
  tick: { marginTop: 3 },
  text: { flex: 1, lineHeight: 22 },
  button: { marginTop: 16, marginHorizontal: 20 },
});
