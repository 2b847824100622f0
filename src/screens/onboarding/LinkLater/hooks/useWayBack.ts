import { useBackHandler } from '@/kit/hooks';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import type { LinkLaterScreens } from '../flow';

/** Leaves a screen of the mode, by the back key too; a link may have opened it with nothing below. */
export const useWayBack = () => {
  const navigation = useAppNavigation<LinkLaterScreens>();
  const leave = () => {
    if (navigation.canGoBack()) navigation.goBack();
    else navigation.replace('LinkLaterTabBarScreens');
  };
  useBackHandler(leave);
  return leave;
};
