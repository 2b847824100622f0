/*
 * Registers the three tax profile routes; MissingInformation and ReviewTaxProfile take the shared
 * navigation options, while TaxProfile sets none.
 */
import { commonNavigationScreenOptions } from '@/common/navigation/options';
import type { RouteRegistration } from '@/common/navigation/types';

export const taxProfileRoutes: RouteRegistration[] = [
  { name: 'TaxProfile' },
  { name: 'MissingInformation', options: commonNavigationScreenOptions },
  { name: 'ReviewTaxProfile', options: commonNavigationScreenOptions },
];
