/*
 * Lists the categories behind the itemized deductions in two groups, told apart by display name.
 * Those in the state deductions set share one box under one total, and the others get a box each.
 * The figures and the way to a category's details come from the deduction summary context. A row
 * in the shared box logs and navigates in one handler, while CategoryBox is given the two as
 * separate props.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { Touchable } from '@/common/Buttons';
import { CategoryBox, type DeductionCategoryRow } from '@/common/ExpenseSummary';
import { Text } from '@/common/Text';
import { tappableArea, themeColor } from '@/common/theme';
import { stateDeductionsCategorySet } from '@/constants/categories';
import { wholeDollars } from '@/constants/helpers/money';
import { InfoOverlay } from '../components/InfoOverlay';
import { useDeductionSummaryContext } from '../DeductionSummaryContext';
import { getStateTaxRule } from '../data/taxRules';
import { logPress } from './logPress';

/**
 * The match is by display name, so the set has to spell the names exactly as the rows do. A name
 * that differs puts its row among the ordinary boxes.
 */
const isStateTax = ({ category_display_name }: DeductionCategoryRow) =>
  stateDeductionsCategorySet.has(category_display_name);

const logCategory = ({ category_display_name }: DeductionCategoryRow) =>
  logPress('categoryl2_selection_personal', category_display_name);

/** Their sum is limited, so they stand together. */
const StateAndLocalTaxes = ({ rows }: { rows: readonly DeductionCategoryRow[] }) => {
  // The heading shows tax_deductions as it comes and not a sum of the rows. As the sum is limited,
  // the rows may add up to more: 8,000 and 5,000 can stand under a total of 10,000.
  const { appYear, summaryItemizedData, goToCategoryDeduction } = useDeductionSummaryContext();
  // The overlay is mounted only while this is true. It receives the setter itself as onChange, so
  // it closes by passing false.
  const [isInfoOpen, setIsInfoOpen] = useState(false);
  // Title and text depend on the year, so both follow when the app year is switched.
  const rule = getStateTaxRule(appYear);
  const openInfo = () => {
    logPress('info_icon', '');
    setIsInfoOpen(true);
  };
  const open = (data: DeductionCategoryRow) => {
    logCategory(data);
    goToCategoryDeduction({ data });
  };
  return (
    <View style={styles.box}>
      <View style={styles.line}>
        <Text fontWeight="SemiBold">{rule.title}</Text>
        <Touchable
          accessibilityLabel={`About ${rule.title.toLowerCase()}`}
          hitSlop={tappableArea.imgIcon}
          onPress={openInfo}
        >
          <Image source={assetIndex.whiteIIcon} style={styles.icon} />
        </Touchable>
        <Text style={styles.total}>{wholeDollars(summaryItemizedData.tax_deductions)}</Text>
      </View>
      {rows.map((row) => (
        <Touchable
          key={row.category_display_name}
          onPress={() => open(row)}
          style={[styles.line, styles.row]}
        >
          <Text type="S" color={themeColor.offWhite} style={styles.name}>
            {row.category_display_name}
          </Text>
          <Text type="S">{wholeDollars(row.amount)}</Text>
          <Image source={assetIndex.rightHollowArrow} resizeMode="contain" style={styles.arrow} />
        </Touchable>
      ))}
      {isInfoOpen ? (
        <InfoOverlay title={rule.title} infoText={rule.text} onChange={setIsInfoOpen} />
      ) : null}
    </View>
  );
};

/** What makes up the itemized deductions. */
export const Itemized = () => {
  const { summaryItemizedData, goToCategoryDeduction } = useDeductionSummaryContext();
  // One predicate and its negation split the rows, so each lands in exactly one group. From A, B
  // and C with only B in the set, A and C get their boxes first and B follows in the shared one.
  // That box is rendered even if no row matches, with just its heading and total. Display names
  // serve as keys and must be unique within a group.
  const rows = summaryItemizedData.sch_a_category_wise_data;
  return (
    <>
      {rows
        .filter((row) => !isStateTax(row))
        .map((row) => (
          <CategoryBox
            key={row.category_display_name}
            data={row}
            onPress={() => logCategory(row)}
            goToCategoryDeduction={goToCategoryDeduction}
          />
        ))}
      <StateAndLocalTaxes rows={rows.filter(isStateTax)} />
    </>
  );
};

/**
 * The total's right margin of 32 is the arrow's width of 24 plus the gap of 8, so it lines up with
 * the row amounts, which have an arrow after them. The row style comes after line and lowers its
 * minimum height from 56 to 48.
 */
const styles = StyleSheet.create({
  box: {
    paddingLeft: 16,
    paddingRight: 8,
    borderWidth: 1,
    borderColor: themeColor.black80,
    borderRadius: 8,
    backgroundColor: themeColor.black90,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 56 },
  row: { minHeight: 48, borderTopWidth: 1, borderColor: themeColor.black80 },
  name: { flex: 1 },
  total: { marginLeft: 'auto', marginRight: 32 },
  icon: { width: 20, height: 20 },
  arrow: { width: 24, height: 24 },
});
