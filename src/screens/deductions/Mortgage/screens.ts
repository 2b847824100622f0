/*
 * Ties each route name to its component, checked against `routes`; `EditMortgagePlaid` is the one
 * whose component has another name.
 */
import type { ScreensOf } from '@/kit/navigation/types';
import { EditMortgage } from './EditMortgage';
import { EnterMortgageDetails } from './EnterMortgageDetails';
import { EnterPlaidMortgage } from './EnterPlaidMortgage';
import { Mortgage } from './Mortgage';
import type { routes } from './routes';

export const screens: ScreensOf<typeof routes> = {
  Mortgage,
  EnterMortgageDetails,
  EditMortgage,
  EditMortgagePlaid: EnterPlaidMortgage,
};
