import type { LinkState } from './resolvePath';

/** Steps of the onboarding, and where a person must stand for their links to lead on. */
const STEPS: Record<string, readonly string[] | undefined> = {
  SelectAccount: ['SelectAccount'],
  PreFinicity: ['PreFinicity'],
  RtoNotificationRedirect: ['AnalyzingExpenses'],
  EmailSent: ['EmailSent', 'ConnectStatementsIntro'],
};

const WITHOUT_BANK = 'LinkLater';

/** What people without a bank reach from their own rows too. */
const SHARED_WITHOUT_BANK: readonly string[] = [
  'AccountDetails',
  'AppRateAndFeedback',
  'IncomeRemindersList',
  'velmor.ManageReminder.SetupMyReminder',
];

const placeWithoutBank = (name: string, screen?: string): LinkState => ({
  routes: [
    {
      name: WITHOUT_BANK,
      state: { routes: [{ name, ...(screen && { state: { routes: [{ name: screen }] } }) }] },
    },
  ],
});
/** Looks for newly analysed expenses by itself. */
const homeWithoutBank = placeWithoutBank('LinkLaterTabBarScreens', 'Home');

const OWN_WITHOUT_BANK: Record<string, LinkState | undefined> = {
  RecommendationEngine: placeWithoutBank('RecommendationEngine'),
  tabBarScreens: homeWithoutBank,
  EmailSent: homeWithoutBank,
  RtoNotificationRedirect: homeWithoutBank,
};

type Progress = { step?: string; levelsReached?: readonly string[] | '' };

/**
 * What a link opens before the onboarding is complete. Whatever else it leads to waits for the end;
 * only the link to a step that is not the person's own, or no longer, is over.
 */
export const duringOnboarding = (
  state: LinkState,
  { step = '', levelsReached }: Progress,
): LinkState | 'later' | 'never' => {
  const { name } = state.routes[state.routes.length - 1];
  if (step === WITHOUT_BANK) {
    const place = SHARED_WITHOUT_BANK.includes(name) ? state : OWN_WITHOUT_BANK[name];
    if (place) return place;
  }
  const steps = STEPS[name];
  if (!steps) return 'later';
  // Statements are awaited only by who has been told where to send them.
  const isAwaited = name !== 'EmailSent' || levelsReached?.includes(name);
  return isAwaited && steps.includes(step) ? state : 'never';
};
