import { commonNavigationScreenOptions as options } from '@/common/navigation/options';
import { route } from '@/common/navigation/route';
import type { FlowParams } from '@/common/navigation/types';
import type {
  MissingInformationParams,
  ReviewTaxProfileParams,
  ReviewTaxProfileScreens,
  TaxProfileScreens,
} from '@/screens/TaxProfile/flow';

export const routes = {
  TaxProfile: route<FlowParams<TaxProfileScreens>>({ holdsScreens: true }),
  MissingInformation: route<MissingInformationParams>({ holdsScreens: true, options }),
  ReviewTaxProfile: route<FlowParams<ReviewTaxProfileScreens> | ReviewTaxProfileParams>({
    holdsScreens: true,
    options,
  }),
};

export const load = () => import('./screens');
