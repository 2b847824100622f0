/*
 * Shows the refund part of the drawer as one card to press, which leads to the account form
 * through onPress. The card has three faces: a shimmer while the stored account loads, the masked
 * number once the account is complete, and otherwise an invitation to add one. The account is read
 * from the filing context, so details saved there by another step appear here without a prop.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { Shimmer } from '@/kit/Shimmer';
import { commonStyles } from '@/kit/styles';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { isAccountComplete, maskAccountNumber } from '../data/payments';
import { useFileTaxReturnContext } from '../FileTaxReturnContext';

type Props = { isLoading: boolean; onPress: () => void };

export const TaxRefundDrawerView = ({ isLoading, onPress }: Props) => {
  const { accountDetails } = useFileTaxReturnContext();
  // Loading is checked first, or the invitation to add an account would flash up before the stored
  // one has arrived. The shimmer has no text, which is why the card gets a spoken label for that
  // time.
  const content = () => {
    if (isLoading) return <Shimmer style={styles.shimmer} />;
    if (isAccountComplete(accountDetails))
      return <Text>{`Acc. no: ${maskAccountNumber(accountDetails.account_number)}`}</Text>;
    return (
      <>
        <Icon type="PLUS" color={themeColor.velmorGreen} />
        <Text>Add direct deposit details</Text>
      </>
    );
  };
  return (
    <>
      <Text type="L" fontWeight="SemiBold" accessibilityRole="header" level={2}>
        Add account details to receive refund
      </Text>
      <Touchable
        accessibilityLabel={isLoading ? 'Loading your account' : undefined}
        disabled={isLoading}
        onPress={onPress}
        style={[commonStyles.card, styles.row]}
      >
        <View style={styles.content}>{content()}</View>
        <Icon type="CHEVRON_RIGHT" color={themeColor.white} />
      </Touchable>
    </>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56 },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  shimmer: { width: '70%', height: 24 },
});
