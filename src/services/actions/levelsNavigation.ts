import type { AppRouteName } from '@/constants/routeNames';
import { getAllReachedLevels } from '@/services/api/levels';
import { setGoToOnboardingQuestionsInWebview } from '@/store/slices/app';
import { dispatch, getState } from '@/store/storeRef';

import { isWebviewPreSignupExperiment, shouldShowSwipeTutorial } from './levelsConditions';

/** Who may open a screen during onboarding: a route, or a state with a name of the machine's own. */
export type Opener = AppRouteName | 'LoginComp' | 'PlaidComp';
export type BackEvent = `BACK_TO_${Uppercase<Opener>}`;

/** The event with which a screen returns to the one that opened it. */
export const getPrevScreenEvent = (opener: Opener) =>
  `BACK_TO_${opener}`.toUpperCase() as BackEvent;

export const getPossibleEventsForPrevScreen = <T>(
  targetOfScreen: Partial<Record<Opener, T>>,
): Partial<Record<BackEvent, T>> =>
  Object.fromEntries(
    Object.entries(targetOfScreen).map(([name, target]) => [
      getPrevScreenEvent(name as Opener),
      target,
    ]),
  );

/** Without a reply the levels known on the device stay as they are. */
export const restoreLevelsReached = async (
  onRestored: (levels: string[]) => void,
): Promise<string[] | null> => {
  try {
    const levels = await getAllReachedLevels();
    onRestored(levels);
    return levels;
  } catch {
    return null;
  }
};

export const shouldGoToOnboardingQuestionInWebview = (
  send: (event: 'GO_TO_WEBVIEW_ONBOARDING_QUESTIONS') => void,
): boolean => {
  if (!isWebviewPreSignupExperiment(getState().bucketInfo.preSignupBucketId)) return false;
  dispatch(setGoToOnboardingQuestionsInWebview(true));
  send('GO_TO_WEBVIEW_ONBOARDING_QUESTIONS');
  return true;
};

type CardsParams = NonNullable<ReactNavigation.RootParamList['PossibleCards']>;
type OpenCards = (name: 'PossibleCards', params: CardsParams) => void;
type Navigation = {
  navigate: (name: 'ExpenseCardTutorial') => void;
  push: OpenCards;
  replace: OpenCards;
};

export const navigateToPossibleCards = ({
  navigation,
  replace = false,
  showHomeBtn = true,
  ...params
}: CardsParams & { navigation: Navigation; replace?: boolean }): void => {
  if (shouldShowSwipeTutorial()) {
    navigation.navigate('ExpenseCardTutorial');
    return;
  }
  const open = replace ? navigation.replace : navigation.push;
  open('PossibleCards', { showHomeBtn, ...params });
};
