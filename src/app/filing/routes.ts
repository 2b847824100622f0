/*
 * Declares the filing route apart from its screens, whose code is imported only when `load` is
 * called. Its parameters either address an inner screen or report a linked bank.
 */
import { commonNavigationScreenOptions as options } from '@/kit/navigation/options';
import { route } from '@/kit/navigation/route';
import type { FlowParams } from '@/kit/navigation/types';
import type { FileTaxScreens } from '@/screens/filing/FileTaxReturn/flow';

export const routes = {
  FileTaxReturn: route<
    | FlowParams<FileTaxScreens>
    | {
        /** A bank was linked for the filing. */
        doneLinkNewAccount: boolean;
      }
  >({ holdsScreens: true, options }),
};

export const load = () => import('./screens');
