import type { FilingNavigation } from '../flow';

/** Leaves nothing of the filing open but its status. `navigation` is that of one of its steps. */
export const navigateToTaxProgressScreen = (navigation: Pick<FilingNavigation, 'reset'>) =>
  navigation.reset({ index: 0, routes: [{ name: 'FileTaxProgressStatus' }] });
