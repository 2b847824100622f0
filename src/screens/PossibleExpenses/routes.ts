import { commonNavigationScreenOptions } from '@/common/navigation/options';
import type { RouteRegistration } from '@/common/navigation/types';

export const routes: RouteRegistration[] = [
  {
    name: 'PossibleCards',
    load: () => import('./PossibleCont'),
    screenView: 'PossibleCards',
    options: commonNavigationScreenOptions,
    onFocus: ({ setImageRewardValue }) => setImageRewardValue(),
  },
  {
    name: 'LaterCardScreen',
    load: () => import('./LaterCardScreen'),
    screenView: 'LaterCardScreen',
    initialParams: { bucket: 'LATER' },
  },
];
