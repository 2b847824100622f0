import { useEffect, useState } from 'react';
import { idle } from '@/platform/idle';
import type { PopUpManager } from '@/screens/home/PopUps/PopUpManager';
import { resolvePath } from '../links/resolvePath';
import type { AppFields } from './fields';

type Props = { app: AppFields; navigation: Parameters<typeof PopUpManager>[0]['navigation'] };

const hasScreenFor = (path: string) => Boolean(resolvePath(path));

/** The pop-ups' code leaves the way to the first screen free. */
export const PopUps = ({ app, navigation }: Props) => {
  const [Manager, setManager] = useState<typeof PopUpManager>();
  useEffect(() => {
    const load = async () => {
      await app.firstPaint.fired;
      await idle();
      const code = await import('@/screens/home/PopUps/PopUpManager');
      setManager(() => code.PopUpManager);
    };
    // The app does without them until its next start.
    load().catch(() => undefined);
  }, [app]);
  return Manager ? <Manager navigation={navigation} hasScreenFor={hasScreenFor} /> : null;
};
