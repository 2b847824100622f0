/*
 * Runs helpers that take one argument through a single table of inputs and results, then tests on
 * their own those that take more arguments or need a special error. The modules are spread into
 * one object, so a table names its helper by key and the runner looks it up there. A new case is
 * one more pair, and a new helper of these modules one more table. The runner compares with toBe,
 * so the table suits texts and booleans but not newly made objects.
 */
import { fontWeightFromFontFamilyWeightDeterminer } from '../typography';
import * as errors from './errors';
import * as formats from './formats';
import * as money from './money';
import { checkHasOnlyUploadedStatements } from './season';
import * as texts from './texts';
import { isMajorMinorVersionGreater } from './versions';

/**
 * On equal names the later spread wins, so two modules exporting the same name would leave one of
 * the helpers untested.
 */
const helpers = {
  ...errors,
  ...formats,
  ...money,
  ...texts,
  fontWeightFromFontFamilyWeightDeterminer,
};

/**
 * Both sides are unknown because the helpers differ in their types, so the compiler does not
 * notice an input of the wrong kind.
 */
type Case = [input: unknown, expected: unknown];

/**
 * The key type ties each name to an existing helper, so a renamed one fails type checking. Some
 * rows guard less obvious rules: "(03) 555-0142" has only nine digits and is regrouped from the
 * left as "(035) 550-142", "1234.5678" gets commas only before the point, and "constructor" and
 * "toString" must not find what plain objects inherit.
 */
const tables: [keyof typeof helpers, Case[]][] = [
  [
    'getFormattedPhoneNumberUS',
    [
      ['555.123.4567', '(555) 123-4567'],
      ['555', '(555'],
      ['5551', '(555) 1'],
      ['5551234', '(555) 123-4'],
      ['555-123-45678', '(555) 123-4567'],
      ['(03) 555-0142', '(035) 550-142'],
      ['+1 503 555 0142', '(503) 555-0142'],
      ['15035550142', '(503) 555-0142'],
      ['abc', ''],
      [undefined, ''],
    ],
  ],
  [
    'canGivenTextBePhoneNumberUS',
    [
      ['503.555.0142', true],
      ['+1 (503) 555-0142 ', true],
      ['+44 20 7946 0018', false],
      ['50', false],
      ['503a', false],
    ],
  ],
  [
    'isPhoneNumberInSupportedFormatUS',
    [
      ['(555) 123-4567', true],
      ['5551234567', false],
      [null, false],
    ],
  ],
  [
    'formatSSN',
    [
      ['123456789', '123-45-6789'],
      ['1234', '123-4'],
      ['123-', '123'],
      ['12345', '123-45'],
      ['a123b45c6789', '123-45-6789'],
      ['1234567890', '123-45-6789'],
    ],
  ],
  [
    'formatEIN',
    [
      ['123456789', '12-3456789'],
      ['12-', '12'],
      ['12345678901', '12-3456789'],
    ],
  ],
  [
    'formatZipCode',
    [
      ['123456789', '12345-6789'],
      ['12345-', '12345'],
      ['12345-67890', '12345-6789'],
    ],
  ],
  [
    'validateSSN',
    [
      ['123-45-6789', true],
      ['000-45-6789', false],
      ['666-45-6789', false],
      ['900-45-6789', false],
      ['123-00-6789', false],
      ['123-45-0000', false],
      ['123456789', false],
      ['123-45-67890', false],
    ],
  ],
  [
    'validateEIN',
    [
      ['12-3456789', true],
      ['1-2345678', false],
      ['02-3456789', true],
      ['12-34567890', false],
      ['123456789', false],
    ],
  ],
  [
    'validateZipcode',
    [
      ['12345', true],
      ['12345-6789', true],
      ['1234', false],
      ['12345-678', false],
    ],
  ],
  [
    'getInvalidEmailErrorText',
    [
      ['a@b.co', ''],
      ['a@b.c.co', ''],
      ['a b@c.co', 'Kindly check the email format you have entered!'],
      ['a@b', 'Kindly check the email format you have entered!'],
      [null, 'Kindly check the email format you have entered!'],
      ['a@privaterelay.appleid.com', 'Please enter a non-apple email address!'],
    ],
  ],
  [
    'isInternalUser',
    [
      ['ada@velmor.app', true],
      ['ada@notvelmor.app', false],
      [undefined, false],
    ],
  ],
  [
    'numberWithCommas',
    [
      [1234567, '1,234,567'],
      [999, '999'],
      [-123456, '-123,456'],
      ['1234.50', '1,234.50'],
      ['1234.5678', '1,234.5678'],
    ],
  ],
  [
    'getDollarPrefixedAmount',
    [
      ['', '$ '],
      ['$', '$ '],
      ['12', '$ 12'],
      ['$ 12', '$ 12'],
    ],
  ],
  [
    'removedDollarPrefixFromAmount',
    [
      ['$ 12', '12'],
      ['', '0'],
      [null, '0'],
    ],
  ],
  [
    'getOrdinalSuffix',
    [
      [1, '1st'],
      [2, '2nd'],
      [3, '3rd'],
      [4, '4th'],
      [11, '11th'],
      [12, '12th'],
      [13, '13th'],
      [21, '21st'],
      [111, '111th'],
    ],
  ],
  [
    'pluralizeWord',
    [
      [{ singularWord: 'day', pluralWord: 'days', count: 0 }, 'days'],
      [{ singularWord: 'day', pluralWord: 'days', count: 1 }, 'day'],
      [{ singularWord: 'day', pluralWord: 'days', count: 2 }, 'days'],
      [{ singularWord: 'day', pluralWord: 'days' }, 'day'],
    ],
  ],
  [
    'getDisplayableProfession',
    [
      [undefined, ''],
      [['Driver'], 'Driver'],
      [['Driver', 'Cook'], 'Driver, Cook'],
      [['Driver', 'Cook', 'Nurse', 'Poet'], 'Driver, Cook + 2'],
    ],
  ],
  [
    'getQTCFailCaseEvents',
    [
      ['Multiple states is not yet supported.', 'QTCErrorMultipleStates'],
      ['constructor', ''],
    ],
  ],
  [
    'fontWeightFromFontFamilyWeightDeterminer',
    [
      ['SemiBold', 'bold'],
      ['toString', 'normal'],
    ],
  ],
];

