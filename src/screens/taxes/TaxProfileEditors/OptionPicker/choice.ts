import type { PickerRow } from '@/taxProfile/editorTexts';

export const NONE_OF_THE_ABOVE = 'None of the above';

/** What the answer holds, by position; "None of the above" stands after the last row. */
const titlesOf = (rows: readonly PickerRow[]) => [
  ...rows.map(({ title }) => title),
  NONE_OF_THE_ABOVE,
];

/** Answers that no row offers are left out. */
export const getOptionIndices = (rows: readonly PickerRow[], answers: readonly string[]) =>
  answers.map((answer) => titlesOf(rows).indexOf(answer)).filter((index) => index >= 0);

export const getOptionTitles = (rows: readonly PickerRow[], indices: readonly number[]) =>
  indices.flatMap((index) => titlesOf(rows)[index] ?? []);

/** "None of the above" stands alone. */
export const getNewSelection = (
  selection: readonly number[],
  { index, checked, none }: { index: number; checked: boolean; none: number },
) => {
  const others = selection.filter((one) => one !== index);
  if (!checked) return others;
  return index === none ? [none] : [...others.filter((one) => one !== none), index];
};
