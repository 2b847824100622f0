/*
 * Declares the three tax profile routes with their parameter types, and leaves the screens
 * themselves to a dynamic import, so that reading this table does not load them.
 */
import { commonNavigationScreenOptions as options } from '@/kit/navigation/options';
import { route } from '@/kit/navigation/route';
import type { FlowParams } from '@/kit/navigation/types';
import type {
  MissingInformationParams,
  ReviewTaxProfileParams,
  ReviewTaxProfileScreens,
  TaxProfileScreens,
} from '@/screens/taxes/TaxProfile/flow';

export const routes = {
  TaxProfile: route<FlowParams<TaxProfileScreens>>({ holdsScreens: true }),
  MissingInformation: route<MissingInformationParams>({ holdsScreens: true, options }),
  ReviewTaxProfile: route<FlowParams<ReviewTaxProfileScreens> | ReviewTaxProfileParams>({
    holdsScreens: true,
    options,
  }),
};

/**
 * The import stays inside the function, so nothing is loaded before the first call.
 */
export const load = () => import('./screens');
