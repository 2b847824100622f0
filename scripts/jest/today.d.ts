/**
 * Gives TypeScript the type of today.js's constant: milliseconds since 1970.
 */
export const TODAY: number;
