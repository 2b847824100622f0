/** The day on which browser tests take place, unless one chooses another: tax years come and go. */
export const TODAY = '2026-12-23';
