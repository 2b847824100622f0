import { useEffect } from 'react';
import { logInfoEvent } from '@/services/analytics/events';

/** Tells that an intro was opened and, by the returned function, that it was read to its end. */
export const useIntroLogs = (lc_category: string) => {
  useEffect(() => {
    logInfoEvent({ short_desc: 'lc_tip_intro_screen', extraParams: { lc_category } });
  }, [lc_category]);
  return () => logInfoEvent({ short_desc: 'lc_tip_details_screen', extraParams: { lc_category } });
};
