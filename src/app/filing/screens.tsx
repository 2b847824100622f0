/*
 * Joins the filing flow to the two tax profile editors by handing them over as props, which keeps
 * the flow free of imports from there.
 */
import type { ScreenProps, ScreensOf } from '@/kit/navigation/types';
import { FileTaxReturnStack } from '@/screens/filing/FileTaxReturn/FileTaxReturnStack';
import { MissingInformationStack } from '../taxProfile/MissingInformationStack';
import { ReviewTaxProfileStack } from '../taxProfile/ReviewTaxProfileStack';
import type { routes } from './routes';

const FileTaxReturn = (props: ScreenProps<'FileTaxReturn'>) => (
  <FileTaxReturnStack
    {...props}
    MissingInformation={MissingInformationStack}
    ReviewTaxProfile={ReviewTaxProfileStack}
  />
);

/** The filing shows the tax profile, but does not know its editors. */
export const screens: ScreensOf<typeof routes> = { FileTaxReturn };
