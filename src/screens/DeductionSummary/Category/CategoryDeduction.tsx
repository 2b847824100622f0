/*
 * Shows a placeholder titled with the category that the route params name.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { ComingSoonFrame } from '@/common/ComingSoonFrame';
import { useAppNavigation } from '@/common/navigation/useAppNavigation';
import { Text } from '@/common/Text';
import { themeColor } from '@/common/theme';
import type { DeductionSummaryScreens } from '../flow';

/** Stands for the expenses behind one category. */
export const CategoryDeduction = () => {
  const navigation = useAppNavigation<DeductionSummaryScreens>();
  // The params are read without a fallback, so the route must be opened with selectedCategoryInfo.
  // Without it, reading the title would throw.
  const { params } = useRoute<RouteProp<DeductionSummaryScreens, 'CategoryDeduction'>>();
  return (
    <ComingSoonFrame
      onBack={navigation.goBack}
      title={params.selectedCategoryInfo.category_display_name}
    >
      <Text center color={themeColor.silver}>
        The expenses behind this deduction will be listed here.
      </Text>
    </ComingSoonFrame>
  );
};
