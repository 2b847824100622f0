import { useEffect, useRef } from 'react';
import { captureSentryException } from '@/services/analytics/sinks';

type Save = {
  /** Posts what the link has brought, keeps the answer, and gives what follows it on the screen. */
  request: () => Promise<() => void>;
  errorName?: string;
};

/** While a finished link is being saved no other begins. */
export const useSaving = (onFailure: () => void) => {
  const isSaving = useRef(false);
  const isMounted = useRef(true);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);

  return {
    isSaving: () => isSaving.current,
    save: async ({ request, errorName }: Save) => {
      isSaving.current = true;
      let goOn: () => void;
      try {
        goOn = await request();
      } catch (error) {
        if (errorName) captureSentryException(error, errorName);
        onFailure();
        return;
      } finally {
        isSaving.current = false;
      }
      if (isMounted.current) goOn();
    },
  };
};

export type SaveLink = ReturnType<typeof useSaving>['save'];
