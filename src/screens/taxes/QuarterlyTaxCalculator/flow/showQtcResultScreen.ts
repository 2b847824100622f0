import { goTo } from '@/kit/navigation/goTo';
import type { AppNavigation } from '@/kit/navigation/types';
import { dispatch } from '@/store/storeRef';
import { setQtcResult } from './actions';
import type { QtcResultParams } from './flow';

/** Estimates anew. Of the steps before, none is left to go back to. */
export const showQtcResultScreen = (navigation: AppNavigation, params?: QtcResultParams) => {
  dispatch(setQtcResult(null));
  goTo(navigation, 'QtcFlow', { state: { routes: [{ name: 'ShowQTCalculation', params }] } });
};
