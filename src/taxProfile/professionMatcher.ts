/*
 * Ranks profession titles by how well they, or their synonyms, align with a typed text. Titles and
 * synonyms are pooled, scored and sorted, and then each synonym is turned back into the titles
 * that list it. That walk relies on the descending order: the first score a title meets is its
 * best, and later ones are ignored.
 */
import type { ProfessionEntry } from '@/contract/records/professions';

export type ProfessionMatch = { comparedWith: string; score: number };

/**
 * A skipped letter costs half as much as a wrong one, so small slips stay cheap: "techer" against
 * "Teacher" has six hits and one gap, 6 - 0.1 = 5.9.
 */
const HIT_REWARD = 1;
const MISMATCH_PENALTY = -0.2;
const GAP_PENALTY = -0.1;

/** Aligns both texts from their first letters; the alignment may end anywhere. */
const alignmentScore = (query: string, candidate: string): number => {
  const wanted = query.toLowerCase();
  const offered = candidate.toLowerCase();
  let best = 0;
  // The first row prices skipping the candidate's opening letters: "nurse" reaches only 3.9 in
  // "Registered Nurse", since eleven characters come before it.
  let above = Array.from({ length: offered.length + 1 }, (_, column) => column * GAP_PENALTY);
  for (let i = 1; i <= wanted.length; i++) {
    const row = [i * GAP_PENALTY];
    for (let j = 1; j <= offered.length; j++) {
      row[j] =
        wanted[i - 1] === offered[j - 1]
          ? above[j - 1] + HIT_REWARD
          : Math.max(Math.max(above[j], row[j - 1]) + GAP_PENALTY, above[j - 1] + MISMATCH_PENALTY);
      // Starting from 0 keeps scores from going negative, and letters after the best cell cost
      // nothing.
      best = Math.max(best, row[j]);
    }
    above = row;
  }
  return best;
};

export const findTopBestMatchesFromBlast = (target: string, candidates: readonly string[]) => ({
  target,
  matches: candidates
    .map(
      (comparedWith): ProfessionMatch => ({
        comparedWith,
        score: alignmentScore(target, comparedWith),
      }),
    )
    .sort((a, b) => b.score - a.score || a.comparedWith.localeCompare(b.comparedWith)),
});

export const getMapOfSynonymsToProfessions = (
  professions: readonly ProfessionEntry[],
): Map<string, string[]> => {
  const titlesOf = new Map<string, string[]>();
  for (const { title, synonyms } of professions) {
    for (const synonym of synonyms ?? []) {
      // A synonym listed twice by one profession repeats its title here; the Map and Set that
      // collect the titles later drop the repeat.
      titlesOf.set(synonym, [...(titlesOf.get(synonym) ?? []), title]);
    }
  }
  return titlesOf;
};

/** Every title once, the likeliest first. A synonym stands for the titles that list it. */
export const getMatchesFromBlast = (
  query: string,
  professions: readonly ProfessionEntry[],
): ProfessionMatch[] => {
  const candidates = new Set(
    professions.flatMap(({ title, synonyms }) => [title, ...(synonyms ?? [])]),
  );
  const titlesOf = getMapOfSynonymsToProfessions(professions);
  const scores = new Map<string, number>();
  for (const { comparedWith, score } of findTopBestMatchesFromBlast(query, [...candidates])
    .matches) {
    for (const title of titlesOf.get(comparedWith) ?? [comparedWith]) {
      if (!scores.has(title)) scores.set(title, score);
    }
  }
  return [...scores].map(([comparedWith, score]) => ({ comparedWith, score }));
};
