/** The chat runs on phones only. */
export const findService = () => undefined;
