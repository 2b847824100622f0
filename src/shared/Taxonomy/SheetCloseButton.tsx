import { useContext } from 'react';
import { BottomSheetContext } from '@/kit/BottomSheet';
import { PrimaryButton } from '@/kit/Buttons';

/** Lets the sheet around it go down, which then tells its owner. */
export const SheetCloseButton = ({ title }: { title: string }) => {
  const { close } = useContext(BottomSheetContext);
  return <PrimaryButton title={title} onPress={() => close?.()} />;
};
