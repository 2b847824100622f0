import { useContext } from 'react';
import { BottomSheetContext } from '@/kit/BottomSheet';
import { AskCPA } from '@/shared/CPAQuestion';
import { CPA_ACTION, type DeductionChoice } from '../data/deductionChoices';

type Props = { choice?: DeductionChoice; onChoose: (choice: DeductionChoice) => void };

/** The second page of the sheet: the question goes out together with the expense. */
export const AskCpaPage = ({ choice, onChoose }: Props) => {
  const { close } = useContext(BottomSheetContext);
  return (
    <AskCPA
      defaultCpaQueryValue={choice?.queryText}
      onDone={(queryText) => {
        onChoose({ value: CPA_ACTION, queryText });
        close?.();
      }}
    />
  );
};
