/*
 * Draws a bottom sheet with a picture, a heading and a note, both saying that the deductions are
 * estimates. It keeps no state of its own: the sheet's visibility is constant and its changes go
 * straight to the caller's onChange, so closing it for good is up to the caller, who has to
 * unmount it.
 */
import { StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { DynamicBottomSheet } from '@/kit/BottomSheet';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

/** Open as long as it is mounted. */
export const TaxDeductionDisclaimerOverlay = (props: { onChange: (isOpen: boolean) => void }) => {
  const { EstimatedDeductionCategories } = assetIndex;
  return (
    <DynamicBottomSheet isVisible onChange={props.onChange}>
      <View style={styles.content}>
        <EstimatedDeductionCategories />
        <Text type="H6" fontWeight="SemiBold" center style={styles.title}>
          Deductions are estimated based on your tax profile and expense classification
        </Text>
        <Text center color={themeColor.silver} style={styles.text}>
          CPA team will calculate your deductions accurately during tax filing process.
        </Text>
      </View>
    </DynamicBottomSheet>
  );
};

const styles = StyleSheet.create({
  content: { alignItems: 'center' },
  title: { marginTop: 16 },
  text: { marginTop: 24, marginBottom: 33, lineHeight: 24 },
});
