let count = 0;
let tellEnd = () => {};
let end = new Promise<void>((resolve) => {
  tellEnd = resolve;
});

/** A call remembers the count it began under, so that a late reply cannot reach the next user. */
export const currentLogoutCount = () => count;

/** Resolves when the session of now ends. */
export const untilLogout = () => end;

export const countLogout = () => {
  count += 1;
  tellEnd();
  end = new Promise((resolve) => {
    tellEnd = resolve;
  });
};
