/*
 * Makes the user confirm that a payment really belongs to a mortgage before the category is kept.
 * It holds no state and only reports which button was pressed.
 */
import { StyleSheet, View } from 'react-native';
import { PrimaryButton, SecondaryButton } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

type Props = { onContinue: () => void; handleAnotherCategory: () => unknown };

/**
 * Neither button hides the page by itself; what comes next is up to the two callbacks.
 */
export const MortgagePaymentBottomSheet = ({ onContinue, handleAnotherCategory }: Props) => (
  <View style={mortgageStyles.page}>
    <View style={mortgageStyles.texts}>
      <Text color={themeColor.silver}>Only classify payments made towards your mortgage loan.</Text>
      <Text type="L" fontWeight="SemiBold">
        Are you sure this is a mortgage payment?
      </Text>
    </View>
    <View style={mortgageStyles.buttons}>
      <PrimaryButton title="Yes, I am sure" onPress={onContinue} />
      <SecondaryButton title="Select another category" onPress={handleAnotherCategory} />
    </View>
  </View>
);

const mortgageStyles = StyleSheet.create({
  page: { gap: 24 },
  texts: { gap: 12 },
  buttons: { gap: 16 },
});
