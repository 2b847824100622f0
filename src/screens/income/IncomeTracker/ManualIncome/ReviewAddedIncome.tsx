/*
 * Shows the incomes added by hand with their sum, and lets the user open one, add another or
 * finish. The list, the sum and the handlers for opening, adding and going back come from the
 * hook, which gets the screen props; Done navigates from here. With an empty list the sum and the
 * button for adding are still drawn.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import type { ScreenProps } from '@/kit/navigation/types';
import { useCanGoBack } from '@/kit/navigation/useCanGoBack';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { TransactionItem } from './components/TransactionItem';
import { useReviewAddedIncome } from './hooks/useReviewAddedIncome';

const DONE_EVENT = { shortDesc: 'review_manual_income_done', screen: 'reviewmanualincome' };

/** What was added by hand since this screen opened. */
export const ReviewAddedIncome = (props: ScreenProps<'ReviewAddedIncome'>) => {
  const { deposits, total, openDetail, addMore, onBackPress } = useReviewAddedIncome(props);
  // The sum stands outside the ScrollView and stays in view while the list moves. The button for
  // adding is inside, below the last income, and scrolls along. The deposit id serves as key and
  // is what the detail is opened with, so it has to be unique in the list.
  return (
    <VelmorScreen
      withoutLogo
      withBack={useCanGoBack()}
      onBackPress={onBackPress}
      containerStyle={{ marginBottom: 16 }}
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="Done"
      primaryButtonOnPress={() => props.navigation.navigate('CongratsReviewIncome')}
      primaryLogEvent={DONE_EVENT}
    >
      <Text type="H6" fontWeight="SemiBold" accessibilityRole="header">
        Review added income
      </Text>
      <View style={styles.total}>
        <Text type="BASE">Total income added</Text>
        <Text type="BASE" fontWeight="SemiBold">
          {CurrencyNumberFormatNoDec(total)}
        </Text>
      </View>
      <ScrollView showsVerticalScrollIndicator={false}>
        {deposits.map((deposit) => (
          <TransactionItem
            key={deposit.id}
            deposit={deposit}
            onPress={() => openDetail(deposit.id)}
          />
        ))}
        <Touchable onPress={addMore} style={styles.more}>
          <Icon type={Icon.TYPE.PLUS} size={Icon.SIZES.S} color={themeColor.lightColorAqua} />
          <Text type="BASE" fontWeight="SemiBold" color={themeColor.velmorGreen}>
            Add more income
          </Text>
        </Touchable>
      </ScrollView>
    </VelmorScreen>
  );
};

/**
 * The minimum height of 48 gives the button for adding a larger area to press than its small icon
 * and one line of text would.
 */
const styles = StyleSheet.create({
  total: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: 16,
    padding: 16,
    borderRadius: 12,
    backgroundColor: themeColor.black90,
  },
  more: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 48,
    marginVertical: 16,
  },
});
