/** What a formatted field never changes by itself, unlike its commas, hyphens and brackets. */
export const TYPED_BY_HAND = { MASK: /\d/g, AMOUNT: /[\d.]/g } as const;

const place = (text: string, kept: RegExp, count: number) => {
  if (count === 0) return 0;
  const found = [...text.matchAll(kept)];
  return (found[count - 1]?.index ?? text.length - 1) + 1;
};

/** Where the caret of `typed` belongs in `shown`, the text that the field made of it. */
export const caretIn = (shown: string, typed: string, caret: number, kept: RegExp): number => {
  const own = (text: string) => (text.match(kept) ?? []).join('');
  const [before, after] = [own(typed.slice(0, caret)), own(typed.slice(caret))];
  if (after === '') return shown.length;
  const all = own(shown);
  // Digits were cut off at the end, or none at all.
  const isCounted = all.length <= before.length + after.length && all.startsWith(before);
  // Otherwise they were added or refused at the caret, and those behind it are the same.
  return place(shown, kept, isCounted ? before.length : Math.max(all.length - after.length, 0));
};

type BrowserField = {
  value: string;
  selectionStart?: number | null;
  setSelectionRange: (start: number, end: number) => void;
};

/**
 * Browsers send the caret to the end when a typed text comes back formatted, and the next digit
 * would land there. Phones keep it by themselves. Called with the field as it was typed into.
 */
export const keepCaret = (input: unknown, kept: RegExp) => {
  const field = input as BrowserField | null | undefined;
  if (typeof field?.selectionStart !== 'number') return;
  const { value: typed, selectionStart: caret } = field;
  queueMicrotask(() => {
    if (field.value === typed) return;
    const next = caretIn(field.value, typed, caret, kept);
    field.setSelectionRange(next, next);
  });
};
