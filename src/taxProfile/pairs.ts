import { FIELD_ID as F } from '@/constants/taxProfileVocabulary';
import { isRecord, isSameAnswer, type Parts } from './sameAnswer';

/** These say more about who somebody is than a last name or a relationship. */
const TELLING: readonly string[] = [F.DEP_FIRST_NAME, F.DEP_SSN, F.DEP_BIRTHDATE];
/** A family gives them once: these outweigh all the rest, which may have been corrected. */
const UNIQUE: readonly string[] = [F.DEP_FIRST_NAME, F.DEP_SSN];

const wordingOf = (value: unknown) =>
  String(value ?? '')
    .trim()
    .toLowerCase();

/** A name may have got its middle initial. */
const isSameWording = (one: string, other: string) =>
  `${one} `.startsWith(`${other} `) || `${other} `.startsWith(`${one} `);

/** How much speaks for two records being the same person. A field that one of them lacks says nothing. */
const likenessOfPeople = (one: Parts, other: Parts) => {
  const clues = Object.keys(one).map((field) => {
    const [wording, others] = [wordingOf(one[field]), wordingOf(other[field])];
    if (!wording || !others) return 0;
    const isAlike = isSameWording(wording, others);
    if (isAlike && UNIQUE.includes(field)) return 9;
    return (TELLING.includes(field) ? 3 : 1) * (isAlike ? 1 : -1);
  });
  return clues.reduce((sum, clue) => sum + clue, 0);
};

const likenessOf = (one: unknown, other: unknown) => {
  if (isSameAnswer(one, other)) return Number.MAX_VALUE;
  return isRecord(one) && isRecord(other) ? likenessOfPeople(one, other) : 0;
};

const nameOf = (entry: unknown) => (isRecord(entry) ? entry[F.DEP_FIRST_NAME] : entry);

/** For those who were added on two devices: better one person twice than one of two lost. */
export const haveSameName = (one: unknown, other: unknown) =>
  isSameAnswer(nameOf(one), nameOf(other));

/** Pairs the entries of two lists that stand for the same choice or person, wherever they stand. */
export const pairsOf = <T>(
  entries: readonly T[],
  others: readonly T[],
  mayPair: (entry: T, other: T) => boolean = () => true,
): ReadonlyMap<T, T> => {
  const candidates = entries
    .flatMap((entry) =>
      others
        .filter((other) => mayPair(entry, other))
        .map((other) => ({ entry, other, likeness: likenessOf(entry, other) })),
    )
    .filter(({ likeness }) => likeness > 0)
    .sort((one, other) => other.likeness - one.likeness);
  const pairs = new Map<T, T>();
  const taken = new Set<T>();
  for (const { entry, other } of candidates) {
    if (pairs.has(entry) || taken.has(other)) continue;
    pairs.set(entry, other);
    taken.add(other);
  }
  return pairs;
};
