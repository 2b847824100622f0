/*
 * Turns typed text into at most a handful of profession rows, plus one for the text itself where
 * no title contains it. Prepared lists are searched in tiers, from titles that start with the text
 * down to synonyms that share a word with it, and all tiers add to one set in order of discovery.
 * Only when that set stays empty does the fuzzy matcher supply guesses.
 */
import type { ProfessionEntry } from '@/contract/records/professions';
import { getMapOfSynonymsToProfessions, getMatchesFromBlast } from './professionMatcher';

/**
 * Serves twice: no further tier starts once this many titles are found, and the final list is cut
 * to it, as a single tier may add more.
 */
export const MAX_SEARCHABLE_OPTIONS = 4;

/** `isCustom` marks the row that offers the typed text itself. */
export type ProfessionRow = { profession: string; isCustom?: boolean };

export type PreparedProfessions = {
  all: readonly ProfessionEntry[];
  titles: string[];
  /** By the synonym in small letters. */
  titlesOfSynonym: Map<string, string[]>;
};

/**
 * Lowering the synonyms first merges spellings: "Caregiver" of one profession and "caregiver" of
 * another become one key with both titles.
 */
export const prepareProfessions = (all: readonly ProfessionEntry[]): PreparedProfessions => ({
  all,
  titles: all.map(({ title }) => title),
  titlesOfSynonym: getMapOfSynonymsToProfessions(
    all.map(({ title, synonyms }) => ({
      title,
      synonyms: synonyms?.map((synonym) => synonym.toLowerCase()),
    })),
  ),
});

type Test = (candidate: string) => boolean;

/** What is chosen already, given in small letters, is not offered again. */
export const searchProfessions = (
  text: string,
  { all, titles, titlesOfSynonym }: PreparedProfessions,
  selected: ReadonlySet<string>,
): { rows: ProfessionRow[]; isSuggestionFound: boolean } => {
  const typed = text.trim();
  const words = typed.toLowerCase().split(/\s+/);
  const query = words.join(' ');
  const isOpen = (title: string) => !selected.has(title.toLowerCase());
  const openTitles = titles.filter(isOpen);
  // One chosen title closes the whole synonym, even for its other titles.
  const openSynonyms = [...titlesOfSynonym].filter(([, its]) => its.every(isOpen));

  const found = new Set<string>();
  const addTitles = (test: Test) => {
    for (const title of openTitles) if (test(title.toLowerCase())) found.add(title);
  };
  let byTitle: ReadonlySet<string> = found;
  const addSynonyms = (test: Test) => {
    for (const [synonym, its] of openSynonyms) {
      if (!test(synonym) || its.some((title) => byTitle.has(title))) continue;
      for (const title of its) found.add(title);
    }
  };
  const starts: Test = (candidate) => candidate.startsWith(query);
  const contains: Test = (candidate) => candidate.includes(query);
  // Each word is tried by itself, so "baker man" finds "Baker" through its first word.
  const eachWord = (add: (test: Test) => void) => () => {
    for (const word of words) add((candidate) => candidate.startsWith(word));
  };
  const runWhileFew = (tiers: (() => void)[]) => {
    for (const tier of tiers) if (found.size < MAX_SEARCHABLE_OPTIONS) tier();
  };

  runWhileFew([() => addTitles(starts), () => addTitles(contains)]);
  const hasWholeMatch = found.size > 0;
  runWhileFew([eachWord(addTitles)]);
  // A frozen copy, so that only title hits block a synonym. With the live set, one synonym's
  // titles would block the next synonym that shares any of them.
  byTitle = new Set(found);
  runWhileFew([() => addSynonyms(starts), () => addSynonyms(contains), eachWord(addSynonyms)]);

  // Guesses have no minimum score, so even a poor fit is offered while open titles remain.
  const matches =
    found.size > 0
      ? [...found]
      : getMatchesFromBlast(text.toLowerCase(), all)
          .map(({ comparedWith }) => comparedWith)
          .filter(isOpen);
  const suggestions = matches.slice(0, MAX_SEARCHABLE_OPTIONS);
  const isSuggestionFound = suggestions.length > 0;
  // Blank text matches every open title, so the flag can be true although no row is shown.
  if (!typed) return { rows: [], isSuggestionFound };

  const rows: ProfessionRow[] = suggestions.map((profession) => ({ profession }));
  const offersTyped =
    !hasWholeMatch &&
    isOpen(typed) &&
    !suggestions.some((suggestion) => suggestion.toLowerCase() === query);
  if (offersTyped) rows.push({ profession: typed, isCustom: true });
  return { rows, isSuggestionFound };
};
