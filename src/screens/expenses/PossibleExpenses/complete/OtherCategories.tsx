/*
 * Folds the smaller categories into one row with their count and sum, and lists them in a panel
 * when that row is pressed. The panel reuses SummaryView with the headings and info handler of the
 * surrounding table, so the rows look and log alike in both places. Whether the panel is open is
 * known only here.
 */
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { OverlayWithCard } from '@/kit/Overlay';
import { possibleSummaryStyles } from '@/kit/styles';
import { Text } from '@/kit/Text';
import { tappableArea, themeColor } from '@/kit/theme';
import type { SummaryViewRow } from './deductionSummary';
import { SummaryLine, SummaryView, type SummaryViewProps, summaryRowStyles } from './SummaryView';

/**
 * The headings and the info handler are picked from SummaryViewProps, so a change of their types
 * there reaches this component too.
 */
type Props = Pick<SummaryViewProps, 'topLeftText' | 'topRightText' | 'onPressInfo'> & {
  rows: readonly SummaryViewRow[];
  /**
   * Taken as given and never summed here; the caller has to pass the sum that belongs to rows.
   */
  total: number;
};

/** The row of the smaller categories, which opens the panel that lists them. */
export const OtherCategories = ({ rows, total, ...table }: Props) => {
  const [isOpen, setIsOpen] = useState(false);
  // Shared by the overlay's own closing and the button in the header, so both end in the same
  // state.
  const close = () => setIsOpen(false);
  // The separating line comes first because this row follows the main rows as the last field of
  // the same table.
  return (
    <>
      <SummaryLine />
      <Touchable onPress={() => setIsOpen(true)} style={summaryRowStyles.row}>
        <Icon type={Icon.TYPE.INFORMATION} color={themeColor.silver} />
        <View style={styles.texts}>
          <Text type="BASE">All other</Text>
          <Text type="S" color={themeColor.silver}>
            {`(${rows.length} more categories)`}
          </Text>
        </View>
        <Text type="BASE">{CurrencyNumberFormatNoDec(total)}</Text>
      </Touchable>
      <OverlayWithCard
        isOpen={isOpen}
        onClose={close}
        removePadding
        height="auto"
        customCardStyle={styles.panel}
      >
        <View style={styles.header}>
          <Touchable
            accessibilityLabel="Close"
            hitSlop={tappableArea.imgIcon}
            onPress={close}
            style={styles.close}
          >
            <Image source={assetIndex.whiteCloseCircle} style={styles.cross} />
          </Touchable>
          <Text
            center
            accessibilityRole="header"
            level={2}
            style={[possibleSummaryStyles.smallTitle, styles.title]}
          >
            All other IRS Categories
          </Text>
        </View>
        <ScrollView style={styles.list}>
          <SummaryView {...table} data={rows} containerStyle={styles.table} />
        </ScrollView>
      </OverlayWithCard>
    </>
  );
};

/**
 * The close button is positioned absolutely so that it doesn't push the title off centre. It ends
 * 44 points from the left (16 + 28), and the title starts at 56 (16 of padding + 40 of margin), so
 * they don't overlap. The list shrinks inside the panel's 85% limit and scrolls, while the header
 * stays.
 */
const styles = StyleSheet.create({
  texts: { flex: 1, gap: 2 },
  panel: {
    maxHeight: '85%',
    paddingBottom: 32,
  },
  header: { justifyContent: 'center', minHeight: 40, marginBottom: 8, paddingHorizontal: 16 },
  close: { position: 'absolute', left: 16, zIndex: 1 },
  cross: { width: 28, height: 28 },
  title: { marginHorizontal: 40 },
  list: { flexGrow: 0, flexShrink: 1 },
  table: { borderRadius: 0 },
});
