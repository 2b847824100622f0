/*
 * Checks how changes made since a common base are laid over the newest answer. The first table
 * merges one way and covers plain values, records, addresses and lists of choices. The second
 * takes lists that two devices made from one base and merges them both ways, comparing without
 * regard to order. People are built through dependentOf, so they have the fields that stored
 * dependents are read into.
 */
import { withChanges } from './answerChanges';
import { type Dependent, dependentOf } from './answerForms';

// In the row of a state that is gone, Ohio is missing from the newest answer and equal to its
// base, so it stays away. Utah is merged field by field: `first` was not changed, so the newest 5
// stands, while `second` is new since the base and is added as 2.
test.each<[what: string, newest: unknown, changed: unknown, base: unknown, result: unknown]>([
  ['what nobody touched', 'newest', 'old', 'old', 'newest'],
  ['what both have changed', 'newest', 'mine', 'old', 'mine'],
  ['an emptied field', { a: 1, b: 2 }, { a: '', b: 1 }, { a: 1, b: 1 }, { a: '', b: 2 }],
  [
    'a state that is gone, and one that was changed',
    { Utah: { first: 5 } },
    { Ohio: { first: 1 }, Utah: { first: 1, second: 2 } },
    { Ohio: { first: 1 }, Utah: { first: 1 } },
    { Utah: { first: 5, second: 2 } },
  ],
  [
    'the one state of an address',
    { state: ['Ohio'], city: 'Akron' },
    { state: ['Utah'], city: 'Bend' },
    { state: ['Oregon'], city: 'Bend' },
    { state: ['Utah'], city: 'Akron' },
  ],
  [
    'only a blank entry that was added',
    { people: ['Ann'], city: 'Bend' },
    { people: ['Ann', ''], city: 'Akron' },
    { people: ['Ann'], city: 'Akron' },
    { people: ['Ann', ''], city: 'Bend' },
  ],
  ['another order of choices', ['A', 'B'], ['B', 'A'], ['A', 'B'], ['B', 'A']],
])('changes are laid over the newest answer: %s', (_, newest, changed, base, result) => {
  expect(withChanges(newest, changed, base)).toEqual(result);
});

/**
 * Last name, birthdate and relation are the same by default, so that two people differ in what a
 * row is about. `others` comes last and overrides these defaults.
 */
const person = (
  dependent_first_name: string,
  dependent_social_security_number: string,
  others?: Partial<Dependent>,
): Dependent => ({
  ...dependentOf({ dependent_first_name, dependent_social_security_number }),
  dependent_last_name: 'Moreno',
  dependent_birthdate: '2015-03-04',
  relationship_to_you: 'Daughter',
  ...others,
});
const ann = person('Ann', '123-45-6701');
const ben = person('Ben', '123-45-6702', { relationship_to_you: 'Son' });
const cleo = person('Cleo', '123-45-6703');
/**
 * A blank entry: its texts are empty and its birthdate is null.
 */
const nobody = dependentOf(undefined);
const married = { dependent_last_name: 'Novak' };
/**
 * Matched by the number alone, a person corrected like this would count as one removed and another
 * added.
 */
const corrected = { dependent_social_security_number: '123-45-6799' };

/**
 * The order of a merged list may depend on which side was laid over the other. Entries are
 * compared as JSON, where the order of keys counts; spreading changes over a person keeps it.
 */
const sorted = (list: readonly unknown[]) => list.map((entry) => JSON.stringify(entry)).sort();

// In the row of a choice and none, the first device took A away, so it goes. C is a choice that
// the base lacks, so 'None of the above' no longer holds and goes too, which leaves C.
test.each<[what: string, base: unknown[], one: unknown[], other: unknown[], both: unknown[]]>([
  ['one added on each', [ann], [ann, ben], [ann, cleo], [ann, ben, cleo]],
  ['the first one added on each', [nobody], [ann], [cleo], [ann, cleo]],
  [
    'twins without a number',
    [],
    [person('Ann', '')],
    [person('Cleo', '')],
    [person('Ann', ''), person('Cleo', '')],
  ],
  [
    'the same one added on both',
    [ben],
    [ben, ann],
    [ben, { ...ann, dependent_social_security_number: '' }],
    [ben, ann],
  ],
  [
    'one added, another changed',
    [ann],
    [ann, ben],
    [{ ...ann, ...married }],
    [{ ...ann, ...married }, ben],
  ],
  ['one added, another removed', [ann, ben], [ann, ben, cleo], [ben], [ben, cleo]],
  [
    'one each changed',
    [ann, ben],
    [{ ...ann, ...married }, ben],
    [ann, { ...ben, ...corrected }],
    [
      { ...ann, ...married },
      { ...ben, ...corrected },
    ],
  ],
  [
    'one changed on both, and her first name',
    [person('Ann', '')],
    [person('Anna', '')],
    [person('Ann', '', married)],
    [person('Anna', '', married)],
  ],
  [
    'one changed on both',
    [ann],
    [{ ...ann, ...married }],
    [{ ...ann, ...corrected }],
    [{ ...ann, ...married, ...corrected }],
  ],
  [
    'one removed, the next changed',
    [ann, ben],
    [ben],
    [ann, { ...ben, ...married }],
    [{ ...ben, ...married }],
  ],
  [
    'one removed, and corrected elsewhere in all but her name',
    [ann],
    [],
    [{ ...ann, ...corrected, dependent_birthdate: '2016-04-03' }],
    [],
  ],
  ['one removed, and changed elsewhere', [ann, ben], [ben], [{ ...ann, ...married }, ben], [ben]],
  ['one each removed', [ann, ben, cleo], [ben, cleo], [ann, cleo], [cleo]],
  [
    'one each replaced',
    [ann, ben],
    [cleo, ben],
    [ann, person('Eve', '')],
    [cleo, person('Eve', '')],
  ],
  ['a blank one added', [ann], [ann, nobody], [ann, ben], [ann, ben, nobody]],
  ['choices added and taken back', ['A', 'B'], ['A', 'B', 'C'], ['B', 'D'], ['B', 'C', 'D']],
  ['a choice and none', ['A'], ['None of the above'], ['A', 'C'], ['C']],
  [
    'none on both',
    ['A'],
    ['A', 'None of the above'],
    ['A', 'None of the above'],
    ['A', 'None of the above'],
  ],
])('two devices lose and double nothing in a list: %s', (_, base, one, other, both) => {
  // Whichever device saves last, the outcome has to be the same.
  expect(sorted(withChanges(other, one, base))).toEqual(sorted(both));
  expect(sorted(withChanges(one, other, base))).toEqual(sorted(both));
});
