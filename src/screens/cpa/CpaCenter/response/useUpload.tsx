import { useState } from 'react';
import { goTo } from '@/kit/navigation/goTo';
import { DocUploadWebOverlay, getUploadSignal } from '@/shared/DocUploadWebOverlay';
import type { CenterNavigation } from '../flow';

/** The page on which people upload documents, which stays open after that for more of them. */
export const useUpload = (navigation: CenterNavigation) => {
  const [isOpen, setIsOpen] = useState(false);
  const followPage = (url: string) => {
    const signal = getUploadSignal(url);
    if (signal !== 'close' && signal !== 'referral') return;
    setIsOpen(false);
    if (signal === 'referral') goTo(navigation, 'ReferAndEarnInvite');
  };
  return {
    openUpload: () => setIsOpen(true),
    uploadPage: isOpen ? <DocUploadWebOverlay navigationURLListener={followPage} /> : null,
  };
};
