import { outermost } from '@/common/navigation/outermost';
import { useAppNavigation } from '@/common/navigation/useAppNavigation';
import { goBackToHome } from '@/constants/helpers/swipe';

/** A link may have opened the flow with nothing below: then the home follows. */
export const useGoBack = () => {
  const navigation = useAppNavigation();
  return () => {
    if (navigation.canGoBack()) navigation.goBack();
    else goBackToHome(outermost(navigation));
  };
};
