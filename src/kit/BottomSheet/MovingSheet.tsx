import type Kit from '@gorhom/bottom-sheet';
import type { ComponentProps } from 'react';
import { getSheetKit } from '@/platform/sheetKit';

/** A tap counts again as soon as the sheet has gone down, so that takes no longer than it must. */
const MOVING = { duration: 250 };

export const MovingSheet = (props: ComponentProps<typeof Kit>) => {
  const { default: Sheet, useBottomSheetTimingConfigs } = getSheetKit();
  return <Sheet {...props} animationConfigs={useBottomSheetTimingConfigs(MOVING)} />;
};
