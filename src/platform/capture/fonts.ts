import { inlineAddresses } from './inlineAddresses';

/** What a service has put into the page, such as Google's button, keeps its rules to itself. */
const isOwn = ({ href }: CSSStyleSheet) => !href || new URL(href).origin === location.origin;

/** The app's own fonts that some elements are written in, for a drawing that knows no others. */
export const fontsOf = async (elements: Element[]): Promise<HTMLStyleElement> => {
  const families = new Set(elements.map((element) => getComputedStyle(element).fontFamily));
  const names = [...families].join().replaceAll('"', '').split(/,\s*/);
  const faces = Array.from(document.styleSheets)
    .filter(isOwn)
    .flatMap((sheet) => Array.from(sheet.cssRules))
    .filter((rule) => rule instanceof CSSFontFaceRule)
    .filter(({ style }) =>
      names.includes(style.getPropertyValue('font-family').replaceAll('"', '')),
    );
  const style = document.createElement('style');
  const rules = await Promise.all(faces.map(({ cssText }) => inlineAddresses(cssText)));
  style.textContent = rules.join('\n');
  return style;
};
