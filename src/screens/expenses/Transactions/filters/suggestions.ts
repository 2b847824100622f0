import type { TransactionRecord } from '@/contract/records/transactions';
import { oncePer } from '@/services/transactions/memo';

export const SEARCH_ENTITY = { category: 'IRS category', merchant: 'Merchant' } as const;
export type SearchEntity = (typeof SEARCH_ENTITY)[keyof typeof SEARCH_ENTITY];

/** Something that the year's expenses can be narrowed to. */
export type SearchSuggestion = {
  entity: SearchEntity;
  name: string;
  /** Where the searched text first stands in the name. */
  index: number;
};

const FIELDS = {
  [SEARCH_ENTITY.category]: 'irs_category',
  [SEARCH_ENTITY.merchant]: 'merchant_name',
} as const;

export const searchedValue = (row: TransactionRecord, entity: SearchEntity) => row[FIELDS[entity]];

const MOST = 6;

type Name = { name: string; lowerCase: string };

const namesOf = (rows: readonly TransactionRecord[], entity: SearchEntity): Name[] =>
  [...new Set(rows.map((row) => searchedValue(row, entity)))].flatMap((name) =>
    typeof name === 'string' ? { name, lowerCase: name.toLowerCase() } : [],
  );

/** Worked out once for each state of the expenses, so that a typed letter finds them ready. */
const allNames = oncePer((rows: readonly TransactionRecord[]) => ({
  [SEARCH_ENTITY.category]: namesOf(rows, SEARCH_ENTITY.category),
  [SEARCH_ENTITY.merchant]: namesOf(rows, SEARCH_ENTITY.merchant),
}));

/** The first six names of each kind in which the text occurs, those first that begin with it. */
export const getUniqueMatches = (searchText: string, expenses: readonly TransactionRecord[]) => {
  const wanted = searchText.toLowerCase();
  const names = allNames(expenses);
  const matchesOf = (entity: SearchEntity): SearchSuggestion[] => {
    const matches: SearchSuggestion[] = [];
    for (const { name, lowerCase } of names[entity]) {
      if (matches.length === MOST) break;
      const index = lowerCase.indexOf(wanted);
      if (index >= 0) matches.push({ entity, name, index });
    }
    return matches.sort((one, other) => one.index - other.index);
  };
  return {
    irs_matches: matchesOf(SEARCH_ENTITY.category),
    merchant_matches: matchesOf(SEARCH_ENTITY.merchant),
  };
};

/** Merchants and categories by turns. */
export const roundRobinMatchPicker = ({
  irs_matches,
  merchant_matches,
}: ReturnType<typeof getUniqueMatches>): SearchSuggestion[] =>
  Array.from({ length: MOST }, (_, turn) => [merchant_matches[turn], irs_matches[turn]])
    .flat()
    .filter((match) => match !== undefined)
    .slice(0, MOST);
