/*
 * Scrolling list of expenses whose rows can't be pressed or ticked. The caller passes the records
 * and three functions that turn a record into text, so the list knows nothing about formats. Every
 * row is rendered at once, without recycling.
 */
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import type { TransactionRecord } from '@/contract/records/transactions';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { ScreenScroll } from '@/kit/VelmorScreen';

/**
 * Called for each row during rendering, so it should be quick and free of side effects.
 */
type RowText = (expense: TransactionRecord) => string;
type Props = {
  /**
   * Ids must be unique, as they are the row keys.
   */
  items: readonly TransactionRecord[];
  getLeftTitle: RowText;
  getLeftSubtitle: RowText;
  getRightTitle: RowText;
};

/** Expenses to look at, and no more. */
export const TransactionList = ({ items, ...texts }: Props) => (
  <ScreenScroll contentContainerStyle={styles.list}>
    {items.map((item) => (
      <View key={item.id} style={styles.row}>
        <Image source={assetIndex.solidChecked} accessible={false} style={styles.mark} />
        <View style={styles.texts}>
          <Text numberOfLines={2}>{texts.getLeftTitle(item)}</Text>
          <Text type="S" color={themeColor.silver}>
            {texts.getLeftSubtitle(item)}
          </Text>
        </View>
        <Text color={themeColor.velmorGreen}>{texts.getRightTitle(item)}</Text>
      </View>
    ))}
  </ScreenScroll>
);

/**
 * The texts take the free width between mark and amount, so long titles wrap.
 */
const styles = StyleSheet.create({
  list: { paddingBottom: 16 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: themeColor.black80,
  },
  mark: { width: 24, height: 24 },
  texts: { flex: 1, gap: 2 },
});
