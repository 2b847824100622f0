/*
 * Explains in a bottom sheet how a category's total deduction was reached: the formula, if there
 * is one, then the amount classified and the business or interest shares that apply. The overlay
 * passes its figures straight on to the content inside the sheet, which runs through a fixed table
 * of shares and leaves out the ones without a value. Closing is reported through the change
 * handler, and whoever mounts the overlay decides how long it stays.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { CurrencyNumberFormatWithOrWithoutDec } from '@/constants/helpers/money';
import type { AverageShares, ItemizedDeductionRow } from '@/contract/records/summaries';
import { BottomSheetContext, DynamicBottomSheet } from '@/kit/BottomSheet';
import { PrimaryButton } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

/**
 * The order here is the order of the rows. A share that is added to the record shows up only once
 * it has an entry here, and the key type rejects a field that the record does not have.
 */
const SHARES: { field: keyof AverageShares; title: string; subtitle: string }[] = [
  {
    field: 'avg_home_pct',
    title: 'Home - Business use %',
    subtitle: 'Percentage of home used for business',
  },
  {
    field: 'avg_vehicle_pct',
    title: 'Vehicle - Business use %',
    subtitle: 'Percentage of vehicle used for business',
  },
  {
    field: 'avg_interest_pct',
    title: 'Loan interest portion %',
    subtitle: 'Portion of your loan payment (in percentage) that is interest',
  },
  {
    field: 'avg_phone_pct',
    title: 'Phone - Business use %',
    subtitle: 'Percentage of phone used for business',
  },
  {
    field: 'avg_internet_pct',
    title: 'Internet - Business use %',
    subtitle: 'Percentage of internet used for business',
  },
];

const Row = (props: { title: string; subtitle: string; value: string }) => (
  <View style={styles.row}>
    <View style={styles.texts}>
      <Text type="BASE" fontWeight="SemiBold">
        {props.title}
      </Text>
      <Text type="S" color={themeColor.silver}>
        {props.subtitle}
      </Text>
    </View>
    <Text type="BASE">{props.value}</Text>
  </View>
);

/**
 * The props of the content alone, kept apart from the handler of the sheet so that the overlay can
 * pass them on as a whole.
 */
type Figures = {
  categoryTxnData: AverageShares & Pick<ItemizedDeductionRow, 'formula'>;
  /** What was spent: the shares are those of this amount. */
  classified: number;
};

/**
 * A component of its own because a context is read from the nearest provider above: the same call
 * in TotalDeductionOverlay would run outside the sheet and miss what the sheet provides.
 */
const Breakdown = ({ categoryTxnData, classified }: Figures) => {
  const { close } = useContext(BottomSheetContext);
  const { formula } = categoryTxnData;
  return (
    <View style={styles.content}>
      {formula ? <Text color={themeColor.offWhite}>{formula}</Text> : null}
      <View style={styles.line} />
      <Row
        title="Expenses classified"
        subtitle="Total expenses classified as deductions"
        value={CurrencyNumberFormatWithOrWithoutDec(classified)}
      />
      {SHARES.map(({ field, title, subtitle }) => {
        const share = categoryTxnData[field];
        // A share of zero is left out just like a missing one, so a category that has only a phone
        // share shows one percentage row.
        if (!share) return null;
        // Shares are already percentages and are not multiplied by 100. Rounding to two decimals
        // and turning the text back into a number drops trailing zeros: 33.333 becomes 33.33%,
        // 45.5 stays 45.5% and 50 stays 50%.
        return <Row key={field} {...{ title, subtitle }} value={`${Number(share.toFixed(2))}%`} />;
      })}
      <View style={styles.line} />
      <Text type="S" color={themeColor.silver}>
        The percentage values can be changed from your tax profile.
      </Text>
      <PrimaryButton title="Got it!" onPress={close} />
    </View>
  );
};

type Props = Figures & { onChange: (isOpen: boolean) => void };

/** How a category's deduction came about, open for as long as it is mounted. */
export const TotalDeductionOverlay = ({ onChange, ...figures }: Props) => (
  <DynamicBottomSheet isVisible title="Total deductions" onChange={onChange}>
    <Breakdown {...figures} />
  </DynamicBottomSheet>
);

const styles = StyleSheet.create({
  content: { gap: 16, paddingTop: 8, paddingBottom: 16 },
  line: { height: 1, backgroundColor: themeColor.black70 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  texts: { flex: 1, gap: 2 },
});
