/*
 * Confirms in a sheet that a question has been sent, with one button that closes the sheet.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { BottomSheetContext } from '@/kit/BottomSheet';
import { PrimaryButton } from '@/kit/Buttons';
import { Text } from '@/kit/Text';

export const AskCPADone = () => {
  // The close function comes from the surrounding sheet's context, not from props, so this page
  // has to be rendered inside a sheet for its button to have something to call.
  const { close } = useContext(BottomSheetContext);
  return (
    <View style={styles.page}>
      <assetIndex.AskCPADone width={120} height={120} />
      <Text center type="L" fontWeight="SemiBold" accessibilityRole="header">
        Your query submitted
      </Text>
      <Text type="BASE" center>
        Our CPA team will review and respond to your query within 24 hours.
      </Text>
      <PrimaryButton title="Got it" onPress={close} containerStyle={styles.button} />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: 12 },
  button: { alignSelf: 'stretch', marginTop: 8 },
});
