/*
 * Shows a placeholder for the personal deductions, with a way back.
 */
import { ComingSoonFrame } from '@/common/ComingSoonFrame';
import { useAppNavigation } from '@/common/navigation/useAppNavigation';
import { Text } from '@/common/Text';
import { themeColor } from '@/common/theme';

/** Stands for the comparison of itemized and standard deduction. */
export const PersonalDeduction = () => {
  // No check is made for a screen below, so this one expects to be opened from another.
  const navigation = useAppNavigation();
  return (
    <ComingSoonFrame onBack={navigation.goBack} title="Personal deductions">
      <Text center color={themeColor.silver}>
        Your itemized deductions will be compared with the standard deduction here.
      </Text>
    </ComingSoonFrame>
  );
};
