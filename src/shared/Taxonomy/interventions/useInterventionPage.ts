import { useEffect, useRef } from 'react';
import type { InterventionType } from './interventionTypes';

export const CATEGORY_PAGE = 0;
const INTERVENTION_PAGE = 1;
const SHOWN = 0;

/** How an intervention takes over the sheet in which a category is confirmed. */
export type InterventionHost = {
  activeStackIndex: number;
  onStackIndexChange: (page: number) => void;
  /** Opens the sheet, or closes it with -1. */
  setCurrentIndex: (index: number) => void;
  setActiveIntervention: (type: InterventionType) => void;
  /** The tax profile knows now what share of the expenses counts. */
  onShareAnswered: () => void;
};

/** Lets the confirmation wait for a page of the sheet. */
export const useInterventionPage = (host: InterventionHost, type: InterventionType) => {
  const answer = useRef<(isStopped: boolean) => void>(undefined);
  const { activeStackIndex } = host;

  useEffect(() => {
    if (activeStackIndex === CATEGORY_PAGE) answer.current?.(true);
  }, [activeStackIndex]);
  // A save that ends after the sheet has gone must not confirm anything any more.
  useEffect(() => () => answer.current?.(true), []);

  return {
    /** Gives true when the user went back instead, which stops the confirmation. */
    show: () =>
      new Promise<boolean>((resolve) => {
        answer.current = resolve;
        host.setActiveIntervention(type);
        host.onStackIndexChange(INTERVENTION_PAGE);
        host.setCurrentIndex(SHOWN);
      }),
    /** Gives what lets the confirmation go on that waits at this moment, and no later one. */
    getWaiting: () => {
      const waiting = answer.current;
      return () => waiting?.(false);
    },
  };
};
