import type { ScreensOf } from '@/kit/navigation/types';
import { MissingInformationStack } from './MissingInformationStack';
import { ReviewTaxProfileStack } from './ReviewTaxProfileStack';
import type { routes } from './routes';
import { TaxProfileStack } from './TaxProfileStack';

/** The flows that show the tax profile know its editors; the editors know no flow. */
export const screens: ScreensOf<typeof routes> = {
  TaxProfile: TaxProfileStack,
  MissingInformation: MissingInformationStack,
  ReviewTaxProfile: ReviewTaxProfileStack,
};
