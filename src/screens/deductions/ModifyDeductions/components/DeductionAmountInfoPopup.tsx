/*
 * Centred card with a title, an optional explanation and one button, laid over the screen. The
 * parent owns the open state; the popup only reports through onClickPrimary that it wants to
 * close.
 */
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/kit/Buttons';
import { Overlay } from '@/kit/Overlay';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

type Props = {
  isOpen: boolean;
  title: string;
  subTitle: string;
  onClickPrimary: () => void;
  buttonTitle?: string;
  /** Whether only the button closes it. */
  isModal?: boolean;
};

/** Explains an amount. */
export const DeductionAmountInfoPopup = (props: Props) => {
  const { isOpen, title, subTitle, onClickPrimary, buttonTitle = 'Done', isModal } = props;
  // Undefined handlers leave a modal popup with its button as the only way out. Otherwise a press
  // outside or a close request does the same as the button.
  const close = isModal ? undefined : onClickPrimary;
  return (
    <Overlay isOpen={isOpen} onPressOutsideChildren={close} onClose={close}>
      <View style={styles.place} pointerEvents="box-none">
        <View style={styles.card}>
          <Text type="L" fontWeight="SemiBold" accessibilityRole="header" level={2}>
            {title}
          </Text>
          {subTitle ? (
            <Text type="BASE" color={themeColor.offWhite}>
              {subTitle}
            </Text>
          ) : null}
          <PrimaryButton title={buttonTitle} onPress={onClickPrimary} />
        </View>
      </View>
    </Overlay>
  );
};

/**
 * The place fills the overlay to centre the card; box-none on it lets presses beside the card
 * through.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  card: {
    gap: 16,
    width: '90%',
    padding: 24,
    borderWidth: 1,
    borderColor: themeColor.black70,
    borderRadius: 12,
    backgroundColor: themeColor.black90,
  },
});
