import { type RouteProp, useRoute } from '@react-navigation/native';
import { useAppNavigation } from '@/common/navigation/useAppNavigation';
import { VelmorScreen } from '@/common/VelmorScreen';
import type { DeductionSummaryScreens } from '../flow';

/** The expenses behind one category. */
export const CategoryDeduction = () => {
  const navigation = useAppNavigation<DeductionSummaryScreens>();
  const { params } = useRoute<RouteProp<DeductionSummaryScreens, 'CategoryDeduction'>>();
  const { category_display_name } = params.selectedCategoryInfo;
  return (
    <VelmorScreen
      withBack
      onBackPress={navigation.goBack}
      withoutLogo
      middleTitle={category_display_name}
    />
  );
};
