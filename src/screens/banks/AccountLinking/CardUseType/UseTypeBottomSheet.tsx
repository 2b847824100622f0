import { useContext, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomSheetContext, DynamicBottomSheet } from '@/kit/BottomSheet';
import { PrimaryButton } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor, themefonts } from '@/kit/theme';
import { trackDrawerOpen } from '@/services/analytics/events';

const EXPLANATIONS = [
  {
    heading: 'Business and personal expenses',
    description:
      'If expenses in the account are a mix of freelance work expenses and personal expenses.',
  },
  {
    heading: 'Business expenses only',
    description:
      "A.I. will assume all expenses in the account are deductible, since they're all related to your freelance work.",
  },
  {
    heading: 'Personal expenses only',
    description:
      'If none of the expenses in the account are related to freelance work, A.I. will only look for personal deduction categories in the account.',
  },
];

const Content = () => {
  const { close } = useContext(BottomSheetContext);
  useEffect(() => {
    trackDrawerOpen({ short_desc: 'BusinessPersonalExpensesDetailsDrawer' });
  }, []);
  return (
    <>
      {EXPLANATIONS.map(({ heading, description }) => (
        <View key={heading} style={styles.row}>
          <Icon type={Icon.TYPE.TICK} size={Icon.SIZES.XS} color={themeColor.velmorGreen} />
          <View style={styles.texts}>
            <Text fontWeight="SemiBold">{heading}</Text>
            <Text fontSize={themefonts.font14} color={themeColor.silver} style={styles.description}>
              {description}
            </Text>
          </View>
        </View>
      ))}
      <PrimaryButton title="Got it" onPress={() => close?.()} />
    </>
  );
};

export const UseTypeBottomSheet = ({ onClose }: { onClose: () => void }) => (
  <DynamicBottomSheet isVisible title="This account is used for" onClose={onClose}>
    <Content />
  </DynamicBottomSheet>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, marginBottom: 20 },
  texts: { flex: 1 },
  description: { marginTop: 4, lineHeight: 20 },
});
