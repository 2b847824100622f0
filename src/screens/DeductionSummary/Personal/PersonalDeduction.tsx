import { useAppNavigation } from '@/common/navigation/useAppNavigation';
import { VelmorScreen } from '@/common/VelmorScreen';

/** Itemized deductions against the standard deduction. */
export const PersonalDeduction = () => {
  const navigation = useAppNavigation();
  return (
    <VelmorScreen
      withBack
      onBackPress={navigation.goBack}
      withoutLogo
      middleTitle="Personal deductions"
    />
  );
};
