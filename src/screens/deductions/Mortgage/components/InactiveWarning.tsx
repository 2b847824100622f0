/*
 * Warns that marking a mortgage as inactive gives up its deduction, and names the amount and the
 * year. It holds no state: the owner decides when it is open and acts on the answer. Every way out
 * except the confirming button leads to the same onClose.
 */
import { StyleSheet, View } from 'react-native';
import { wholeDollars } from '@/constants/helpers/money';
import { PrimaryButton, SecondaryButton, Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { Overlay } from '@/kit/Overlay';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

type Props = {
  isOpen: boolean;
  /**
   * Shown in whole dollars; the amount is only displayed and no sum is worked out here.
   */
  amount: number;
  year: number;
  /**
   * Does not close the warning by itself, so the owner has to set isOpen to false as well.
   */
  onConfirm: () => void;
  /**
   * Called for a press outside, the cross and the Back button alike, so it must leave the mortgage
   * as it was.
   */
  onClose: () => void;
};

/** What it costs to call a mortgage inactive. */
export const InactiveWarning = ({ isOpen, amount, year, onConfirm, onClose }: Props) => (
  <Overlay isOpen={isOpen} onPressOutsideChildren={onClose} hasCloseButton onClose={onClose}>
    <View style={styles.place} pointerEvents="box-none">
      <View style={styles.card}>
        <Touchable accessibilityLabel="Close" hitSlop={8} onPress={onClose} style={styles.close}>
          <Icon type={Icon.TYPE.CROSS} size={Icon.SIZES.M} color={themeColor.white} />
        </Touchable>
        <Text type="H6" fontWeight="SemiBold" center accessibilityRole="header" level={2}>
          Are you sure?
        </Text>
        <Text type="BASE" center color={themeColor.offWhite}>
          {`By marking this mortgage as inactive you will lose the below amount as deduction for ${year}`}
        </Text>
        <View style={styles.box}>
          <Text type="S" center color={themeColor.silver}>
            Lose this deduction amount
          </Text>
          <Text type="H6" fontWeight="SemiBold" center>
            {wholeDollars(amount)}
          </Text>
        </View>
        <View style={styles.buttons}>
          <PrimaryButton title="Yes, mark as inactive" onPress={onConfirm} />
          <SecondaryButton title="Back" onPress={onClose} />
        </View>
      </View>
    </View>
  </Overlay>
);

/**
 * The place covers the whole overlay to centre the card, and its box-none setting lets presses
 * beside the card through to the overlay behind. The negative margin under the cross cancels the
 * card's gap of 16, so the title sits directly below it.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', inset: 0, justifyContent: 'center', padding: 16 },
  card: {
    gap: 16,
    padding: 24,
    borderWidth: 1,
    borderColor: themeColor.black70,
    borderRadius: 12,
    backgroundColor: themeColor.black90,
  },
  close: { alignSelf: 'flex-end', marginBottom: -16 },
  box: { gap: 4, padding: 16, borderRadius: 8, backgroundColor: themeColor.black80 },
  buttons: { gap: 12, marginTop: 8 },
});
