/*
 * Hands the filing flow's title to the shared category confirmation and turns its done callback
 * into a primary button click for this step, so the next screen is left to the filing navigation.
 */
import { ConfirmCategoryTaxonomy } from '@/shared/ConfirmCategoryTaxonomy';
import { SCREEN_EVENT } from '../data/vocabulary';
import { useFileTaxReturnContext } from '../FileTaxReturnContext';
import type { StepProps } from '../flow';

export const FileTaxConfirmCategoryTaxonomy = ({
  navigation,
}: StepProps<'FileTaxConfirmCategoryTaxonomy'>) => {
  const { useFileTaxNavigation } = useFileTaxReturnContext();
  const sendFilingEvent = useFileTaxNavigation(navigation, 'FileTaxConfirmCategoryTaxonomy');
  return (
    <ConfirmCategoryTaxonomy
      featureTitle="File taxes"
      onDone={() => sendFilingEvent(SCREEN_EVENT.PRIMARY_BUTTON_CLICK)}
    />
  );
};
