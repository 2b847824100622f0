import { isSameAnswer, withChanges } from './answerChanges';

test.each<[one: unknown, other: unknown, isSame: boolean]>([
  [undefined, '', true],
  [null, [], true],
  [{ city: '', state: [] }, undefined, true],
  [[{ name: '' }], [], true],
  [{ city: 'Bend' }, { city: 'Bend', apartment: ' ' }, true],
  [1250, '1250', true],
  [0, '', false],
  [false, null, false],
  [['Ohio'], ['Ohio', 'Utah'], false],
  [['Ohio'], 'Ohio', false],
  [{ Ohio: null }, { Ohio: false }, false],
])('%j and %j say the same: %s', (one, other, isSame) => {
  expect(isSameAnswer(one, other)).toBe(isSame);
  expect(isSameAnswer(other, one)).toBe(isSame);
});

const ann = { name: 'Ann', ssn: '' };
const ben = { name: 'Ben', ssn: '' };
const cleo = { name: 'Cleo', ssn: '' };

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
    'one person each',
    [ann, { ...ben, ssn: '1' }],
    [{ ...ann, ssn: '2' }, ben],
    [ann, ben],
    [
      { ...ann, ssn: '2' },
      { ...ben, ssn: '1' },
    ],
  ],
  [
    'a list in which others stand',
    [ben, cleo],
    [{ ...ann, ssn: '2' }],
    [ann],
    [{ ...ann, ssn: '2' }],
  ],
])('changes are laid over the newest answer: %s', (_, newest, changed, base, result) => {
  expect(withChanges(newest, changed, base)).toEqual(result);
});
