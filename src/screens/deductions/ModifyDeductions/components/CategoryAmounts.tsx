/*
 * Header with two amounts side by side: what was spent under the category's name, and the
 * deductible part with an info button. It computes nothing; both numbers arrive ready and are only
 * formatted, and a press on the button goes back to the parent.
 */
import { StyleSheet, View } from 'react-native';
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import { GradientHeader } from '@/kit/GradientHeader';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { InfoButton } from './InfoButton';

/**
 * name is both the caption of the left amount and the subject of the info button's accessibility
 * label.
 */
type Props = { name: string; spent: number; deductible: number; onInfoPress: () => void };

export const CategoryAmounts = ({ name, spent, deductible, onInfoPress }: Props) => (
  <GradientHeader>
    <View style={styles.row}>
      <View style={styles.spent}>
        <Text type="S" color={themeColor.silver} numberOfLines={1}>
          {name}
        </Text>
        <Text type="L" fontWeight="SemiBold">
          {CurrencyNumberFormatNoDec(spent)}
        </Text>
      </View>
      <View>
        <Text type="S" color={themeColor.silver}>
          Deductible amount
        </Text>
        <View style={styles.deductible}>
          <Text type="L" fontWeight="SemiBold" color={themeColor.velmorGreen}>
            {CurrencyNumberFormatNoDec(deductible)}
          </Text>
          <InfoButton about={name} onPress={onInfoPress} />
        </View>
      </View>
    </View>
  </GradientHeader>
);

/**
 * Only the left part shrinks, so a long category name is cut to one line and the deductible amount
 * keeps its width.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  spent: { flexShrink: 1 },
  deductible: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
