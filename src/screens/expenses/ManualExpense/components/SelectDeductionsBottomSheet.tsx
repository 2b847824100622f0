/*
 * Puts the two pages of the deduction question into one bottom sheet and keeps track of which is
 * shown. The first page can move on to the second, and both report through the same onChoose.
 */
import { useState } from 'react';
import { BottomSheetStack } from '@/kit/BottomSheet';
import type { DeductionChoice } from '../data/deductionChoices';
import { AskCpaPage } from './AskCpaPage';
import { IsThisDeduction } from './IsThisDeduction';

/**
 * The numbers are the positions of the items in the stack below, so reordering the items means
 * changing these too.
 */
export const PAGE = { CHOICE: 0, QUESTION: 1 } as const;
type Page = (typeof PAGE)[keyof typeof PAGE];

type Props = {
  firstPage: Page;
  choice?: DeductionChoice;
  onChoose: (choice: DeductionChoice) => void;
  onClose: () => void;
};

const HEIGHT = [420];

export const SelectDeductionsBottomSheet = ({ firstPage, choice, onChoose, onClose }: Props) => {
  // The prop counts on mounting alone; the caller unmounts the sheet on close, so each opening
  // starts on the page asked for.
  const [page, setPage] = useState<number>(firstPage);
  return (
    <BottomSheetStack
      index={0}
      snapPoints={HEIGHT}
      activeStackIndex={page}
      onStackIndexChange={setPage}
      portalName="selectDeduction"
      onClose={onClose}
    >
      <BottomSheetStack.Item title="Is this a deduction?">
        <IsThisDeduction
          choice={choice}
          onChoose={onChoose}
          askCpa={() => setPage(PAGE.QUESTION)}
        />
      </BottomSheetStack.Item>
      <BottomSheetStack.Item title="Ask CPA">
        <AskCpaPage choice={choice} onChoose={onChoose} />
      </BottomSheetStack.Item>
    </BottomSheetStack>
  );
};
