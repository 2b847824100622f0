/*
 * Asks in a card over the screen whether missing expenses should really be ignored. It keeps no
 * state: the parent owns isOpen and has to close the card after each answer, since pressing a
 * button here merely calls the handler passed in.
 */
import { StyleSheet, View } from 'react-native';
import { PrimaryButton, SecondaryButton, Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { OverlayWithCard } from '@/kit/Overlay';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

/**
 * Widens the area that reacts to a press by 20 on each side of the cross, without changing the
 * layout.
 */
const CLOSE_MARGIN = { top: 20, bottom: 20, left: 20, right: 20 };

type Props = {
  isOpen: boolean;
  onClose: () => void;
  onShare: () => void;
  /**
   * Returns a promise because ignoring waits for the backend; the parent closes the card after
   * that.
   */
  onIgnore: () => Promise<void>;
};

export const IgnoreQuestion = ({ isOpen, onClose, onShare, onIgnore }: Props) => (
  <OverlayWithCard isOpen={isOpen} onClose={onClose} customCardStyle={styles.card}>
    <Touchable
      accessibilityLabel="Close"
      hitSlop={CLOSE_MARGIN}
      onPress={onClose}
      style={styles.close}
    >
      <Icon type="CROSS_FILLED" color={themeColor.white} />
    </Touchable>
    <View style={styles.texts}>
      <Text type="L" fontWeight="SemiBold" center accessibilityRole="header" level={2}>
        Are you sure?
      </Text>
      <Text center color={themeColor.silver}>
        You might be over-paying your taxes if you ignore missing expenses.
      </Text>
    </View>
    <PrimaryButton title="I’ll share my statements" onPress={onShare} />
    <SecondaryButton title="Yes, ignore missing expenses" onPress={onIgnore} />
  </OverlayWithCard>
);

const styles = StyleSheet.create({
  card: { height: 'auto', gap: 12, paddingTop: 24, paddingBottom: 32 },
  close: { alignSelf: 'flex-end' },
  texts: { gap: 12, marginBottom: 20 },
});
