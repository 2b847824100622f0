/*
 * Groups the accepted deposits by category and shows them as a table or as a ring chart, whichever
 * the drop-down says. The card owns the view mode and the selected category; the chart only
 * reports the index that was chosen. The name and amount of the selected slice are drawn in the
 * hole of the ring, and for the slice Other a button there opens a sheet with its parts.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { INCOME_CATEGORIES } from '@/constants/categories';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import type { TransactionRecord } from '@/contract/records/transactions';
import { Touchable } from '@/kit/Buttons';
import { Card } from '@/kit/GraphCard';
import { DropDown } from '@/kit/GraphCard/DropDown';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor, themefonts } from '@/kit/theme';
import { logClickEvent } from '@/services/analytics/events';
import { groupByCategory } from '../data/categories';
import { CategoryTableOverlay } from './CategoryTableOverlay';
import { IncomeByCategoryTable } from './IncomeByCategoryTable';
import { IncomePie } from './IncomePie';

const CATEGORY_VIEW_MODES = { CHART: 'CHART', TABLE: 'TABLE' } as const;
type ViewMode = keyof typeof CATEGORY_VIEW_MODES;
const OPTIONS = Object.values(CATEGORY_VIEW_MODES).map((value) => ({ value, label: value }));

/**
 * The dots count towards the limit: a name of 25 characters stays whole, while one of 26 keeps its
 * first 22 and gets three dots.
 */
const LONGEST_NAME = 25;
const shorten = (name: string) =>
  name.length > LONGEST_NAME ? `${name.slice(0, LONGEST_NAME - 3)}...` : name;

const logPress = (short_desc: string, type: 'IMAGE' | 'SWITCH', text: string) =>
  logClickEvent({ short_desc, type: CLICK_EVENT_TYPE[type], text, screen: 'Incometracker' });

/** Each year needs a card of its own. */
export const IncomeByCategory = ({ incomeTxns }: { incomeTxns: TransactionRecord[] }) => {
  // Grouping runs again only when the list itself is another one, not when the mode or the
  // selection changes.
  const categories = useMemo(() => groupByCategory(incomeTxns), [incomeTxns]);
  const { slices, totalAmountByCategory, totalAmountByCategoryOnlyOther } = categories;
  const [mode, setMode] = useState<ViewMode>(CATEGORY_VIEW_MODES.TABLE);
  // The name is kept and not the index, because the slices can change places when deposits do. The
  // first slice is read without a check, so the card must not be mounted without income;
  // IncomeTracker sees to that. The starting value is used once per mount.
  const [selectedName, setSelectedName] = useState(slices[0].name);
  const [isOtherOpen, setIsOtherOpen] = useState(false);

  // A category can lose its deposits while another screen is in front.
  const found = slices.findIndex(({ name, amount }) => name === selectedName && amount !== 0);
  // With no match findIndex gives -1, which becomes 0, the first slice. The stored name is left
  // alone, so a category that gets deposits again is selected again.
  const selected = Math.max(found, 0);
  const { name, amount } = slices[selected];

  const handleTypeChange = (chosen: ViewMode) => {
    logPress('income_by_category', 'SWITCH', '');
    setMode(chosen);
  };
  // The index is valid only for the slices of this render, so it is turned into a name at once.
  const handleSelectKey = (index: number) => {
    logPress('pie_selection_income_by_category', 'IMAGE', slices[index].name);
    setSelectedName(slices[index].name);
  };
  // The sheet is mounted beside the two views and not inside the chart, so it does not depend on
  // which of them is shown.
  return (
    <Card>
      <View style={styles.header}>
        <Text
          type="XS"
          fontWeight="SemiBold"
          accessibilityRole="header"
          level={2}
          style={styles.title}
        >
          GROSS INCOME BY CATEGORY
        </Text>
        <DropDown value={mode} options={OPTIONS} onChange={handleTypeChange} />
      </View>
      {mode === CATEGORY_VIEW_MODES.TABLE ? (
        <View style={styles.table}>
          <IncomeByCategoryTable totalAmountByCategory={totalAmountByCategory} />
        </View>
      ) : (
        <IncomePie slices={slices} selected={selected} onSelect={handleSelectKey}>
          <View style={styles.category}>
            <Text fontSize={themefonts.font12} color={themeColor.silver} center style={styles.name}>
              {shorten(name)}
            </Text>
            {name === INCOME_CATEGORIES.Other ? (
              <Touchable
                accessibilityLabel="What belongs to Other"
                hitSlop={HIT_SLOP}
                onPress={() => setIsOtherOpen(true)}
              >
                <Icon type={Icon.TYPE.INFORMATION} size="XXS" color={themeColor.offWhite} />
              </Touchable>
            ) : null}
          </View>
          <Text fontSize={themefonts.font24} fontWeight="SemiBold">
            {CurrencyNumberFormatNoDec(amount)}
          </Text>
        </IncomePie>
      )}
      {isOtherOpen ? (
        <CategoryTableOverlay
          close={() => setIsOtherOpen(false)}
          totalAmountByCategoryOnlyOther={totalAmountByCategoryOnlyOther}
        />
      ) : null}
    </Card>
  );
};

/**
 * The icon is small; this widens the area that takes a press by 8 on each side.
 */
const HIT_SLOP = { top: 8, bottom: 8, left: 8, right: 8 };

/**
 * The row with the name lets touches through to what lies beneath and leaves the button pressable.
 * At 110 the name fits into the hole, which is 132 across where the selected slice reaches
 * furthest in.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1 },
  table: { marginTop: 24 },
  category: { flexDirection: 'row', alignItems: 'center', gap: 2, pointerEvents: 'box-none' },
  name: { maxWidth: 110 },
});
