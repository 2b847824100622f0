/*
 * Runs `fontsOf` outside a browser by defining on `globalThis` the few page objects it reads.
 */
import { fontsOf } from './fonts';

class FontFace {
  cssText: string;
  style: { getPropertyValue: () => string };
  constructor(family: string) {
    this.cssText = `@font-face { font-family: ${family}; }`;
    this.style = { getPropertyValue: () => `"${family}"` };
  }
}

test('a picture gets the fonts it is written in, whatever sheets services add to the page', async () => {
  const foreign = {
    href: 'https://service.test/button.css',
    // Browsers throw like this when a page reads the rules of a sheet from another origin, so
    // `fontsOf` has to sort such sheets out by `href` before it touches their rules.
    get cssRules(): never {
      throw new DOMException('Not yours', 'SecurityError');
    },
  };
  // A null `href`, as inline styles have, counts as the app's own. Of the two fonts, Kalam alone
  // is among the names in `Kalam, sans-serif`.
  const own = { href: null, cssRules: [new FontFace('Kalam'), new FontFace('Caveat')] };
  const page = {
    CSSFontFaceRule: FontFace,
    location: { origin: 'https://velmor.test' },
    document: { styleSheets: [foreign, own], createElement: () => ({ textContent: '' }) },
    getComputedStyle: () => ({ fontFamily: 'Kalam, sans-serif' }),
  };
  for (const [name, value] of Object.entries(page))
    Object.defineProperty(globalThis, name, { value, configurable: true });
  const { textContent } = await fontsOf([{} as Element]);
  expect(textContent).toBe('@font-face { font-family: Kalam; }');
});
