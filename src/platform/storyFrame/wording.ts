/**
 * Builds the scripts that turn a story's words from 'You' to 'I' and back. Each ends early on a
 * page without the line, and the closing `true` gives the plain last value that the WebView's
 * `injectJavaScript` asks for.
 */
const change = (steps: string) => `(function () {
  var line = document.getElementById('text-to-replace');
  if (!line) return;
  ${steps}
})(); true;`;

/** Scripts for the page of a story. */
export const WORDING = {
  owner: change(`
  if (line.textContent === 'You saved') line.textContent = 'I saved';
  if (line.textContent.indexOf('You deducted') >= 0) {
    line.style.cssText = 'white-space: pre;';
    line.textContent = '   I deducted';
  }`),
  app: change(`
  if (line.textContent === 'I saved') line.textContent = 'You saved';
  if (line.textContent.indexOf('I deducted') >= 0) {
    line.removeAttribute('style');
    line.textContent = line.textContent.replace('I', 'You');
  }`),
};
