/*
 * Checks how the stored status becomes rows for the progress list and how amounts become payment
 * rows. Progress is compared as short text of id and state, which makes order and nesting visible
 * at once.
 */
import { getFileTaxProgressStatusData, getTaxReturnData } from './statusData';

const entry = (id: number) => ({ id, display_name: `Step ${id}` });

// Each case gives a name, the pending data and the expected rows. Empty brackets stand for a
// pending step with an empty list of parts; rows without brackets have no list at all.
test.each([
  ['nothing pending', null, ['1 COMPLETED', '8 UNINITIALISED']],
  [
    'a step without parts',
    { status: entry(2), sub_status_data: null },
    ['1 COMPLETED', '2 PENDING []', '8 UNINITIALISED'],
  ],
  [
    'a part that is none of the two',
    {
      status: entry(5),
      sub_status_data: {
        completed_sub_status_list: [entry(3)],
        in_progress_sub_status: null,
        not_initiated_sub_status_list: [entry(4)],
      },
    },
    ['1 COMPLETED', '5 PENDING [3 COMPLETED,4 UNINITIALISED]', '8 UNINITIALISED'],
  ],
])('the progress with %s', (_, in_progress_status_data, expected) => {
  // Steps 1 and 8 are the same in every case, so that the pending one can be seen to come between
  // them.
  const rows = getFileTaxProgressStatusData({
    completed_status_list: [entry(1)],
    in_progress_status_data,
    not_initiated_status_list: [entry(8)],
  });
  const text = (row: { id: number; statusType: string }) => `${row.id} ${row.statusType}`;
  expect(
    rows.map((row) =>
      row.subStatusDetails ? `${text(row)} [${row.subStatusDetails.map(text)}]` : text(row),
    ),
  ).toEqual(expected);
});

test('of the amounts, those count that are there and belong to a known state', () => {
  // One amount as text, one under an abbreviation that is no state, and one that is null: only the
  // first makes a row.
  const states = { NY: '120.50', XX: 3, OR: null };
  expect(getTaxReturnData({ federal_returns: '-300.25', state_returns: states })).toEqual([
    { taxTitle: 'Federal taxes', amount: -300.25 },
    { taxTitle: 'New York state taxes', amount: 120.5 },
  ]);
  // Zero is an amount and keeps its row, unlike null.
  expect(getTaxReturnData({ federal_returns: 0, state_returns: null })).toHaveLength(1);
  expect(getTaxReturnData({ federal_returns: null, state_returns: null })).toEqual([]);
});
