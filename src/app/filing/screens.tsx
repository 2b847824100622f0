import type { ScreenProps, ScreensOf } from '@/common/navigation/types';
import { FileTaxReturnStack } from '@/screens/FileTaxReturn/FileTaxReturnStack';
import { PlannedScreen } from '../RootStack/PlannedScreen';
import { ReviewTaxProfileStack } from '../taxProfile/ReviewTaxProfileStack';
import type { routes } from './routes';

const MissingInformation = () => (
  <PlannedScreen promise="What is still missing in your tax profile will be asked for here." />
);

const FileTaxReturn = (props: ScreenProps<'FileTaxReturn'>) => (
  <FileTaxReturnStack
    {...props}
    MissingInformation={MissingInformation}
    ReviewTaxProfile={ReviewTaxProfileStack}
  />
);

/** The filing shows the tax profile, but does not know its editors. */
export const screens: ScreensOf<typeof routes> = { FileTaxReturn };
