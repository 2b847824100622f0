let latest = 0;

/** Later than every decision that this tab has heard of, also when the clock was set back since. */
export const timeOfDecision = () => {
  latest = Math.max(Date.now(), latest + 1);
  return latest;
};

export const hearOfDecisions = (decisions: readonly { madeAt?: number }[]) => {
  for (const { madeAt = 0 } of decisions) if (madeAt > latest) latest = madeAt;
};
