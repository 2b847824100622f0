const EXITS = ['PossibleCards', 'Home'] as const;

/** Where the stories may end: a link can name any route here, also one that deletes the account. */
export const exitOf = (entryPoint: string | undefined) => EXITS.find((exit) => exit === entryPoint);
