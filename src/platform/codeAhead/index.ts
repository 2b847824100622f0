type Load = () => Promise<unknown>;

/** A phone got all code with the app: there is nothing to fetch ahead. */
export const loadAhead =
  (_loads: readonly Load[]): (() => void) =>
  () => {};
