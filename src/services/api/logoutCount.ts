let count = 0;

/** A call remembers the count it began under, so that a late reply cannot reach the next user. */
export const currentLogoutCount = () => count;

export const countLogout = () => {
  count += 1;
};
