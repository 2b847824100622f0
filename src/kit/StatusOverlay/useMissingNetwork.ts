import { useState } from 'react';
import { useSelector } from '@/store/useSelector';

/**
 * For an error page. Once it has named the missing connection it stays with that until the next try:
 * the connection that is back makes the failure nobody else's.
 */
export const useMissingNetwork = () => {
  const isOffline = useSelector((state) => !state.internetStatus.isAvailable);
  const [isNamed, setIsNamed] = useState(isOffline);
  if (isOffline && !isNamed) setIsNamed(true);
  return { isNetworkMissing: isNamed, forget: () => setIsNamed(false) };
};
