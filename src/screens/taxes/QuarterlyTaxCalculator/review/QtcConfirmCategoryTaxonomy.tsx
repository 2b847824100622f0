/*
 * Puts the shared confirmation of categories into the QTC flow: back is the navigator's own
 * goBack, while being done passes this screen's name to handleNext, so the shared screen needs no
 * knowledge of what follows.
 */
import { QTC_NAV_HEADER_TEXT } from '@/constants/quarterlyTax';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { ConfirmCategoryTaxonomy } from '@/shared/ConfirmCategoryTaxonomy';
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
