/*
 * Lays out the texts of a recommendation card in one of two ways. The type `CLAIM_LESS_DEDUCTIONS`
 * gets a warning icon beside `l1` and shows no amount; other types show `l1` above the approximate
 * value. `useCardEntrance` is told whether the card is in front and supplies the animated styles
 * for both layouts.
 */
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { CurrencyNumberFormatWithOrWithoutDec } from '@/constants/helpers/money';
import type { LinkLaterRecommendation } from '@/contract/records/recommendations';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { RECOMMENDATION_TYPES, useCardEntrance } from '@/shared/TaxRecommendations';

type Props = { data: LinkLaterRecommendation; isInFront: boolean };

export const CardTexts = ({ data, isInFront }: Props) => {
  const { headerStyle, textStyle, warningStyle } = useCardEntrance(isInFront);
  const { l1, l2, l3 } = data.card_content;
  // Shared by both layouts. The value layout puts it in an animated view, while in the warning
  // layout the icon alone is animated.
  const lower = (
    <>
      <Text type="S" center>
        {l2}
      </Text>
      <Text type="L" fontWeight="Bold" center>
        {l3}
      </Text>
    </>
  );
  // In the value layout a number goes through the money formatter, while a string is shown as it
  // came behind a dollar sign: '1,200' becomes '$1,200'.
  return data.type === RECOMMENDATION_TYPES.CLAIM_LESS_DEDUCTIONS ? (
    <View style={styles.warning}>
      <View style={styles.heading}>
        <Animated.View style={warningStyle}>
          <Icon type="WARNING_FILLED" color={themeColor.velmorYellow} />
        </Animated.View>
        <Text type="H5" fontWeight="Bold" center style={styles.title}>
          {l1}
        </Text>
      </View>
      {lower}
    </View>
  ) : (
    <View style={styles.value}>
      <Animated.View style={headerStyle}>
        <Text type="S" center>
          {l1}
        </Text>
        <Text type="H4" fontWeight="Bold" center>
          {typeof data.approx_value === 'number'
            ? CurrencyNumberFormatWithOrWithoutDec(data.approx_value)
            : `$${data.approx_value ?? ''}`}
        </Text>
      </Animated.View>
      <Animated.View style={[styles.lower, textStyle]}>{lower}</Animated.View>
    </View>
  );
};

/**
 * `minHeight` reserves 46 for the lower texts even when they are short. `flexShrink` lets a long
 * warning title wrap beside its icon instead of running out of the row.
 */
const styles = StyleSheet.create({
  value: { marginTop: 24, marginBottom: 36 },
  lower: { minHeight: 46, marginTop: 8 },
  warning: { marginTop: 24, marginBottom: 64 },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    marginBottom: 8,
  },
  title: { flexShrink: 1 },
});
