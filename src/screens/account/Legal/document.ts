export type Section = { title: string; text: string };

/** One section after the other, numbered from the given number on. */
export const writeSections = (sections: Section[], first = 1) =>
  sections.map(({ title, text }, i) => `${first + i}. ${title}\n\n${text.trim()}`).join('\n\n');

export const listTitles = (sections: Section[]) =>
  sections.map(({ title }, i) => `${i + 1}. ${title}`).join('\n');