// Flattened into one test per case, so that a failure names both the helper and the input.
test.each(
  tables.flatMap(([name, cases]) => cases.map(([input, expected]) => ({ name, input, expected }))),
)('$name of $input gives $expected', ({ name, input, expected }) => {
  // The cast gives the helpers one common signature; without it their differing parameter types
  // would not accept an unknown input.
  expect((helpers[name] as (value: unknown) => unknown)(input)).toBe(expected);
});

// Only the first two parts count, and they compare as numbers: 1.10 is above 1.9, although it
// sorts before it as text, and 1.2.9 is not above 1.2.0.
test.each([
  ['2.0', '1.9', true],
  ['1.10', '1.9', true],
  ['1.2.9', '1.2.0', false],
  ['1.3', '1', true],
  ['1.9', '2.0', false],
])('version %s is a greater release than %s: %s', (a, b, expected) => {
  expect(isMajorMinorVersionGreater(a, b)).toBe(expected);
});

test('a search lists what begins with the text first', () => {
  // "Alpha" and "alto" begin with the text whatever its case, "Salt" only contains it, and "Beta"
  // is left out.
  expect(texts.sortInputFirst('al', ['Salt', 'Alpha', 'alto', 'Beta'])).toEqual([
    'Alpha',
    'alto',
    'Salt',
  ]);
  const banks = [{ name: 'Royal' }, { name: 'Zeal' }, { name: 'Ally' }];
  // With objects the third argument names the property to search. "Ally" moves to the front, and
  // the two names that only contain "al" follow.
  expect(texts.sortInputFirst('al', banks, 'name')).toEqual([banks[2], banks[0], banks[1]]);
});

describe('the text of an error that may be logged', () => {
  // JSON.stringify throws on a value that refers to itself, and the helper must then answer with
  // its fallback text.
  const loop: Record<string, unknown> = {};
  loop.self = loop;

  // An answer without a body gives undefined, because JSON.stringify(undefined) does. A failure
  // that has only a request gives a fixed sentence and nothing of its headers.
  test.each([
    [undefined, 'error: <unknown>'],
    [{ response: { data: { detail: 'no' } }, request: {} }, '{"detail":"no"}'],
    [{ response: {} }, undefined],
    [{ request: { headers: { authorization: 'secret' } } }, 'no response and not logging request'],
    [loop, 'error: <unknown>'],
  ])('case %#', (error, expected) => {
    expect(errors.getNonSensitiveErrStringForLogging(error)).toBe(expected);
  });

  test('holds the message but no header of the request', () => {
    // The error's own property names serve as the list of keys to write, at every depth. "config"
    // and "message" are on that list, so the inner message is kept, but "headers" is not, and the
    // token drops out with it.
    const error = Object.assign(new Error('refused'), {
      config: { headers: { authorization: 'secret' }, message: 'kept' },
    });
    const text = errors.getNonSensitiveErrStringForLogging(error);
    expect(text).toContain('refused');
    expect(text).toContain('kept');
    expect(text).not.toContain('secret');
  });
});

// The flow can change the answer for the same levels: "UploadStatements" alone counts with
// TAX_FILING_FLOW_15_OCT but not without a flow. One further level, "LinkMoreAccounts", turns the
// second row's true into false.
test.each([
  [['UploadStatements'], 'TAX_FILING_FLOW_15_OCT', true],
  [['UploadStatements', 'FetchingExpenses'], undefined, true],
  [['UploadStatements', 'FetchingExpenses', 'LinkMoreAccounts'], undefined, false],
  [['UploadStatements'], undefined, false],
  ['' as const, undefined, false],
])('levels %j with the flow %s: only statements %s', (levels, flow, expected) => {
  const { WEB_SIGNUP_FLOW } = jest.requireActual('../buckets');
  expect(checkHasOnlyUploadedStatements(levels, flow && WEB_SIGNUP_FLOW[flow])).toBe(expected);
});
