import { StyleSheet, View } from 'react-native';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

type Props = {
  title?: string;
  subtitle?: string;
  /** At the end of the row, with the category below. */
  amount?: string;
  category?: string;
};

/** A row's texts in two lines. An amount without a category stands between them. */
export const RowTexts = ({ title, subtitle, amount, category }: Props) => {
  const sum = amount === undefined ? null : <Text type="BASE">{amount}</Text>;
  return (
    <>
      <View style={textStyles.lines}>
        <View style={textStyles.line}>
          <Text type="BASE" numberOfLines={1} style={textStyles.title}>
            {title}
          </Text>
          {category ? sum : null}
        </View>
        {subtitle || category ? (
          <View style={textStyles.line}>
            <Text type="S" numberOfLines={1} color={themeColor.silver}>
              {subtitle}
            </Text>
            {category ? (
              <Text
                type="S"
                numberOfLines={1}
                color={themeColor.silver}
                style={textStyles.category}
              >
                {category}
              </Text>
            ) : null}
          </View>
        ) : null}
      </View>
      {category ? null : sum}
    </>
  );
};

const textStyles = StyleSheet.create({
  lines: { flex: 1 },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  title: { flex: 1 },
  category: { maxWidth: '60%', textAlign: 'right' },
});
