/*
 * Holds two pages in one sheet: the parts of the estimated tax and the choice of a state. The
 * parent owns whether the sheet is open, while the page and the height are kept here. The states
 * open only once the residence is loaded, and a saved state brings new figures before the first
 * page returns.
 */
import { memo, useEffect, useState } from 'react';
import type { FinTrackerDetails } from '@/contract/records/finTracker';
import { BottomSheetStack } from '@/kit/BottomSheet';
import { SelectState } from '@/shared/UsStates';
import { useResidence } from '../hooks/useResidence';
import { TaxDetail } from './TaxDetail';

type Props = {
  /** 0 is open, -1 closed. */
  index: number;
  onChange: (index: number) => void;
  ytd: FinTrackerDetails['ytd'];
  stateTaxCase: string;
  appYear: number;
  reFetch: () => Promise<unknown>;
};

const PAGE = { TAXES: 0, STATES: 1 };
/**
 * Each list has a single height, so index 0 fits both. As constants they keep their identity, and
 * setting the same one again changes nothing.
 */
const LOW = [480];
const FULL = ['100%'];
const PAGE_SLIDES_MS = 350;
const LOG = { shortDesc: 'EstTaxYTD' };

/** How the estimated tax comes together, and the state it depends on. */
export const EstimatedTaxBottomSheet = memo((props: Props) => {
  const { index, onChange, ytd, stateTaxCase, appYear, reFetch } = props;
  const [page, setPage] = useState(PAGE.TAXES);
  const [heights, setHeights] = useState<(number | string)[]>(LOW);
  const residence = useResidence(appYear);

  // The cleanup drops a resize that is still waiting. If the page turns back after 200 ms, the
  // sheet never grows, and the new timer sets the low height again.
  useEffect(() => {
    // Growing and sliding at once would tear the page apart.
    const resize = () => setHeights(page === PAGE.STATES ? FULL : LOW);
    const timer = setTimeout(resize, PAGE_SLIDES_MS);
    return () => clearTimeout(timer);
  }, [page]);

  const openStates = async () => {
    if (await residence.load()) setPage(PAGE.STATES);
  };
  // After a failed save the states stay open for another try. The figures are awaited before the
  // page turns, so that it does not slide back to the old tax.
  const save = async (states: string[]) => {
    if (!(await residence.save(states))) return;
    await reFetch();
    setPage(PAGE.TAXES);
  };
  return (
    <BottomSheetStack
      index={index}
      snapPoints={heights}
      activeStackIndex={page}
      onStackIndexChange={setPage}
      onChange={onChange}
      onClose={() => setPage(PAGE.TAXES)}
      portalName="estimatedTax"
      logEvent={LOG}
    >
      <BottomSheetStack.Item title="More information">
        <TaxDetail
          ytd={ytd}
          isStateMissing={stateTaxCase === 'NO_STATE' || residence.isUnknown}
          state={residence.states[0]}
          onUpdateState={openStates}
        />
      </BottomSheetStack.Item>
      <BottomSheetStack.Item title="State of residence">
        <SelectState
          // Begins with the saved state, also when that arrives late.
          key={residence.states[0]}
          showTitle={false}
          showSelectedStateTags={false}
          isSingleSelect
          savedAnswer={residence.states}
          primaryButtonTitle="Select"
          handleOnPressPrimaryButton={save}
        />
      </BottomSheetStack.Item>
    </BottomSheetStack>
  );
});
