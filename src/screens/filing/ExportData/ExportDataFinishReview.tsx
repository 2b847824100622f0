/*
 * Fits the shared review into the export. Finishing it and skipping past its prompt both lead on
 * to the same next step.
 */
import { assetIndex } from '@/assets/images';
import { FinishReview } from '@/shared/FinishReview';
import { useExportData } from './useExportData';

export const ExportDataFinishReview = () => {
  const handleNext = useExportData();
  const goOn = () => handleNext('ExportDataFinishReview');
  return (
    <FinishReview
      currentFlow="ExportData"
      imageSource={assetIndex.creditCardBill}
      enablePromptOnSkip
      onDone={goOn}
      onSkipPrompt={goOn}
    />
  );
};
