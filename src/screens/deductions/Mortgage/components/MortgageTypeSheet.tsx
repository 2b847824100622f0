/*
 * Slides up a sheet of radio buttons, one for each text in `MORTGAGE_TYPE`, and reports what is
 * pressed. It keeps no choice itself: `onChoose` has to change `choice` in the caller before
 * another button is marked. Closing it is up to the caller as well, through `isOpen`.
 */
import { StyleSheet, View } from 'react-native';
import { PrimaryButton, Touchable } from '@/kit/Buttons';
import { CheckBoxWithTitle } from '@/kit/CheckBox';
import { Icon } from '@/kit/Icon';
import { Overlay } from '@/kit/Overlay';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { MORTGAGE_TYPE, type MortgageTypeText } from '../data/mortgageForm';

type Props = {
  isOpen: boolean;
  /** Marked, and stored only by "Done". */
  choice: MortgageTypeText;
  /**
   * Gets the text that is shown, such as "Office mortgage", and not the key "OFFICE".
   */
  onChoose: (type: MortgageTypeText) => void;
  /**
   * Called without the choice, which the caller already holds from `onChoose`.
   */
  onDone: () => void;
  /**
   * Shared by the back arrow, a press outside and the overlay's own close button, so a caller that
   * wants to drop an unconfirmed choice can do it here.
   */
  onClose: () => void;
};

export const MortgageTypeSheet = ({ isOpen, choice, onChoose, onDone, onClose }: Props) => (
  <Overlay
    isOpen={isOpen}
    animationType="slide"
    onPressOutsideChildren={onClose}
    hasCloseButton
    onClose={onClose}
  >
    <View style={styles.sheet}>
      <View style={styles.header}>
        <Touchable accessibilityLabel="Back" hitSlop={8} onPress={onClose}>
          <Icon type={Icon.TYPE.CHEVRON_LEFT} size={Icon.SIZES.M} color={themeColor.white} />
        </Touchable>
        <Text type="L" fontWeight="SemiBold" accessibilityRole="header" level={2}>
          Type of mortgage
        </Text>
      </View>
      <View role="radiogroup" aria-label="Type of mortgage">
        {Object.values(MORTGAGE_TYPE).map((type) => (
          <CheckBoxWithTitle
            key={type}
            isRadio
            title={type}
            checked={choice === type}
            onPress={() => onChoose(type)}
          />
        ))}
      </View>
      <PrimaryButton title="Done" onPress={onDone} />
    </View>
  </Overlay>
);

const styles = StyleSheet.create({
  sheet: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    gap: 16,
    padding: 16,
    paddingBottom: 36,
    borderTopWidth: 1,
    borderColor: themeColor.black60,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: themeColor.offBlack,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12 },
});
