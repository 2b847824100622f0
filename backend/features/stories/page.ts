import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { escaped } from './art/kit';

export interface StoryPage {
  /** From the light behind the drawing to the edges. */
  ground: [light: string, edge: string];
  accent: string;
  drawing: string;
  opening: 'You saved' | 'You deducted';
  figure: string;
  rest: string;
}

const FONTS = { 600: 'Inter-SemiBold', 800: 'Inter-ExtraBold' };

let logo: string | undefined;
const logoShape = () => {
  logo ??= /<path[^>]* d="([^"]+)"/.exec(
    readFileSync(join(__dirname, '../../../public/icon.svg'), 'utf8'),
  )?.[1];
  return `<svg viewBox="8 10 56 52" width="22" height="20" aria-hidden="true"><path fill="#4AFFE0" d="${logo}"/></svg>`;
};

/** A story as people see and share it: one screen, whatever its size. */
export const storyPage = (fontUrl: (name: string) => string, story: StoryPage) => {
  const { ground, accent, drawing, opening, figure, rest } = story;
  const faces = Object.entries(FONTS).map(
    ([weight, name]) =>
      `@font-face { font-family: Inter; font-weight: ${weight}; src: url("${fontUrl(name)}") format("woff2"); }`,
  );
  const figureSize = Math.min(27, 134 / figure.length);
  return `<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${opening} ${escaped(figure)}</title>
<style>
  ${faces.join('\n  ')}
  html, body { height: 100%; margin: 0; }
  body { box-sizing: border-box; display: flex; flex-direction: column; align-items: center;
    padding: 9vh 7vw 3.5vh; overflow: hidden; text-align: center; color: #FFF;
    font: 600 min(5.6vw, 3.1vh)/1.3 Inter, system-ui, sans-serif;
    background: radial-gradient(circle at 50% 34%, ${ground[0]}, ${ground[1]} 78%); }
  .drawing { flex: 1; min-height: 0; width: 100%; margin-bottom: 3vh; }
  .drawing svg { width: 100%; height: 100%; }
  p { margin: 0; }
  .heavy, .opening, .figure { font-weight: 800; }
  .opening { font-size: min(8vw, 4.4vh); line-height: 1.2; }
  /* As wide as these words, so that "   I deducted" stands in the middle too. */
  .deducted { width: 6.82em; text-align: left; white-space: nowrap; }
  .figure { font-size: min(${figureSize}vw, ${figureSize * 0.56}vh); line-height: 1.08; letter-spacing: -0.045em; margin-bottom: 0.07em; color: ${accent}; }
  .rest { max-width: 17em; min-height: 2.6em; text-wrap: balance; }
  .sign { display: flex; align-items: center; gap: 7px; margin-top: 2.5vh; font-size: 15px; }
</style>
</head>
<body>
<div class="drawing">${drawing}</div>
<p class="opening${opening === 'You deducted' ? ' deducted' : ''}" id="text-to-replace">${opening}</p>
<p class="figure">${escaped(figure)}</p>
<p class="rest">${escaped(rest)}</p>
<p class="sign">${logoShape()}Velmor</p>
</body>
</html>`;
};
