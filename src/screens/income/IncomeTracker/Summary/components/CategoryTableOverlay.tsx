/*
 * Shows the categories that were gathered into one slice as a table in a bottom sheet. The parent
 * opens it by mounting it and has to unmount it when close is called, because isVisible is always
 * set here.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { DynamicBottomSheet } from '@/kit/BottomSheet';
import type { AmountByCategory } from '../data/categories';
import { IncomeByCategoryTable } from './IncomeByCategoryTable';

type Props = { close: () => void; totalAmountByCategoryOnlyOther: AmountByCategory };

/** What the slice "Other" is made of. Open as long as it is mounted. */
export const CategoryTableOverlay = ({ close, totalAmountByCategoryOnlyOther }: Props) => (
  <DynamicBottomSheet isVisible title="More information" portalName="otherIncome" onClose={close}>
    <BottomSheetScrollView style={{ height: 300 }}>
      <IncomeByCategoryTable totalAmountByCategory={totalAmountByCategoryOnlyOther} />
    </BottomSheetScrollView>
  </DynamicBottomSheet>
);
