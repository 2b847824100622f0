/*
 * Fits the shared category confirmation into the export; once it is done, `useExportData` picks
 * the next step.
 */
import { ConfirmCategoryTaxonomy } from '@/shared/ConfirmCategoryTaxonomy';
import { useExportData } from './useExportData';

export const ExportDataConfirmCategoryTaxonomy = () => {
  const handleNext = useExportData();
  return (
    <ConfirmCategoryTaxonomy
      featureTitle="Export data"
      onDone={() => handleNext('ExportDataConfirmCategoryTaxonomy')}
    />
  );
};
