/** Cuts a text where a searched one occurs, whatever its case. */
export const splitAtMatches = (text: string, searched: string) => {
  if (!searched) return [{ text, isMatch: false }];
  const literally = searched.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
  return text
    .split(new RegExp(`(${literally})`, 'i'))
    .map((part, index) => ({ text: part, isMatch: index % 2 === 1 }))
    .filter((part) => part.text !== '');
};
