import { useEffect } from 'react';
import { trackPopUpOpen } from '@/services/analytics/events';
import { Overlay } from '../Overlay';
import { themeColor } from '../theme';

/** Keeps every touch and the back button away from a screen whose answer is being saved. */
export const ValidatingOverlay = ({ isVisible }: { isVisible: boolean }) => {
  // biome-ignore lint/correctness/useExhaustiveDependencies: it is mounted anew for each save
  useEffect(() => {
    if (isVisible) trackPopUpOpen({ short_desc: 'ValidatingOverlay' });
  }, []);
  return (
    <Overlay
      isOpen={isVisible}
      animationType="none"
      backdropColor={`${themeColor.defaultBGColor}00`}
    />
  );
};
