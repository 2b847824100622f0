/*
 * Wraps the shared category confirmation for use within the quarterly tax flow. Going back is
 * plain stack navigation, while finishing goes through the flow context's handleNext, which is
 * told the route name of this screen.
 */
import { ConfirmCategoryTaxonomy } from '@/common/ConfirmCategoryTaxonomy';
import { useAppNavigation } from '@/common/navigation/useAppNavigation';
import { QTC_NAV_HEADER_TEXT } from '@/constants/quarterlyTax';
import type { QtcScreens } from '../flow/flow';
import { useQtcFlowContext } from '../flow/QtcFlowContext';

export const QtcConfirmCategoryTaxonomy = () => {
  const navigation = useAppNavigation<QtcScreens>();
  const { handleNext } = useQtcFlowContext();
  return (
    <ConfirmCategoryTaxonomy
      featureTitle={QTC_NAV_HEADER_TEXT}
      flow="QtcFlow"
      onBackPress={navigation.goBack}
      onDone={() => handleNext(navigation, 'QtcConfirmCategoryTaxonomy')}
    />
  );
};
