/*
 * Checks the fuzzy matcher by its exact scores and the tiered search by the rows it yields. The
 * two parts use separate lists, and the search is always run on freshly prepared professions.
 */
import { getMatchesFromBlast } from './professionMatcher';
import { prepareProfessions, searchProfessions } from './professionSearch';

const nurses = [
  { title: 'Registered Nurse', synonyms: ['RN', 'Nurse'] },
  { title: 'Nurse Practitioner' },
];

// The first "nurse" row scores 5 through the synonym "Nurse", not through its own title. "pulmber"
// has six hits and two gaps, 6 - 0.2 = 5.8. Empty text scores 0 throughout, which leaves
// alphabetical order.
test.each([
  [
    'nurse',
    nurses,
    [
      ['Registered Nurse', 5],
      ['Nurse Practitioner', 5],
    ],
  ],
  ['techer', [{ title: 'Teacher' }], [['Teacher', 5.9]]],
  ['pulmber', [{ title: 'Plumber' }], [['Plumber', 5.8]]],
  [
    '',
    [{ title: 'Baker' }, { title: 'Actor' }],
    [
      ['Actor', 0],
      ['Baker', 0],
    ],
  ],
  ['x', [], []],
])('the likeliest professions for "%s"', (query, list, expected) => {
  const matches = getMatchesFromBlast(query, list);
  expect(matches.map(({ comparedWith }) => comparedWith)).toEqual(expected.map(([title]) => title));
  matches.forEach(({ score }, place) => {
    // Scores are sums of tenths, which floating point does not hold exactly.
    expect(score).toBeCloseTo(Number(expected[place][1]), 9);
  });
});

/**
 * "Caregiver" and "Chauffeur" are each shared by two professions, to show what one chosen title
 * does to a shared synonym.
 */
const list = [
  { title: 'Nurse', synonyms: ['Caregiver'] },
  { title: 'Registered Nurse', synonyms: ['RN', 'caregiver'] },
  { title: 'Driver', synonyms: ['Chauffeur'] },
  { title: 'Taxi Driver', synonyms: ['Cabbie', 'Chauffeur'] },
  { title: 'Baker' },
];

// A plus sign marks the row with the typed text. With "nurse" chosen, "care" loses its synonym and
// falls back to guesses, hence the unrelated titles.
test.each<[text: string, chosen: string[], rows: string[]]>([
  ['  ', [], []],
  ['nur', [], ['Nurse', 'Registered Nurse']],
  ['care', [], ['Nurse', 'Registered Nurse', '+care']],
  ['care', ['nurse'], ['Driver', 'Taxi Driver', 'Baker', 'Registered Nurse', '+care']],
  ['cabbie', [], ['Taxi Driver', '+cabbie']],
  ['Baker  man', [], ['Baker', '+Baker  man']],
  ['NURSE', ['nurse'], ['Registered Nurse']],
])('"%s" with %j chosen', (text, chosen, expected) => {
  const { rows } = searchProfessions(text, prepareProfessions(list), new Set(chosen));
  const shown = rows.map(({ profession, isCustom }) => (isCustom ? `+${profession}` : profession));
  // The order of wild guesses is the matcher's matter.
  expect([...shown].sort()).toEqual([...expected].sort());
});

test('without a list only the typed text is offered', () => {
  const { rows, isSuggestionFound } = searchProfessions(
    ' Baker ',
    prepareProfessions([]),
    new Set(),
  );
  expect(rows).toEqual([{ profession: 'Baker', isCustom: true }]);
  expect(isSuggestionFound).toBe(false);
});
