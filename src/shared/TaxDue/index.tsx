/*
 * Lays out one tax payment of a quarter: a picture on the left; payee, amount in whole dollars and
 * deadline on the right. The payee picks the heading, the picture and the amount from the same tax
 * result, so one component serves both federal and state taxes.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { wholeDollars } from '@/constants/helpers/money';
import type { QtcResult } from '@/contract/records/quarterlyTax';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { CachedImage } from '@/platform/images/CachedImage';

type Props = {
  /**
   * Also the start of a field name: 'state' reads state_quarterly_tax. Renaming a value here means
   * renaming the field it is joined to.
   */
  payee: 'federal' | 'state';
  taxes: Pick<
    QtcResult,
    | 'federal_quarterly_tax'
    | 'state_quarterly_tax'
    | 'usa_illustration'
    | 'state_illustration'
    | 'state_abbreviation'
  >;
  /**
   * Placed inside a Text, so it should be a string or nested text rather than a block of its own.
   */
  deadline: ReactNode;
};

/** What a quarter costs, to whom it goes and until when. */
export const TaxDue = ({ payee, taxes, deadline }: Props) => {
  const isFederal = payee === 'federal';
  // Without a picture the box stays empty but keeps its 100 by 100 place, so the texts do not
  // shift.
  const picture = isFederal ? taxes.usa_illustration : taxes.state_illustration;
  return (
    <View style={dueStyles.row}>
      <View style={dueStyles.picture}>
        {picture ? <CachedImage address={picture} style={dueStyles.image} /> : null}
      </View>
      <View style={dueStyles.texts}>
        <Text type="XS" color={themeColor.silver}>
          {isFederal ? 'FEDERAL TAXES' : `STATE (${taxes.state_abbreviation ?? ''}) TAXES`}
        </Text>
        <Text type="H6" fontWeight="SemiBold">
          {wholeDollars(taxes[`${payee}_quarterly_tax`])}
          <Text>{' to pay'}</Text>
        </Text>
        <Text type="S" color={themeColor.silver}>
          {'Deadline: '}
          {deadline}
        </Text>
      </View>
    </View>
  );
};

const dueStyles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  picture: { width: 100, minHeight: 100, alignItems: 'center', justifyContent: 'center' },
  image: { width: 88, height: 88 },
  texts: { flex: 1, gap: 4 },
});
