/*
 * Tells that an extension moves the date for filing but not the one for paying. Both dates are
 * derived from TAX_FILING_YEAR, so they move along with it.
 */
import { format } from 'date-fns';
import { StyleSheet } from 'react-native';
import { getExtendedDeadlineOf, getFilingDeadlineOf } from '@/constants/helpers/taxDeadlines';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { TAX_FILING_YEAR } from '../data/vocabulary';

/**
 * Gives the month in full and the day without a leading zero or a year, as in "April 15".
 */
const dayOf = (deadline: Date) => format(deadline, 'MMMM d');

/** Whoever takes the extension for more time to pay owes interest. */
export const PaymentNote = () => (
  <Text type="S" center color={themeColor.silver} style={styles.note}>
    {`An extension gives you until ${dayOf(getExtendedDeadlineOf(TAX_FILING_YEAR))} to file, but not to pay: the taxes you owe are still due on ${dayOf(getFilingDeadlineOf(TAX_FILING_YEAR))}.`}
  </Text>
);

const styles = StyleSheet.create({ note: { marginVertical: 8 } });
