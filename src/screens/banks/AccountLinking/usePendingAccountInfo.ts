import { useIsFocused } from '@react-navigation/native';
import { useRef } from 'react';
import { useSelector } from '@/store/useSelector';

/**
 * The link that waits for the user's choices. Saving them empties it while the screen still slides
 * away: until it has the focus again it keeps what it showed.
 */
export const usePendingAccountInfo = () => {
  const info = useSelector(({ pendingAccountInfo }) => pendingAccountInfo);
  const isFocused = useIsFocused();
  const shown = useRef(info);
  if (isFocused) shown.current = info;
  return { isFocused, info: shown.current };
};
