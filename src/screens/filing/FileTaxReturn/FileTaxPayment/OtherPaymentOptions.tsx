/*
 * Shows a bottom sheet on paying outside the app and hands the user's choice to its parent. It
 * keeps no state: closing the sheet and pressing "Back" both call onClose, while agreeing calls
 * onAgree alone, so the parent has to close the sheet in that case as well.
 */
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { DynamicBottomSheet } from '@/kit/BottomSheet';
import { PrimaryButton, SecondaryButton } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

/**
 * Serves as the button's title and as the argument of onAgree, so the parent receives exactly the
 * words the user pressed.
 */
const AGREE = 'Agree, I will pay myself';

type Props = { isOpen: boolean; onClose: () => void; onAgree: (text: string) => unknown };

/** Who pays without us is told where. */
export const OtherPaymentOptions = ({ isOpen, onClose, onAgree }: Props) => (
  <DynamicBottomSheet
    isVisible={isOpen}
    title="Other payment options"
    portalName="otherPaymentOptions"
    onClose={onClose}
  >
    <View style={styles.content}>
      <Text>
        You can pay through the IRS and/or state website. Click below to receive an email with the
        links, or you can click “More” and “Tax payments” in the app to find them.
      </Text>
      <Image accessible={false} source={assetIndex.taxPaymentLinksEntry} style={styles.picture} />
      <Text type="S" center color={themeColor.silver}>
        Note: To avoid IRS penalties, please make any payments due as soon as possible.
      </Text>
      <PrimaryButton title={AGREE} onPress={() => onAgree(AGREE)} />
      <SecondaryButton title="Back" onPress={onClose} />
    </View>
  </DynamicBottomSheet>
);

const styles = StyleSheet.create({
  content: { gap: 16 },
  picture: { alignSelf: 'center', width: 48, height: 48 },
});
