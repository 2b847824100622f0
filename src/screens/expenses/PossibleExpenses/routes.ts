/*
 * Declares the routes of this flow, each with the type of its params and the settings that its
 * screen opens with. The screens themselves are reached through a dynamic import, and the params
 * type of `PossibleCards` is imported as a type alone, so reading this table does not load the
 * code of any screen.
 */
import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import type { Bucket } from '@/constants/classification';
import { commonNavigationScreenOptions } from '@/kit/navigation/options';
import { route } from '@/kit/navigation/route';
import type { PossibleCardsParams } from './hooks/usePossibleCards';

export const routes = {
  PossibleCards: route<PossibleCardsParams | undefined>({
    screenView: 'PossibleCards',
    options: commonNavigationScreenOptions,
    onFocus: ({ setImageRewardValue }) => setImageRewardValue(),
  }),
  LaterScreen: route<
    | {
        /** Told when nothing is left to review. */
        onDoneReview?: (navigation: NavigationProp<ParamListBase>) => void;
      }
    | undefined
  >({ screenView: 'LaterScreen' }),
  LaterCardScreen: route<{ merchant_name: string; bucket: Bucket }>({
    screenView: 'LaterCardScreen',
    initialParams: { bucket: 'LATER' },
  }),
  BusinessDeductionSummary: route({ screenView: 'BusinessDeductionSummary' }),
  StandardDeduction: route({ screenView: 'standdeduction' }),
  ItemizedScreen: route<
    | {
        /** The way on leads to where these deductions are entered. */
        goToTaxProfile?: boolean;
      }
    | undefined
  >({ screenView: 'schadedscreen' }),
};

/**
 * Imports on call: the screen modules are evaluated when this first runs, not when the table is
 * read.
 */
export const load = () => import('./screens');
