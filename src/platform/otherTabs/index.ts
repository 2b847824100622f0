/** A phone shows the app only once. */
export const restartOtherTabs = () => {};
