/*
 * Lists the facts of a deposit as rows of title and value, some of them buttons. Names and
 * categories are read from the first deposit, while the amount is summed over the list and a group
 * gets a range of dates. Presses go to the handlers of the object passed in, which lead to the
 * list, the type sheet or the category screen. A row without a value draws nothing, so optional
 * fields are handed over unchecked.
 */
import { View } from 'react-native';
import { isConditionalCategory } from '@/constants/categories';
import { CLASSIFICATION_STATUS } from '@/constants/classification';
import { getDateRange } from '@/constants/helpers/dates';
import { CurrencyNumberFormat } from '@/constants/helpers/money';
import { dateToFromNowDaily } from '@/constants/helpers/relativeDays';
import { countOf } from '@/constants/helpers/texts';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import {
  getIncomeIrsDisplayCategory,
  getIncomeTxnDisplayCategory,
} from '@/services/transactions/categories';
import type { DepositDetailValue } from '../hooks/useDepositDetail';
import { DetailRow } from './DetailRow';

/**
 * Stands in when a category lookup gives null or undefined. Without it the row would vanish, and
 * with it the button through which the user can choose a category.
 */
const UNKNOWN = 'Unknown';

/** All that is known of a deposit; of a group, what the first of them says. */
export const DetailRows = ({ detail }: { detail: DepositDetailValue }) => {
  const { deposit, deposits } = detail;
  // From two deposits on, the account and the type details are left out, since they would describe
  // just the first one.
  const isGroup = deposits.length > 1;
  // The sum starts at 0, so a single deposit gives its own amount, and two of 100 and 250 give
  // 350.
  const amount = deposits.reduce((sum, one) => sum + one.tax_deductible_amount, 0);
  // The row for the IRS category hangs on the status of the first deposit: it is drawn for income
  // and left out for any other status, also when the rest of a group differs.
  return (
    <View>
      <DetailRow title={'Merchant Name\n(A.I. extracted)'} value={deposit.merchant_name} />
      <DetailRow title={'Merchant Details\n(Bank)'} value={deposit.plaid_dirty_name} />
      <DetailRow title={isGroup ? 'Total Amount' : 'Amount'} value={CurrencyNumberFormat(amount)} />
      {isGroup ? (
        <DetailRow
          title="No. of Expenses"
          value={`${countOf(deposits.length, 'deposit')} (List view)`}
          color={themeColor.velmorGreen}
          onPress={detail.showList}
        />
      ) : (
        <DetailRow title="Account" value={deposit.account} />
      )}
      <DetailRow
        title="Transaction type"
        value={getIncomeTxnDisplayCategory(deposit.txn_category) ?? UNKNOWN}
        onPress={() => detail.setIsTypeSheetOpen(true)}
      >
        <Icon type={Icon.TYPE.INFORMATION} size={Icon.SIZES.S} color={themeColor.white} />
      </DetailRow>
      {isGroup ? null : <DetailRow title="Transaction type details" value={deposit.details} />}
      {deposit.classification_status === CLASSIFICATION_STATUS.INCOME ? (
        <DetailRow
          title="IRS income category"
          value={getIncomeIrsDisplayCategory(deposit.irs_category) ?? UNKNOWN}
          onPress={detail.editIrsCategory}
        >
          <Text type="BASE" fontWeight="SemiBold" color={themeColor.velmorGreen}>
            Select
          </Text>
        </DetailRow>
      ) : null}
      <DetailRow
        title="Date"
        value={
          isGroup
            ? getDateRange(
                deposits.map(({ txn_date }) => txn_date),
                'MMM d',
              )
            : dateToFromNowDaily(deposit.txn_date)
        }
      />
      <DetailRow title="City" value={deposit.city} />
      {isConditionalCategory(deposit.txn_category ?? '') ? (
        <Text type="S" color={themeColor.silver} style={{ marginTop: 12 }}>
          * Final deductible amount at tax filing can be smaller than expense amount. Read tax tip
          for more details.
        </Text>
      ) : null}
    </View>
  );
};
