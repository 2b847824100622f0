import { CommonActions } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useEffectEvent } from '@/platform/effectEvent';
import { isCallKnown } from '../data/calls';
import { loadCpaCenter } from '../data/loadCpaCenter';
import type { CenterProps } from '../flow';
import { useCpaCenter } from './useCpaCenter';

/** Takes the route out, also from below others. */
const remove = ({ navigation, route: { key } }: CenterProps<'CpaCenterCallStatus'>) => {
  const state = navigation.getState();
  const routes = state.routes.filter((route) => route.key !== key);
  navigation.dispatch(
    CommonActions.reset(
      routes.length > 0
        ? { ...state, routes, index: routes.length - 1 }
        : { routes: [{ name: 'CpaMessageCenter' }] },
    ),
  );
};

/** The booked call, which a link may find unloaded. Where there is none, the screen has no business. */
export const useKnownCall = (screen: CenterProps<'CpaCenterCallStatus'>, isWanted: boolean) => {
  const { cpaCallData: call } = useCpaCenter();
  const isKnown = isCallKnown(call);
  // A stack that is only just opening forgets what its first screen does to it, so that one waits too.
  const [state, setState] = useState(isKnown && isWanted ? 'loaded' : 'loading');

  const load = useEffectEvent(() => {
    if (state !== 'loading') return;
    loadCpaCenter().then(
      () => setState('loaded'),
      () => setState('failed'),
    );
  });
  useEffect(() => load(), []);

  const isUseless = state === 'loaded' && !(isKnown && isWanted);
  const leaveIfUseless = useEffectEvent(() => {
    if (isUseless) remove(screen);
  });
  useEffect(() => leaveIfUseless(), [isUseless]);
  return { call: isWanted && isKnown ? call : undefined, hasFailed: state === 'failed' };
};
