/*
 * Lays out a fixed text about mortgage interest, with a note on itemized deductions below it. It
 * takes no props: `IRSCategoryTip` shows it when the category's name equals the same constant that
 * is the heading here.
 */
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { EXPENSE_CATEGORIES_V3 } from '@/constants/categories';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

/**
 * The template literal keeps its blank line, which parts the two paragraphs on the screen. As
 * plain JSX text the lines would run together.
 */
const WHAT_COUNTS = `You can deduct the interest you pay on your mortgage.

Mortgage interest can be deducted on loans up to $750,000 made after Dec. 15, 2017, or up to $1,000,000 on loans made before Dec. 15, 2017`;

/** Mortgages have limits of their own, which the tip of their category does not tell. */
export const MortgageTip = () => (
  <View style={styles.column}>
    <Text type="L" fontWeight="SemiBold" center accessibilityRole="header" level={2}>
      {EXPENSE_CATEGORIES_V3.Mortgage}
    </Text>
    <Text type="S" center color={themeColor.silver}>
      {'(Categorized as itemized \ndeductions by the IRS)'}
    </Text>
    <Text type="BASE" center>
      {WHAT_COUNTS}
    </Text>
    <View style={styles.box}>
      <Image source={assetIndex.invoice} resizeMode="contain" style={styles.picture} />
      <Text type="S" style={styles.advice}>
        A.I. will tell you whether you can save more with itemized deductions or the standard
        deduction.
      </Text>
    </View>
  </View>
);

/**
 * `advice` takes the width the picture leaves, so its text wraps inside the box.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 16 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    borderRadius: 12,
    backgroundColor: themeColor.black90,
  },
  picture: { width: 56, height: 56 },
  advice: { flex: 1 },
});
