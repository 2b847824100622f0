/*
 * Pins down what the privacy rules hide and what they must leave readable. Plain texts are judged
 * by patterns; records are judged by the names of their fields first and by their values after
 * that.
 */
import { hideInText, withoutPersonalData } from './privacy';

const H = '[hidden]';

test.each([
  ['Request failed with status code 500', 'Request failed with status code 500'],
  ['GET_TRANSACTIONS_SUCCEEDED_FOR_ALL_YEARS in 1.40.0', null],
  ['setreferAndEarnExperimentBucketId13', null],
  ['No account for maria.lopez+tax@mail.test', `No account for ${H}`],
  ['You owe $1,204.50 by April', `You owe ${H} by April`],
  ['Sum 1204.50, paid', `Sum ${H}, paid`],
  ['Call +1 (415) 555-0132', `Call ${H}`],
  ['Bearer abc.def', H],
  ['token link-sandbox-3f1c2a90-77aa-4d1c-9d0e-1f', `token ${H}`],
  ['https://a.test/tax/?income=90000&email=m%40a.test failed', 'https://a.test/tax/ failed'],
])('of the text "%s" this is left: %s', (text, left) => {
  // A null in the table means that the text must come through unchanged.
  expect(hideInText(text)).toBe(left ?? text);
});

test('records keep what explains a fault and lose what belongs to the person', () => {
  // The 40 characters at the end would be hidden as a key in an ordinary text; the field's name
  // alone exempts them.
  const session_url = `https://recorder.test/session/${'0a'.repeat(20)}`;
  // The status stays as a whole number under a harmless name, while tax_id is hidden although it
  // ends in _id.
  const answer = { detail: 'Not valid', first_name: 'Maria', status: 4, tax_id: 123456789 };
  // The discount is hidden for its fraction, not its name. The errorObj text is parsed and cleaned
  // field by field; newData is cut off, cannot be parsed and is hidden whole.
  expect(
    withoutPersonalData({
      session_url,
      short_desc: 'SaveExpense',
      screen: 'ExpenseDetail',
      eventName: 'AF_LOGIN',
      expense_id: 77,
      merchant_name: 'Corner Bakery',
      expense_amount: 12,
      discount: 12.5,
      account_name: 'Checking',
      text: 'Pay Maria',
      errorObj: JSON.stringify(answer),
      newData: '{"merchant_name":"Corner Bak',
      values: [{ email: 'maria@mail.test', isNew: true }],
    }),
  ).toEqual({
    session_url,
    short_desc: 'SaveExpense',
    screen: 'ExpenseDetail',
    eventName: 'AF_LOGIN',
    expense_id: 77,
    merchant_name: H,
    expense_amount: H,
    discount: H,
    account_name: H,
    text: H,
    errorObj: JSON.stringify({ ...answer, first_name: H, tax_id: H }),
    newData: H,
    values: [{ email: H, isNew: true }],
  });
});
