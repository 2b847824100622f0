/*
 * Runs a progress display, asks for the mortgages of the given accounts, and then shows one editor
 * page for each result. State decides the view in a fixed order: failure, still searching, none
 * found, pages. Saving moves forward and going back moves backward; past either end the person
 * leaves the flow.
 */
import { useState } from 'react';
import type { MortgageRecord } from '@/contract/records/mortgages';
import { useBackHandler } from '@/kit/hooks';
import { goTo } from '@/kit/navigation/goTo';
import type { ScreenProps } from '@/kit/navigation/types';
import { Pager } from '@/kit/Pager';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { postMortgagesFromPlaid } from '@/services/api/accounts';
import { setItemizedObsolete } from '@/services/transactions/loads';
import { SummaryFailure } from '@/shared/ExpenseSummary';
import { dispatch } from '@/store/storeRef';
import { NoMortgage } from './components/NoMortgage';
import { ProgressLoaderMortgage } from './components/ProgressLoaderMortgage';
import { MortgageEditor } from './EditMortgage';

/** Finds the mortgages of accounts that were just linked, and lets the person look through them. */
export const EnterPlaidMortgage = ({ navigation, route }: ScreenProps<'EditMortgagePlaid'>) => {
  const { mortgage_acc_ids = [], APP_FLOW } = route.params ?? {};
  // Undefined means there is no answer yet, while an empty array means the search found nothing;
  // each has its own view.
  const [mortgages, setMortgages] = useState<MortgageRecord[]>();
  const [hasFailed, setHasFailed] = useState(false);
  const [index, setIndex] = useState(0);

  const getMortgageDetailsFromPlaid = async () => {
    try {
      const { data } = await postMortgagesFromPlaid({ acc_ids: mortgage_acc_ids });
      // Found mortgages can alter the deductions, so the itemized data is marked before the pages
      // appear. An empty result leaves it alone.
      if (data.length > 0) dispatch(setItemizedObsolete());
      setMortgages(data);
    } catch {
      setHasFailed(true);
    }
  };

  const leave = () => {
    if (APP_FLOW) goTo(navigation, 'PossibleCards', { showHomeBtn: true });
    else goTo(navigation, 'Mortgage');
  };
  // From index 2 this goes to 1, and from 0 it leaves. The header and the back handler share it
  // once the pages are shown.
  const goBack = () => (index > 0 ? setIndex(index - 1) : leave());
  useBackHandler(goBack);

  // Retry only clears the flag. As mortgages is still undefined, the progress display mounts anew,
  // and its onDone sends the request again.
  if (hasFailed)
    return (
      <VelmorScreen screen="EditMortgagePlaid" withBack withoutLogo onBackPress={leave}>
        <SummaryFailure onRetry={() => setHasFailed(false)} />
      </VelmorScreen>
    );
  if (!mortgages)
    return (
      <VelmorScreen useNewBackground withBack withoutLogo onBackPress={leave}>
        <ProgressLoaderMortgage start={0} end={99} onDone={getMortgageDetailsFromPlaid} />
      </VelmorScreen>
    );
  if (mortgages.length === 0)
    return <NoMortgage navigation={navigation} APP_FLOW={APP_FLOW} onSkip={leave} />;

  // Each page reports its own index. If page 1 reports a save while page 0 is shown, 1 differs
  // from 0 and nothing moves.
  const onSave = (saved: number) => {
    // The person may have gone back while it was being saved.
    if (saved !== index) return;
    // With two mortgages, a save on index 0 leads to index 1, and a save on index 1 opens the
    // overview.
    if (index === mortgages.length - 1) goTo(navigation, 'Mortgage');
    else setIndex(index + 1);
  };
  return (
    <Pager
      items={mortgages}
      index={index}
      keyOf={({ id }) => id}
      renderPage={(details, page) => (
        <MortgageEditor
          details={details}
          navigation={navigation}
          from_plaid_fetch
          onSave={() => onSave(page)}
          onBackPress={goBack}
        />
      )}
    />
  );
};
