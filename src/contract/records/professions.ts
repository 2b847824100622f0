/**
 * A profession's title, with synonyms where there are any.
 */
export type ProfessionEntry = { title: string; synonyms?: string[] };
