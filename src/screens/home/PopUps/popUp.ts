import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';
import { useEffect } from 'react';
import { useIsAttentionHeld } from '@/kit/Layers';
import { trackPopUpOpen } from '@/services/analytics/events';

export type PopUpSurroundings = {
  /** Of all screens; the pop-ups stand beside them. */
  navigation: Pick<
    NavigationContainerRef<ParamListBase>,
    'addListener' | 'dispatch' | 'getCurrentRoute' | 'getRootState' | 'isReady'
  >;
  /** Whether this version of the app has a screen for the path of a link. */
  hasScreenFor: (path: string) => boolean;
};

export type PopUpProps = PopUpSurroundings & {
  popUpId: string;
  /** It is this pop-up's turn. */
  visible: boolean;
  setVisible: (popUpId: string, wish: boolean) => void;
};

/** Asks for a turn as long as the pop-up has something to say, and reports each time it opens. */
export const usePopUp = (
  { popUpId, visible, setVisible }: PopUpProps,
  wish: boolean,
  short_desc: string,
) => {
  useEffect(() => {
    if (!wish) return;
    setVisible(popUpId, true);
    return () => setVisible(popUpId, false);
  }, [popUpId, wish, setVisible]);
  useEffect(() => {
    if (visible) trackPopUpOpen({ short_desc });
  }, [visible, short_desc]);
};

/** For a pop-up that can wait until nothing else is open. Once it shows, it stays. */
export const useCanInterrupt = ({ visible }: PopUpProps) => !useIsAttentionHeld() || visible;
