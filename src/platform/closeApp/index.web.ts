/** A page cannot close itself, but it can begin anew. */
export const closeApp = () => location.reload();
