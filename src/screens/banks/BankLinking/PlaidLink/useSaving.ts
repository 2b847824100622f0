import { useRef, useState } from 'react';
import { useIfInFront } from '@/kit/hooks';
import { isOnboardingComplete } from '@/services/actions/levelsConditions';
import { captureSentryException } from '@/services/analytics/sinks';
import { notify, notifyError } from '@/services/notices';

type Outcome = {
  /** What follows on the screen. */
  goOn: () => void;
  /** The bank was reached, but nothing of it can be linked; the next screen says why. */
  isRefused?: boolean;
};

type Save = {
  /** Posts what the link has brought, and keeps the answer. */
  request: () => Promise<Outcome>;
  errorName?: string;
};

const notifyFailure = () => notifyError('Your bank could not be linked. Please try again.');

/** While a finished link is being saved no other begins. */
export const useSaving = (onFailure: () => void) => {
  const isSaving = useRef(false);
  const [isHeld, setIsHeld] = useState(false);
  const ifInFront = useIfInFront();
  const isHere = () => ifInFront(() => true) === true;

  return {
    isSaving: () => isSaving.current,
    /** Only the answer leads on to the choice of the accounts, which onboarding cannot do without. */
    isHeld,
    save: async ({ request, errorName }: Save) => {
      isSaving.current = true;
      setIsHeld(!isOnboardingComplete());
      let outcome: Outcome;
      try {
        outcome = await request();
      } catch (error) {
        if (errorName) captureSentryException(error, errorName);
        if (!isHere()) notifyFailure();
        onFailure();
        return;
      } finally {
        isSaving.current = false;
        setIsHeld(false);
      }
      // On coming back the screen begins another link, so nothing waits for that.
      if (isHere()) outcome.goOn();
      else if (outcome.isRefused) notifyFailure();
      else notify({ message: 'Your bank was linked.' });
    },
  };
};

export type SaveLink = ReturnType<typeof useSaving>['save'];
