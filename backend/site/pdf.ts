/**
 * Writes a PDF by hand, as text. Each line is wrapped to the page's width, turned into drawing
 * commands from the top down, and put into numbered objects, followed by a table of where each
 * object begins. Those places and the stream lengths are counted in characters, which equals bytes
 * only because all text is reduced to ASCII on the way. A line may carry a second text, `right`,
 * that ends at the right margin.
 */
type Line = { text: string; right?: string; size?: number; height?: number; bullet?: boolean };

/**
 * In points on a page of 612 x 792, measured from the lower left corner: 60 are left free on
 * either side, and the first baseline lies 72 below the upper edge.
 */
const LEFT = 60;
const RIGHT = 552;
const TOP = 720;

/** Digits and signs of the built-in font, in thousandths of its size. */
const widthOf = (text: string, size: number) =>
  ([...text].reduce((sum, letter) => sum + (/[.,]/.test(letter) ? 278 : 556), 0) * size) / 1000;

/** What the font has besides the letters of Western Europe, and where. */
const SIGNS = new Map([...'‘’“”•–—'].map((sign, index) => [sign, 0x91 + index]));

/**
 * Gives a PDF string made of ASCII only, on which the lengths and places in `writePdf` rely. 'é'
 * becomes \351 and '’' becomes \222; a letter the font's encoding lacks here becomes '?'.
 */
const written = (text: string) => {
  const letters = [...text].map((letter) => {
    // Brackets delimit the string and a backslash starts an escape, so each needs a backslash of
    // its own.
    if (/[\\()]/.test(letter)) return `\\${letter}`;
    if (/[ -~]/.test(letter)) return letter;
    const place = SIGNS.get(letter) ?? letter.charCodeAt(0);
    return /[\u00a0-\u00ff]/.test(letter) || SIGNS.has(letter) ? `\\${place.toString(8)}` : '?';
  });
  return `(${letters.join('')})`;
};

/** Words are about half as wide as high. */
const wrap = (line: Line, size: number): Line[] => {
  // At size 13 a letter counts as 6.5 wide, so 492 / 6.5 gives 75 letters a line; at size 18 it is
  // 54.
  const most = Math.floor((RIGHT - LEFT) / (size / 2));
  // Takes as many whole words as fit, and cuts a word only when it alone is longer than a line. An
  // empty text matches nothing, and the fallback keeps it as one blank line that still takes up
  // its height.
  const texts = line.text.match(new RegExp(`\\S.{0,${most - 1}}(?=\\s|$)|\\S{${most}}`, 'g')) ?? [
    line.text,
  ];
  // Only the first piece gets the bullet; the following ones take the last entry, two spaces, as
  // an indent.
  const starts = line.bullet ? ['• ', '  '] : [''];
  return texts.map((text, index) => ({
    ...line,
    text: `${starts[index] ?? starts.at(-1)}${text}`,
  }));
};

const draw = (lines: Line[]) => {
  // Starts anew on each page, and nothing here begins another page when the lines run out of room:
  // at the usual height of 24, the 30th line already stands at 24. The caller has to divide the
  // lines.
  let y = TOP;
  return lines
    .flatMap((line) => wrap(line, line.size ?? 13))
    .flatMap(({ text, right, size = 13, height = 24 }) => {
      const put = (x: number, what: string) =>
        `BT /F1 ${size} Tf 1 0 0 1 ${x.toFixed(1)} ${y} Tm ${written(what)} Tj ET`;
      // For the right text '$12.50' at size 13, the width is (5 x 556 + 278) x 13 / 1000 = 39.8,
      // so it starts at 512.2 and ends at 552.
      const drawn = [
        put(LEFT, text),
        ...(right === undefined ? [] : [put(RIGHT - widthOf(right, size), right)]),
      ];
      // Only after both texts are drawn, as `put` reads y when it is called and they share a
      // baseline.
      y -= height;
      return drawn;
    })
    .join('\n');
};

/** A plain PDF file, one list of lines a page. */
export const writePdf = (pages: Line[][]): string => {
  // Objects 1 to 3 are the catalog, the page list and the font. Each page then takes two numbers,
  // itself and its content: 4 and 5, then 6 and 7. The order of `objects` must match this.
  const pageNumber = (index: number) => 4 + index * 2;
  const kids = pages.map((_, index) => `${pageNumber(index)} 0 R`).join(' ');
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    `<< /Type /Pages /Kids [${kids}] /Count ${pages.length} >>`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica /Encoding /WinAnsiEncoding >>',
    ...pages.flatMap((lines, index) => {
      const content = draw(lines);
      return [
        `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 612 792] /Resources << /Font << /F1 3 0 R >> >> /Contents ${pageNumber(index) + 1} 0 R >>`,
        `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
      ];
    }),
  ];
  let file = '%PDF-1.4\n';
  const places = objects.map((object, index) => {
    // Taken before the object is appended. The first one begins at 9, the length of the header
    // line.
    const place = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    // The space before the line break counts: each entry of this table has to be exactly 20 bytes
    // long.
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  // One more than the objects, for the free entry 0 that opens the table: a file of one page has 5
  // objects and size 6.
  const size = objects.length + 1;
  // `file` itself is not changed here, so its length is the place where 'xref' begins, which is
  // what startxref has to name.
  return `${file}xref\n0 ${size}\n0000000000 65535 f \n${places.join('')}trailer\n<< /Size ${size} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
};
