/*
 * Lists the facts of an expense from top to bottom, each as a plain row or, in edit mode, as a
 * field. Rows read stored facts from the expense and editable ones from the fields of the shared
 * detail object; typing goes back through setEditExpenseFields, and nothing is saved here. For a
 * group, date and amount are summed up over its expenses, while the other rows speak for the
 * first.
 */
import { StyleSheet, View } from 'react-native';
import { getDateFromYYYYMMDD, getDateRange } from '@/constants/helpers/dates';
import { CurrencyNumberFormat } from '@/constants/helpers/money';
import { dateToFromNowDaily } from '@/constants/helpers/relativeDays';
import { DatePicker } from '@/kit/DatePicker';
import { Divider } from '@/kit/Divider';
import { useSelector } from '@/store/useSelector';
import { hasBusinessUse } from '../data/businessUse';
import type { ExpenseDetailValue } from '../hooks/useExpenseDetail';
import { CategoryDetails } from './CategoryDetails';
import { ChangeLine } from './ChangeLine';
import { DetailField } from './DetailField';
import { DetailRow } from './DetailRow';
import { SplitEntry } from './SplitEntry';

type Props = { detail: ExpenseDetailValue };

const Band = () => <Divider size={Divider.SIZES.M} />;

/**
 * Shows the account's name with the ending of its number. The two forms differ because the edit
 * field has one line, while the plain row breaks after the name.
 */
const Account = ({ detail: { expense, isEdit } }: Props) => {
  // An expense whose account isn't among the linked ones gets four dots in place of the ending, so
  // the row keeps its shape.
  const mask = useSelector(
    ({ plaidAccountInfo }) =>
      plaidAccountInfo.plaidAccounts.find(({ id }) => id === expense.plaid_account_id)?.mask ??
      '••••',
  );
  const account = expense.account || 'Unknown';
  return (
    <DetailField
      title="Account"
      value={`${account} •••• •••• ${mask}`}
      shown={`${account}\n•••• •••• •••• ${mask}`}
      isEdit={isEdit}
    />
  );
};

/** No expense may leave the year in whose list it stands, nor lie in the future. */
const DateRow = ({ detail }: Props) => {
  const { expense, expenses, fields, isEdit, isGroupDetails, setEditExpenseFields } = detail;
  const appYear = useSelector((state) => state.appYear);
  // The picker appears in edit mode for any expense but works just for those added by hand.
  if (isEdit) {
    // The latest date is the earlier of today and 31 December. For app year 2023, someone editing
    // in June 2023 can go up to that day, and someone editing in 2025 up to 2023-12-31.
    const endOfYear = getDateFromYYYYMMDD(`${appYear}-12-31`);
    const today = new Date();
    return (
      <View style={itemStyles.field}>
        <DatePicker
          value={fields.date}
          onChange={(date) => setEditExpenseFields({ date })}
          disabled={!expense.manually_added}
          minimumDate={getDateFromYYYYMMDD(`${appYear}-01-01`)}
          maximumDate={today < endOfYear ? today : endOfYear}
        />
      </View>
    );
  }
  // A group shows the range its dates span; a single expense shows its date relative to today.
  return (
    <DetailRow title="Date">
      {isGroupDetails
        ? getDateRange(expenses.map(({ txn_date }) => txn_date))
        : dateToFromNowDaily(fields.date)}
    </DetailRow>
  );
};

/**
 * The field edits the raw text in fields.amount, so "12." survives while typing, whereas the plain
 * row formats the stored number, 12.5 as $12.50. Leaving out onChange is what disables the field
 * for expenses not added by hand. A split expense has a parent, and then its own part and the
 * parent's amount share the row at half width each.
 */
const Amount = ({ detail }: Props) => {
  const { expense, fields, isEdit, isGroupDetails, parentExpense, totalAmount } = detail;
  const { setEditExpenseFields } = detail;
  return (
    <View style={itemStyles.sideBySide}>
      <DetailField
        title={parentExpense ? 'Split amount' : 'Total amount'}
        value={fields.amount}
        shown={CurrencyNumberFormat(isGroupDetails ? totalAmount : expense.current_amount)}
        isEdit={isEdit}
        onChange={expense.manually_added ? (amount) => setEditExpenseFields({ amount }) : undefined}
        type="CURRENCY"
        isHalfWidth={Boolean(parentExpense)}
      />
      {parentExpense ? (
        <DetailRow title="Total Amount" isHalfWidth>
          {CurrencyNumberFormat(parentExpense.current_amount)}
        </DetailRow>
      ) : null}
    </View>
  );
};

/**
 * Both numbers come ready from the detail object; with 100% usage, an expense of $45.60 shows
 * $45.60 as deductible.
 */
const BusinessUse = ({ detail }: Props) => (
  <View style={itemStyles.sideBySide}>
    <DetailRow title="Business usage" isHalfWidth>
      <ChangeLine
        value={`${detail.businessUsagePct}%`}
        label="Edit"
        onPress={() => detail.setIsBusinessUsageOpen(true)}
      />
    </DetailRow>
    <DetailRow title="Final deductible amount" isHalfWidth>
      {CurrencyNumberFormat(detail.deductibleAmount)}
    </DetailRow>
  </View>
);

/** All that is known of an expense; of a merchant's expenses, what the first of them says. */
export const DetailItems = ({ detail }: Props) => {
  const { expense, fields, isEdit, isGroupDetails, isSplittable, showIRSCategory } = detail;
  // A group has no usage row: the sheet behind it edits one expense, and the share shown would be
  // that of the first alone.
  const isShared = !isGroupDetails && hasBusinessUse(expense);
  // Optional rows vanish when they have nothing to say. An empty note is hidden too, but returns
  // in edit mode, as there would otherwise be no place to write the first one. Where a band
  // follows an optional row, it sits inside the same condition, so no two bands meet.
  return (
    <View>
      <DetailField
        title="Merchant Name (A.I. extracted)"
        value={expense.merchant_name}
        isEdit={isEdit}
      />
      {fields.note || isEdit ? (
        <DetailField
          title="Note"
          value={fields.note}
          isEdit={isEdit}
          onChange={(note) => detail.setEditExpenseFields({ note })}
          multiline
          placeholder="Add note"
        />
      ) : null}
      {expense.plaid_dirty_name ? (
        <DetailField
          title="Merchant Details (Bank statement)"
          value={expense.plaid_dirty_name}
          isEdit={isEdit}
          multiline
        />
      ) : null}
      <Account detail={detail} />
      <DateRow detail={detail} />
      <Band />
      <Amount detail={detail} />
      {isSplittable ? (
        <>
          <SplitEntry detail={detail} />
          <Band />
        </>
      ) : null}
      {showIRSCategory ? (
        <>
          <CategoryDetails detail={detail} />
          <Band />
        </>
      ) : null}
      {showIRSCategory && isShared ? (
        <>
          <BusinessUse detail={detail} />
          <Band />
        </>
      ) : null}
      {!isGroupDetails && expense.details ? (
        <>
          <DetailRow title="Transaction Type details">{expense.details}</DetailRow>
          <Band />
        </>
      ) : null}
      {expense.city ? (
        <>
          <DetailRow title="City">{expense.city}</DetailRow>
          <Band />
        </>
      ) : null}
    </View>
  );
};

const itemStyles = StyleSheet.create({
  sideBySide: { flexDirection: 'row' },
  field: { paddingHorizontal: 16, paddingVertical: 12 },
});
