/** Changes a generated file once, or says that a newer Expo generates another one. */
exports.replaceText = (contents, found, replacement) => {
  if (contents.includes(replacement)) return contents;
  if (!contents.includes(found)) throw new Error(`A generated project lacks "${found.trim()}"`);
  return contents.replace(found, () => replacement);
};
