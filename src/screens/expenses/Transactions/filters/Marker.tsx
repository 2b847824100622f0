/*
 * Draws the small signs that go with filter chips and transaction rows. Chips choose theirs by the
 * icon name of a filter option, rows by the fields of the transaction. Both take their dots from
 * one table, so a colour changed there changes in the chips and the rows together.
 */
import { StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { BUCKET, CLASSIFICATION_STATUS } from '@/constants/classification';
import type { TransactionRecord } from '@/contract/records/transactions';
import { ICON_MAP, Icon, type IconType } from '@/kit/Icon';
import { themeColor } from '@/kit/theme';

/** The colours of the dots on chips and rows: the chips are the rows' legend. */
const DOTS: Record<string, object> = {
  income: { backgroundColor: themeColor.incomeViolet },
  non_income: { backgroundColor: themeColor.white },
  unclassified: { borderWidth: 1, borderColor: themeColor.black70 },
  later: { backgroundColor: themeColor.black70 },
};

/**
 * Asks for an own property, so that inherited names such as "toString" do not pass as icons.
 */
const isIconType = (name: string): name is IconType => Object.hasOwn(ICON_MAP, name);

/** In front of a chip's label. */
export const ChipMarker = ({ icon }: { icon?: string }) => {
  if (!icon) return null;
  // The dot names are tried first, then the two arrows, then the general icons; a name found
  // nowhere draws nothing.
  if (Object.hasOwn(DOTS, icon)) return <View style={[markerStyles.chipDot, DOTS[icon]]} />;
  if (icon === 'deposits') return <assetIndex.ArrowDownGreen width={20} height={20} />;
  if (icon === 'expenses') return <assetIndex.ArrowUpRed width={20} height={20} />;
  return isIconType(icon) ? <Icon type={icon} size="XXS" color={themeColor.velmorGreen} /> : null;
};

const { INCOME, NOT_INCOME, POSSIBLE_INCOME } = CLASSIFICATION_STATUS;

/**
 * The order matters: the later bucket wins over whatever the classification status says. A deposit
 * that fits no case yields undefined, and its marker is then an uncoloured view that still takes
 * up 14 by 14, which keeps the rows aligned.
 */
const dotOf = ({ bucket, classification_status }: TransactionRecord) => {
  if (bucket === BUCKET.LATER) return DOTS.later;
  if (classification_status === POSSIBLE_INCOME && bucket === BUCKET.NORMAL)
    return DOTS.unclassified;
  if (classification_status === INCOME) return DOTS.income;
  return classification_status === NOT_INCOME ? DOTS.non_income : undefined;
};

/** Where a deposit stands in its review. */
export const renderDepositMarker = (deposit: TransactionRecord) => (
  <View style={[markerStyles.rowDot, dotOf(deposit)]} />
);

/** Whether money came or went. */
export const renderDirectionMarker = ({ isDeposit }: TransactionRecord) => {
  // The variable needs its capital letter, because JSX reads a lower-case tag as a built-in
  // element.
  const Arrow = isDeposit ? assetIndex.ArrowDownGreen : assetIndex.ArrowUpRed;
  return <Arrow width={20} height={20} />;
};

const markerStyles = StyleSheet.create({
  chipDot: { width: 12, height: 12, borderRadius: 6, marginRight: 2 },
  rowDot: { width: 14, height: 14, borderRadius: 7 },
});
