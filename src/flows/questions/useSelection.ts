import { useState } from 'react';

/** What the user has picked here; until then the stored answer, which may still be on its way. */
export const useSelection = <T>(stored: T) => {
  const [picked, setPicked] = useState<T>();
  return [picked ?? stored, setPicked] as const;
};
