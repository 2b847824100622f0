/**
 * Caps names at 25 characters: longer ones keep 22 plus three dots.
 */
const MERCHANT_LENGTH = 25;

export const shortMerchantName = (name: string) =>
  name.length > MERCHANT_LENGTH ? `${name.slice(0, MERCHANT_LENGTH - 3)}...` : name;
