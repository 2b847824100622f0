import { commonNavigationScreenOptions as options } from '@/common/navigation/options';
import { route } from '@/common/navigation/route';
import type { FlowParams } from '@/common/navigation/types';
import type { FileTaxScreens } from '@/screens/FileTaxReturn/flow';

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
