/** A phone has all code and pictures at hand: nothing has to wait. */
export const idle = async () => {};
