import { useState } from 'react';
import { NO_NETWORK_ERROR_OVERLAY_DATA } from '@/constants/environment';
import { useSelector } from '@/store/useSelector';

const { TITLE, SUBTITLE } = NO_NETWORK_ERROR_OVERLAY_DATA;
const TEXTS = { title: TITLE, subTitle: SUBTITLE };

/**
 * The texts of an error page without a connection. Once it has named that, it stays with it until the
 * next try: the connection that is back makes the failure nobody else's.
 */
export const useMissingNetwork = () => {
  const isOffline = useSelector((state) => !state.internetStatus.isAvailable);
  const [isNamed, setIsNamed] = useState(isOffline);
  if (isOffline && !isNamed) setIsNamed(true);
  return { offlineTexts: isNamed ? TEXTS : undefined, forget: () => setIsNamed(false) };
};
