/*
 * Runs `dateField` through a table of modes and typed texts, and checks that each date it reads
 * survives being written and read again.
 */
import { dateField } from './dateField';

const at = new Date('2024-01-31T10:15:00');
const limits = { minimumDate: new Date('2023-01-01'), maximumDate: new Date('2024-12-31') };

test.each([
  ['date', '2024-02-15', '2024-02-15T00:00:00'],
  ['date', '2031-02-15', undefined],
  ['date', '0002-02-15', undefined],
  ['time', '18:45', '2024-01-31T18:45:00'],
  ['datetime', '2024-02-15T18:45', '2024-02-15T18:45:00'],
  ['date', '', undefined],
] as const)('a %s field that holds %j gives %s', (mode, text, date) => {
  // Only the date rows get limits, so 2031 and 0002 are turned away there.
  const field = dateField(mode, mode === 'date' ? limits : {});
  expect(field.read(text, at)).toEqual(date && new Date(date));
  if (date) expect(field.read(field.write(new Date(date)), at)).toEqual(new Date(date));
});
