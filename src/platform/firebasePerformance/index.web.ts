/** Browsers measure for nobody. */
export const performanceService = () => undefined;
