import { StyleSheet, View } from 'react-native';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

type Props = {
  title?: string;
  subtitle?: string;
  /** At the end of the row. */
  amount?: string;
  /** Below the amount. */
  category?: string;
};

/**
 * A row's texts, each on one line. The lines share their widths apart from each other, so that a long
 * category cuts no name short; yet people hear of the amount together with its category.
 */
export const RowTexts = ({ title, subtitle, amount, category }: Props) => {
  const hasTwoLines = Boolean(subtitle || category);
  return (
    <View style={[textStyles.row, hasTwoLines && textStyles.twoLines]}>
      <Text type="BASE" numberOfLines={1} style={textStyles.title}>
        {title}
      </Text>
      {subtitle ? (
        <Text
          type="S"
          numberOfLines={1}
          color={themeColor.silver}
          style={[textStyles.subtitle, category ? textStyles.besideCategory : undefined]}
        >
          {subtitle}
        </Text>
      ) : null}
      {amount === undefined ? null : (
        <Text type="BASE" style={hasTwoLines && !category && textStyles.between}>
          {amount}
        </Text>
      )}
      {category ? (
        <Text type="S" numberOfLines={1} color={themeColor.silver} style={textStyles.category}>
          {category}
        </Text>
      ) : null}
    </View>
  );
};

const SECOND_LINE = 20;

const textStyles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', gap: 12 },
  twoLines: { paddingBottom: SECOND_LINE },
  title: { flex: 1 },
  subtitle: { position: 'absolute', bottom: 0, left: 0, maxWidth: '100%' },
  besideCategory: { maxWidth: '40%', paddingRight: 6 },
  between: { top: SECOND_LINE / 2 },
  category: { position: 'absolute', bottom: 0, right: 0, maxWidth: '60%', textAlign: 'right' },
});
