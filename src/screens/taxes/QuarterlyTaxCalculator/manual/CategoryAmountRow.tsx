import { StyleSheet, View } from 'react-native';
import { categoryItemData, type QtcManualEntryCategory } from '@/constants/quarterlyTax';
import { Text } from '@/kit/Text';
import { TextInputBox } from '@/kit/TextInputBox';
import { themeColor } from '@/kit/theme';

type Props = {
  category: QtcManualEntryCategory;
  amount: string;
  isShaded: boolean;
  onChange: (category: QtcManualEntryCategory, amount: string) => void;
};

export const CategoryAmountRow = ({ category, amount, isShaded, onChange }: Props) => {
  const label = categoryItemData[category];
  return (
    <View style={[rowStyles.row, isShaded && rowStyles.shaded]}>
      <Text type="S" style={rowStyles.label}>
        {label}
      </Text>
      <Text>$</Text>
      <TextInputBox
        type="CURRENCY"
        accessibilityLabel={label}
        isLeftIcon={false}
        placeholder="0.00"
        maxLength={11}
        returnKeyType="done"
        returnKeyLabel="done"
        value={amount}
        onChangeText={(text: string) => onChange(category, text)}
        wrapperStyles={rowStyles.field}
        containerStyles={rowStyles.box}
        inputStyles={rowStyles.input}
      />
    </View>
  );
};

const rowStyles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16, paddingVertical: 8 },
  shaded: { backgroundColor: themeColor.black90 },
  label: { flex: 1, marginRight: 12 },
  field: { width: 104, marginLeft: 4 },
  box: {
    minHeight: 32,
    paddingHorizontal: 4,
    borderWidth: 0,
    borderBottomWidth: 1,
    borderRadius: 0,
    backgroundColor: 'transparent',
  },
  input: { textAlign: 'center', backgroundColor: 'transparent' },
});
