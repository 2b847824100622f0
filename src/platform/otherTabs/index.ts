/** A phone shows the app only once. */
export const restartOtherTabs = () => {};
export const keepOtherTabsWaiting = (_change: Promise<unknown>) => {};
