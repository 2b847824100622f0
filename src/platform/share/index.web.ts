import type { ShareResult } from '.';

const copy = async (text: string): Promise<ShareResult> => {
  await navigator.clipboard.writeText(text);
  return { action: 'copiedAction' };
};

/** Not every browser has a share sheet; the others copy the text. */
export const shareText = async (text: string): Promise<ShareResult> => {
  if (!navigator.share) return copy(text);
  try {
    await navigator.share({ text });
    return { action: 'sharedAction' };
  } catch (error) {
    if (error instanceof DOMException && error.name === 'AbortError')
      return { action: 'dismissedAction' };
    return copy(text);
  }
};
