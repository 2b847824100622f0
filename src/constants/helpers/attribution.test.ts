/*
 * Checks the helpers for link parameters, empty values, action cards, the filing season and
 * amounts. Most cases are tables of input and expected result, picked at the borders where a
 * helper changes its answer.
 */
import { APP_CURR_YEAR } from '../years';
import * as helpers from './attribution';

test('reads the parameters of an attribution link', () => {
  // The third part of 'src|camp|more' is dropped. The 'ut-1' within the last parameter marks an
  // existing user; 'utm-1' further down does not.
  expect(
    helpers.parseOnelinkDeeplinkData({
      deep_link_value: 'HOME',
      deep_link_sub3: 'src|camp|more',
      deep_link_sub4: 'onbFlow-6',
      deep_link_sub5: 'ref-9|ut-1',
    }),
  ).toEqual({
    path: 'HOME',
    mediaSource: 'src',
    campaign: 'camp',
    experimentValueStr: 'onbFlow-6',
    isExistingUser: true,
  });
  expect(helpers.parseOnelinkDeeplinkData(undefined)).toEqual({
    path: '',
    mediaSource: '',
    campaign: '',
    experimentValueStr: '',
    isExistingUser: false,
  });
  expect(helpers.parseOnelinkDeeplinkData({ deep_link_sub5: 'utm-1' }).isExistingUser).toBe(false);
});

// One empty field makes the whole value empty, unless its name is ignored: in the nested case it
// is `city` that decides.
test.each([
  [[], [], true],
  [{}, [], false],
  [[{ a: 'x' }, { a: '' }], [], true],
  [{ apartment: '' }, ['apartment'], false],
  [{ home: { apartment: '', city: null } }, ['apartment'], true],
  [0, [], false],
  [false, [], false],
  [' ', [], false],
])('checkEmptyField of %j ignoring %j: %s', (value, ignored, expected) => {
  expect(helpers.checkEmptyField(value, ignored)).toBe(expected);
});

// Broader than `checkEmptyField`: a blank text and an object without fields count as empty here.
test.each([
  [' ', true],
  [0, false],
  [[], true],
  [{}, true],
  [null, true],
])('isEmpty of %j: %s', (value, expected) => {
  expect(helpers.isEmpty(value)).toBe(expected);
});

test('counts the wanted cards, also those inside a list card', () => {
  const cards = [
    { id: 1, type: 'primary' },
    { id: 9, type: 'secondary_multiple_list', card_list: [{ id: 2 }, { id: 3 }] },
  ];
  // Cards 1 and 3 count; 9 is the list card itself and does not.
  expect(helpers.countActionCards(cards, [1, 3, 9])).toBe(2);
  expect(helpers.countActionCards(undefined, [1])).toBe(0);
});

test.each([
  ['04-17T16:00:00Z', 1, true],
  ['04-18T05:00:00Z', 0, false],
  ['04-21T05:00:00Z', -2, false],
])('at %s the filing season has %d whole days left', (time, days, isSeason) => {
  // With less than a whole day left the count is 0, and the season is already over.
  jest.useFakeTimers({ now: new Date(`${APP_CURR_YEAR}-${time}`) });
  expect(helpers.getDaysDifferenceInTaxFilingSeasonEnd()).toBe(days);
  expect(helpers.isTaxFilingSeason()).toBe(isSeason);
  jest.useRealTimers();
});

// Zero is an amount, so it must stay distinct from the empty text given for unusable input.
test.each([
  ['', ''],
  ['abc', ''],
  ['1,200', ''],
  ['0', 0],
  ['12.5', 12.5],
  [null, ''],
])('the amount text %j gives %j', (text, amount) => {
  expect(helpers.getCurrencyAmount(text)).toBe(amount);
});
