/*
 * Shows a fixed list of examples of deductible medical items. It reads nothing from the flow's
 * context and changes nothing; the texts stand in a constant and are drawn by two nested loops.
 */
import { StyleSheet, View } from 'react-native';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';

type MedicalItem = { itemName: string; subItemList?: readonly string[] };

/**
 * The names serve as React keys as well, so an item's name must be unique in the list, and a
 * sub-item's name within its item. An item without sub-items simply leaves the list out.
 */
const ITEMS: readonly MedicalItem[] = [
  { itemName: 'Hospitalization' },
  { itemName: 'Medical diagnosis and tests' },
  { itemName: 'Doctor consultations' },
  { itemName: 'Prescribed medication' },
  { itemName: 'All dental expenses' },
  { itemName: 'Counseling' },
  { itemName: 'Prescribed Massages' },
  { itemName: 'Prescribed Physical Therapy' },
  {
    itemName: 'Health improvement programs',
    subItemList: ['Prescribed weight loss program', 'Addiction ceasing programs etc'],
  },
];

/**
 * Goes back to whichever screen opened it, so it needs no knowledge of its place in the flow.
 */
export const MedicalItemsList = () => {
  const navigation = useAppNavigation();
  // Texts next to the bold words are written as strings in braces, because JSX drops spaces at
  // line ends and the words would run together.
  return (
    <VelmorScreen
      withBack
      withoutLogo
      scrollableChildren
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="Back"
      primaryButtonOnPress={() => navigation.goBack()}
    >
      <Text type="H6" fontWeight="SemiBold" accessibilityRole="header">
        Medical Expense items
      </Text>
      <Text style={itemStyles.rule}>
        {'All the '}
        <Text fontWeight="Bold">‘Unreimbursed prescribed’</Text>
        {' medical expenses are tax deductible.'}
      </Text>
      <View style={itemStyles.box}>
        <Text fontWeight="SemiBold" accessibilityRole="header" level={2}>
          Some Examples:
        </Text>
        {ITEMS.map(({ itemName, subItemList }) => (
          <View key={itemName} style={itemStyles.item}>
            <Text>{`• ${itemName}`}</Text>
            {subItemList?.map((name) => (
              <Text key={name} style={itemStyles.within}>{`• ${name}`}</Text>
            ))}
          </View>
        ))}
        <Text>
          {'if '}
          <Text fontWeight="Bold">unreimbursed</Text>
          {' are tax deductible.'}
        </Text>
      </View>
    </VelmorScreen>
  );
};

/**
 * The left margin sets sub-items in below their item, as both carry the same bullet.
 */
const itemStyles = StyleSheet.create({
  rule: { marginTop: 8, lineHeight: 24 },
  box: {
    gap: 12,
    marginVertical: 24,
    padding: 16,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: themeColor.black70,
  },
  item: { gap: 8 },
  within: { marginLeft: 20 },
});
