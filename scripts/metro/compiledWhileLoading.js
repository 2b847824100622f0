/** Chromium then compiles all functions of a script while it still arrives, beside the page's thread. */
const HINT = '//# allFunctionsCalledOnLoad\n';

/** Puts the hint at the head of the scripts that a browser's page starts with. */
module.exports = (serialize) =>
  Object.assign(async (...args) => {
    const result = await serialize(...args);
    for (const artifact of result.artifacts ?? []) {
      if (artifact.type === 'js' && !artifact.metadata.isAsync)
        artifact.source = HINT + artifact.source;
    }
    return result;
  }, serialize);
