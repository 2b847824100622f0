/*
 * Shows the remainder as the last row of the form, with a field to change it but no delete button,
 * because a split always has a remainder, even one of 0.
 */
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { themeColor } from '@/kit/theme';
import type { SplitEditor } from '../hooks/useSplitExpense';
import { AmountField } from './AmountField';
import { SplitRow } from './SplitRow';

const TITLE = 'Non-Deduction';

/** What of the expense is no deduction. */
export const SplitExpenseItemND = ({ editor }: { editor: SplitEditor }) => {
  const { rowMotion } = editor;
  const row = useRef<View>(null);
  // The parts are numbered, so this word cannot clash with the key of a part's row.
  useEffect(() => rowMotion.addRow('remainder', row.current), [rowMotion]);
  return (
    <View ref={row}>
      <SplitRow
        icon={{ type: 'CROSS', color: themeColor.velmorOrange }}
        title={TITLE}
        subtitle="Personal expense"
      >
        <AmountField of={TITLE} amount={editor.split.remainder} onEnter={editor.enterRemainder} />
      </SplitRow>
    </View>
  );
};
