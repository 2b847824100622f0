/*
 * Supplies the wording of the income picker; isMFJ only extends the subtitle, and the other props
 * go to OptionPicker unchanged.
 */
import type { PickerRow } from '@/taxProfile/editorTexts';
import { OptionPicker, type SavedOptions } from '../OptionPicker';

type Props = SavedOptions & {
  rows: readonly PickerRow[];
  /** Married filing jointly. */
  isMFJ: boolean;
};

export const SelectIncomeSource = ({ isMFJ, ...picker }: Props) => (
  <OptionPicker
    {...picker}
    title="Income sources"
    subTitle={`Select all that apply to you${isMFJ ? ' and your spouse' : ''}`}
  />
);
