/*
 * Shares text or a file through the browser's own sheet, and falls back to the clipboard or a
 * download where that is missing or fails. Closing the sheet is an answer, not a failure, so it
 * triggers no fallback.
 */
import type { FileShareResult, ShareResult } from '.';

const wasDismissed = (error: unknown) =>
  error instanceof DOMException && error.name === 'AbortError';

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
    if (wasDismissed(error)) return { action: 'dismissedAction' };
    // Any other refusal still leaves the text on the clipboard; if that fails too, the caller gets
    // the rejection.
    return copy(text);
  }
};

const save = (address: string, name: string): FileShareResult => {
  const link = document.createElement('a');
  link.href = address;
  link.download = name;
  link.click();
  return 'shared';
};

/** Browsers that cannot share files save them. */
export const shareFile = async (
  address: string,
  { title }: { title: string },
): Promise<FileShareResult> => {
  const content = await (await fetch(address)).blob();
  // "image/png" gives "png", and so does a type without a slash.
  const [, ending = 'png'] = content.type.split('/');
  const file = new File([content], `velmor.${ending}`, { type: content.type });
  const sheet = { files: [file], title };
  // A browser without canShare gives undefined here and saves as well.
  if (!navigator.canShare?.(sheet)) return save(address, file.name);
  try {
    await navigator.share(sheet);
    return 'shared';
  } catch (error) {
    return wasDismissed(error) ? 'dismissed' : save(address, file.name);
  }
};
