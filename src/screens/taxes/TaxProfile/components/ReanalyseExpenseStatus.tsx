/*
 * Shows a strip that tells whether the expense analysis is running or done.
 */
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { MARGIN_SIDE } from '@/kit/VelmorScreen';
import { REANALYSING_EXPENSE_STATUS } from '@/taxProfile/editorTexts';

export const ReanalyseExpenseStatus = ({ status }: { status: REANALYSING_EXPENSE_STATUS }) => {
  // Any status but IN_PROGRESS reads as success, IDLE included. The caller therefore has to leave
  // the strip out while idle, as TaxProfileDetails does.
  const isInProgress = status === REANALYSING_EXPENSE_STATUS.IN_PROGRESS;
  // Where live regions are supported, a screen reader announces the change of text once it has
  // finished speaking.
  return (
    <View aria-live="polite" style={styles.banner}>
      {isInProgress ? (
        <Image
          source={assetIndex.workInProgress}
          tintColor={themeColor.velmorYellow}
          style={styles.picture}
        />
      ) : (
        <Icon type={Icon.TYPE.TICK_FILLED} color={themeColor.successGreen} />
      )}
      <Text type="S">
        {isInProgress ? 'Analyzing your expenses...' : 'Expense analysis successful'}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    paddingHorizontal: MARGIN_SIDE,
    backgroundColor: themeColor.black90,
  },
  picture: { width: 28, height: 28 },
});
