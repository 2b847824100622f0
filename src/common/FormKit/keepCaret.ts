import type { TextInput } from 'react-native';

type BrowserField = {
  value: string;
  selectionStart?: number | null;
  setSelectionRange: (start: number, end: number) => void;
};

/**
 * Browsers send the caret to the end when a typed text comes back formatted, and the next digit
 * would land there. Phones keep its distance from the end, and so does this.
 */
export const keepCaret = (input: TextInput | null) => {
  const field = input as unknown as BrowserField | null;
  if (typeof field?.selectionStart !== 'number') return;
  const fromEnd = field.value.length - field.selectionStart;
  queueMicrotask(() => {
    const place = Math.max(field.value.length - fromEnd, 0);
    field.setSelectionRange(place, place);
  });
};
