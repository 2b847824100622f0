/*
 * Shows the tip of an IRS category in the middle of the available space. `IRSCategoryTip` chooses
 * by name: the mortgage category gets `MortgageTip` and its own `tax_tip` is not shown, while
 * other names get a `Card` that pops up when it mounts. The card holds the name, the tip and, if
 * there are some, examples of what is included.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, {
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { EXPENSE_CATEGORIES_V3 } from '@/constants/categories';
import type { IrsCategoryEntry } from '@/contract/records/categoryTaxonomy';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { MortgageTip } from './MortgageTip';

export type IRSCategoryTipProps = {
  cardDetails: Pick<IrsCategoryEntry, 'name' | 'tax_tip' | 'included'>;
  /** Income has its own colour. */
  isIncome?: boolean;
};

const GROWING = { duration: 600, easing: Easing.elastic(1) };

/**
 * Runs once per mount, as the shared value stays the same object between renders. `size` goes from
 * 0.5 to 1, which the interpolation turns into a scale from 0.75 to 1; a size of 0.75 gives 0.875.
 * The elastic easing passes 1 briefly, and the scale follows because `interpolate` extends past
 * its range by default.
 */
const usePopUp = () => {
  const size = useSharedValue(0.5);
  useEffect(() => {
    size.value = withTiming(1, GROWING);
  }, [size]);
  return useAnimatedStyle(() => ({
    transform: [{ scale: interpolate(size.value, [0, 0.5, 1], [0.5, 0.75, 1]) }],
  }));
};

const Card = ({ cardDetails, isIncome }: IRSCategoryTipProps) => {
  // A category without `included` counts as one with no examples, so the line and the list are
  // left out.
  const { name, tax_tip, included = [] } = cardDetails;
  // The sizes follow the window, also after a rotation: at 400 by 800 the card is 340 wide and at
  // most 480 high.
  const { width, height } = useWindowDimensions();
  const grown = usePopUp();
  const borderColor = isIncome ? themeColor.incomeViolet : themeColor.velmorGreen;
  return (
    <Animated.View
      testID="tipCard"
      style={[styles.card, { width: width * 0.85, maxHeight: height * 0.6, borderColor }, grown]}
    >
      <Text
        type="L"
        fontWeight="SemiBold"
        accessibilityRole="header"
        level={2}
        style={styles.besideBulb}
      >
        {name}
      </Text>
      <ScrollView style={[styles.tip, { maxHeight: height * 0.6 }]}>
        <Text type="BASE" color={themeColor.offWhite}>
          {tax_tip}
        </Text>
      </ScrollView>
      {included.length > 0 ? (
        <>
          <View style={styles.line} />
          <Text type="S" color={themeColor.silver}>
            {`${included.map((example) => `${example}, `).join('')}etc.`}
          </Text>
        </>
      ) : null}
      <View style={styles.bulb}>
        <Icon type={Icon.TYPE.BULB} size="M" color={themeColor.silver} />
      </View>
    </Animated.View>
  );
};

/** What falls under an IRS category. */
export const IRSCategoryTip = (props: IRSCategoryTipProps) => (
  <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.middle}>
    {props.cardDetails.name === EXPENSE_CATEGORIES_V3.Mortgage ? (
      <MortgageTip />
    ) : (
      <Card {...props} />
    )}
  </ScrollView>
);

/**
 * `middle` grows to the full height so that a short card is centred, yet a taller one can scroll.
 * `tip` may shrink, which leaves room for the heading and the examples. The bulb is positioned
 * absolutely and takes no space, so the heading keeps a margin beside it.
 */
const styles = StyleSheet.create({
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  card: {
    gap: 12,
    padding: 20,
    borderWidth: 1,
    borderRadius: 16,
    backgroundColor: themeColor.black90,
  },
  besideBulb: { marginRight: 40 },
  tip: { flexGrow: 0, flexShrink: 1 },
  line: { height: 1, backgroundColor: themeColor.black70 },
  bulb: { position: 'absolute', top: 16, right: 16 },
});
