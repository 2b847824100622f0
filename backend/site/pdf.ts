type Line = { text: string; right?: string; size?: number };

const LEFT = 60;
const RIGHT = 552;
const TOP = 720;
const LINE_HEIGHT = 28;

/** Digits and signs of the built-in font, in thousandths of its size. */
const widthOf = (text: string, size: number) =>
  ([...text].reduce((sum, letter) => sum + (/[.,]/.test(letter) ? 278 : 556), 0) * size) / 1000;

const written = (text: string) =>
  `(${text.replace(/[^ -~]/g, '?').replace(/[\\()]/g, (letter) => `\\${letter}`)})`;

const draw = (lines: Line[]) =>
  lines
    .flatMap(({ text, right, size = 13 }, index) => {
      const y = TOP - index * LINE_HEIGHT;
      const put = (x: number, what: string) =>
        `BT /F1 ${size} Tf 1 0 0 1 ${x.toFixed(1)} ${y} Tm ${written(what)} Tj ET`;
      return [
        put(LEFT, text),
        ...(right === undefined ? [] : [put(RIGHT - widthOf(right, size), right)]),
      ];
    })
    .join('\n');

/** A plain PDF file, one list of lines a page. */
export const writePdf = (pages: Line[][]): string => {
  const pageNumber = (index: number) => 4 + index * 2;
  const kids = pages.map((_, index) => `${pageNumber(index)} 0 R`).join(' ');
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    `<< /Type /Pages /Kids [${kids}] /Count ${pages.length} >>`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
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
    const place = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  const size = objects.length + 1;
  return `${file}xref\n0 ${size}\n0000000000 65535 f \n${places.join('')}trailer\n<< /Size ${size} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
};
