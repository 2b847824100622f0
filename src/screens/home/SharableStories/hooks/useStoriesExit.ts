import { goTo } from '@/kit/navigation/goTo';
import { leaveForHome } from '@/kit/navigation/leaveForHome';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { useGoBack } from '@/kit/navigation/useGoBack';
import { exitOf } from '../data/exit';

/** The ways out of the stories, which depend on where they were opened. */
export const useStoriesExit = (entryPoint: string | undefined) => {
  const navigation = useAppNavigation();
  const goBack = useGoBack();
  const exit = exitOf(entryPoint);
  /** After the last story. */
  const finish = () => {
    if (exit === 'PossibleCards') goTo(navigation, exit);
    else leaveForHome(navigation);
  };
  return { goBack, finish, close: exit ? finish : goBack };
};
