// Pictures that no icon set has. Each shape gets its size and colour and returns SVG.
import { LOGO_CANVAS, logo, logoTile } from './logo.mjs';
import { badge, put } from './pictures/kit.mjs';
import { thing } from './pictures/things.mjs';
import { cutOut, disc, outline, signs, star } from './signs.mjs';

/**
 * The extra attributes are put directly before d, so they must end with a space; the same holds
 * for fill. The colour is left to currentColor, which the surrounding element sets.
 */
const stroke = (d, width = 2, more = '') =>
  `<path fill="none" stroke="currentColor" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}d="${d}"/>`;
const fill = (d, colour = 'currentColor', more = '') => `<path fill="${colour}" ${more}d="${d}"/>`;
const box = (x, y, w, h, r, colour, more = '') =>
  `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${r}" fill="${colour}" ${more}/>`;
/**
 * SVG applies these from right to left: content is scaled, then turned about its own origin, then
 * moved. So x and y are in the units of the parent and don't change with the scale.
 */
const place = (content, x, y, scale, turn = 0) =>
  `<g transform="translate(${x} ${y})${turn ? ` rotate(${turn})` : ''} scale(${scale})">${content}</g>`;

/** The logo without the room around it. */
const emblem = (size) => place(logo(), -size / 6, -size / 6, size / 54);

/**
 * All measures follow from the font size: the text starts 1.32 sizes to the right and its baseline
 * is 0.87 sizes down. What is passed as more goes inside the text element, so a tspan continues
 * the line without knowing where the name ends.
 */
const wordmark = (size, x, y, more = '') =>
  `${place(emblem(size), x, y, 1)}<text x="${x + size * 1.32}" y="${y + size * 0.87}" font-family="Inter" font-weight="700" font-size="${size}" letter-spacing="${size * -0.02}" fill="#FFFFFF">Velmor${more}</text>`;

/**
 * Fades in two steps, from alpha in the middle to 40 percent of it halfway and to nothing at the
 * rim: 0.75, 0.3, 0. The id is what url(#...) refers to, so two pictures in one document need
 * different ones.
 */
const radial = (id, colour, alpha) =>
  `<defs><radialGradient id="${id}" cx="0.5" cy="0.5" r="0.5"><stop offset="0" stop-color="${colour}" stop-opacity="${alpha}"/><stop offset="0.5" stop-color="${colour}" stop-opacity="${alpha * 0.4}"/><stop offset="1" stop-color="${colour}" stop-opacity="0"/></radialGradient></defs>`;

// An edge glow is brightest at the middle of its edge and has faded out at both ends.
const edgeGlow =
  (cx, cy) =>
  ({ w, h, colour, id }) =>
    `${radial(id, colour, 0.75)}<ellipse cx="${cx * w}" cy="${cy * h}" rx="${w > h ? w / 2 : w}" ry="${w > h ? h : h / 2}" fill="url(#${id})"/>`;

/**
 * The tail's dashes are nearly without length, and the round ends turn them into dots 3 wide. The
 * head is a separate, solid stroke. The shorter side sets the scale, with 48 drawing units to it,
 * so the arrow isn't distorted.
 */
const curve =
  (d, head) =>
  ({ w, h }) =>
    place(stroke(d, 3, 'stroke-dasharray="0.1 7" ') + stroke(head, 3.4), 0, 0, Math.min(w, h) / 48);

/**
 * Takes no size: the paths that use it are written for a fixed area of about 120 by 60.
 */
const dash = (d) => () => stroke(d, 2, 'stroke-dasharray="6 6" ');

/** An ornament: level and the same from both ends, since people read a curve beside a sum as data. */
const ripples = ({ w, h }) =>
  [0.3, 0.22, 0.14, 0.06, -0.06, -0.14, -0.22, -0.3]
    .map((height, i) => {
      // A positive height bends the line up, a negative one down, around the middle. With h 100
      // and a height of 0.3 the bow is 39, so the crests are at y 11.
      const [middle, bow] = [h / 2, h * height * 1.3];
      // Two equal waves that meet at half the width. Handles at the crests, the middle and the
      // ends are level, so the line has no kinks and looks the same from left and right.
      const d = `M0 ${middle}C${w * 0.12} ${middle} ${w * 0.13} ${middle - bow} ${w * 0.25} ${middle - bow}S${w * 0.38} ${middle} ${w / 2} ${middle}S${w * 0.63} ${middle - bow} ${w * 0.75} ${middle - bow}S${w * 0.88} ${middle} ${w} ${middle}`;
      return `<g opacity="${[0.9, 0.65, 0.45, 0.3][Math.min(i, 7 - i)]}">${stroke(d, 1.6)}</g>`;
    })
    .join('');

/**
 * Drawn around the origin so that it turns about its middle. The replacement changes the first
 * currentColor, and cutOut writes it once.
 */
const dollarCard = (x, y, turn, colour) =>
  place(
    box(-42, -56, 84, 112, 12, colour) +
      place(cutOut('disc', 'dollar').replace('currentColor', '#FFFFFF'), -17, -38, 1.4) +
      box(-28, 10, 56, 7, 3.5, '#FFFFFF', 'opacity="0.85"') +
      box(-18, 26, 36, 6, 3, '#FFFFFF', 'opacity="0.45"'),
    x,
    y,
    1,
    turn,
  );

/**
 * Each function takes one object and picks what it needs: size, colour, an id for its gradient, or
 * helpers such as icon and scene. Shapes that ignore w and h have a fixed canvas, so whoever uses
 * them must give the matching one.
 */
export const shapes = {
  aiStar: () => fill(star(10.5, 13, 9.5)) + fill(star(19.4, 5, 4)) + fill(star(20, 20, 2.6)),
  aiCross: () => fill(star(10, 14, 8.6)) + stroke('M16.5 3.5l5 5M21.5 3.5l-5 5', 1.9),
  bullet: () => fill(disc(12, 12, 4)),
  caretDown: () =>
    fill('M6.6 9h10.8a1 1 0 0 1 .7 1.7l-5.4 5.5a1 1 0 0 1-1.4 0l-5.4-5.5A1 1 0 0 1 6.6 9Z'),
  radioChecked: () =>
    '<circle cx="12" cy="12" r="10" fill="none" stroke="currentColor" stroke-width="2"/><circle cx="12" cy="12" r="5.4" fill="currentColor"/>',
  dot: ({ w }) => fill(disc(w / 2, w / 2, w / 2)),
  // The door is a second subpath inside the house, and the even-odd rule makes it a hole through
  // which the background shows.
  houseFilled: () =>
    fill(
      'M2 10a3 3 0 0 1 1.1-2.3l7-5.9a3 3 0 0 1 3.8 0l7 5.9A3 3 0 0 1 22 10v9a3 3 0 0 1-3 3H5a3 3 0 0 1-3-3ZM9 22h6v-7.6a1.4 1.4 0 0 0-1.4-1.4h-3.2A1.4 1.4 0 0 0 9 14.4Z',
      'currentColor',
      'fill-rule="evenodd" ',
    ),
  // The three lines of print are closed outlines within the receipt's outline, so even-odd cuts
  // them out. Strokes would need a second colour here.
  receiptFilled: () =>
    fill(
      `M4 1.2L7 3l2.6-1.7L12 3l2.4-1.7L17 3l3-1.8a1 1 0 0 1 1 .9v19.8a1 1 0 0 1-1 .9L17 21l-2.6 1.7L12 21l-2.4 1.7L7 21l-3 1.8a1 1 0 0 1-1-.9V2.1a1 1 0 0 1 1-.9Z${outline(
        [
          [8, 8],
          [14, 8],
        ],
        1.9,
      )}${outline(
        [
          [8, 12],
          [16, 12],
        ],
        1.9,
      )}${outline(
        [
          [8, 16],
          [13, 16],
        ],
        1.9,
      )}`,
      'currentColor',
      'fill-rule="evenodd" ',
    ),

  // The pile icons are fixed to a 30 x 30 canvas.
  cpaPile: () =>
    '<circle cx="15" cy="15" r="11.792" fill="#FFC94A" stroke="#FFC94A" stroke-width="1.417"/>' +
    '<g fill="none" stroke="#000000" stroke-width="1.111" stroke-linejoin="round" stroke-linecap="round"><circle cx="15" cy="10.9" r="3.254"/><path d="M8.2 21.6c.3-3.3 2.3-5.2 4.7-5.6l2.1 2.2 2.1-2.2c2.4.4 4.4 2.3 4.7 5.6M15 18.2l-1 1.4 1 3.6 1-3.6Z"/></g>',
  // Both hands are one outline with a bend. As two outlines they would overlap at the centre, and
  // even-odd would fill that spot again.
  laterPile: () =>
    fill(
      disc(15, 15, 12.5) +
        outline(
          [
            [15, 7.8],
            [15, 15.2],
            [19.6, 18.6],
          ],
          1.9,
        ),
      '#FFFFFF',
      'fill-rule="evenodd" ',
    ),
  // Plate and sign are made for a canvas of 24; the scale of 1.25 brings them to 30 and the middle
  // from 12 to 15.
  possiblePile: () =>
    place(fill(disc(12, 12, 10) + signs.question, '#FFFFFF', 'fill-rule="evenodd" '), 0, 0, 1.25),

  emblem: ({ w }) => emblem(w),
  emblemLink: () =>
    place(emblem(36), 1, 2, 1) +
    place(
      stroke(
        'M10 13a5 5 0 0 0 7.54.54l3-3a5 5 0 0 0-7.07-7.07l-1.72 1.71M14 11a5 5 0 0 0-7.54-.54l-3 3a5 5 0 0 0 7.07 7.07l1.71-1.71',
      ),
      58,
      6,
      1.16,
    ) +
    fill(disc(46, 20, 2)),
  appIcon: ({ w }) => place(logoTile(), 0, 0, w / LOGO_CANVAS),
  // The name takes about 4.6 sizes of width. The size is limited by height or width, whichever is
  // tighter, and the rest is shared out evenly. At 470 by 200 the size is 100, starting at x 5, y
  // 50.
  wordmark: ({ w, h }) => {
    const size = Math.min(h, w / 4.7);
    return wordmark(size, (w - size * 4.6) / 2, (h - size) / 2);
  },
  // Sized by the width alone and set at the left edge: a width of 835 gives a size of 100 and a
  // gap of 25 before the second word.
  storiesWordmark: ({ w, h }) => {
    const size = w / 8.35;
    const more = `<tspan dx="${size * 0.25}" fill="#4AFFE0">Stories</tspan>`;
    return wordmark(size, 0, (h - size) / 2, more);
  },
  // Four arcs of one circle around 12, 12 with radius 8.4, each ending where a neighbour begins.
  // The last one first draws the bar from the middle to the right edge, then bends down to 17.6,
  // 18.2.
  googleG: () =>
    [
      ['#EA4335', 'M4.6 8.3A8.4 8.4 0 0 1 18 6.1'],
      ['#FBBC05', 'M4.6 15.7A8.4 8.4 0 0 1 4.6 8.3'],
      ['#34A853', 'M17.6 18.2A8.4 8.4 0 0 1 4.6 15.7'],
      ['#4285F4', 'M12.2 12h8.2a8.4 8.4 0 0 1-2.8 6.2'],
    ]
      .map(([colour, d]) => `<path fill="none" stroke="${colour}" stroke-width="3.8" d="${d}"/>`)
      .join(''),
  fourSquares: () =>
    `<circle cx="24" cy="24" r="24" fill="#FFFFFF"/>${box(13, 13, 10, 10, 0, '#F25022') + box(25, 13, 10, 10, 0, '#7FBA00') + box(13, 25, 10, 10, 0, '#00A4EF') + box(25, 25, 10, 10, 0, '#FFB900')}`,
  // The icon comes from the caller. One of 24 units becomes 21.6 wide, and the offset of 9.2 puts
  // its middle at 20, the centre of the disc.
  merchant: ({ icon }) =>
    `<circle cx="20" cy="20" r="20" fill="#212121"/>${place(icon('store'), 9.2, 9.2, 0.9)}`,
  roundBack: ({ icon }) =>
    `<circle cx="18" cy="18" r="18" fill="#000000"/>${place(icon('arrow-left'), 7.2, 7.2, 0.9)}`,
  // The contact lines are fractions of the size, but their stroke is not. At 90 by 60 they run at
  // x 29.7 and 60.3 and at y 19.8 and 40.2.
  chip: ({ w, h }) =>
    box(0, 0, w, h, h * 0.18, 'currentColor') +
    `<g fill="none" stroke="#000000" stroke-opacity="0.45" stroke-width="1.2"><path d="M0 ${h * 0.33}H${w * 0.33}V${h * 0.67}H0M${w} ${h * 0.33}H${w * 0.67}V${h * 0.67}H${w}M${w * 0.33} ${h * 0.33}L${w * 0.42} 0M${w * 0.67} ${h * 0.33}L${w * 0.58} 0M${w * 0.33} ${h * 0.67}L${w * 0.42} ${h}M${w * 0.67} ${h * 0.67}L${w * 0.58} ${h}"/></g>`,
  // Everything is laid out around the origin and moved to 60, 60 at the end, so the turn of -12
  // degrees is about the stamp's centre.
  stamp: () =>
    place(
      `<g fill="none" stroke="currentColor"><circle r="52" stroke-width="4"/><circle r="44" stroke-width="1.6"/></g><text y="10" text-anchor="middle" font-family="Inter" font-weight="700" font-size="30" letter-spacing="2" fill="currentColor">CPA</text>${fill(star(0, -27, 8)) + fill(star(0, 28, 8)) + fill(star(-17, 24, 4.5)) + fill(star(17, 24, 4.5))}`,
      60,
      60,
      1,
      -12,
    ),
  // The letters are strokes rather than text, so this ribbon needs no font.
  freeRibbon: () =>
    fill('M0 0h96l-9 16 9 16H0Z') +
    `<g fill="none" stroke="#0D0F0F" stroke-width="2.6" stroke-linecap="round" stroke-linejoin="round"><path d="M16 22V10h7M16 16h5.6M31 22V10h4a3.3 3.3 0 0 1 0 6.6h-4M35.4 16.8L39 22M54 10h-7v12h7M47 16h5.6M69 10h-7v12h7M62 16h5.6"/></g>`,

  glowRight: edgeGlow(1, 0.5),
  glowLeft: edgeGlow(0, 0.5),
  glow: ({ w, h, colour, id }) =>
    `${radial(id, colour, 0.55)}<ellipse cx="${w / 2}" cy="${h / 2}" rx="${w / 2}" ry="${h / 2}" fill="url(#${id})"/>`,
  curveRight: curve('M6 40C14 16 34 8 60 16', 'M50 6l12 10.5L49 26'),
  curveLeft: curve('M66 40C58 16 38 8 12 16', 'M22 6L10 16.5 23 26'),
  curveDown: curve('M24 4V62', 'M12 58l12 12 12-12'),
  curveUp: curve('M24 72V14', 'M12 18L24 6l12 12'),

  // Lines start half a step in, so none lies on the left or top edge: at a width of 100 they are
  // at 15.625, 46.875 and 78.125. The gradient uses the picture's own coordinates, which lets its
  // centre and radius be given in terms of w and h.
  grid: ({ w, h, colour, id }) => {
    const step = 31.25;
    const lines = [];
    for (let x = step / 2; x < w; x += step) lines.push(`M${x} 0V${h}`);
    for (let y = step / 2; y < h; y += step) lines.push(`M0 ${y}H${w}`);
    return `<defs><radialGradient id="${id}" gradientUnits="userSpaceOnUse" cx="${w / 2}" cy="${h * 0.4}" r="${Math.max(w, h) * 0.55}"><stop offset="0" stop-color="${colour}" stop-opacity="0.3"/><stop offset="1" stop-color="${colour}" stop-opacity="0"/></radialGradient></defs><path fill="none" stroke="url(#${id})" stroke-width="1" d="${lines.join('')}"/>`;
  },
  waves: ({ w, h }) =>
    [0, 1, 2, 3, 4, 5, 6]
      .map((i) => {
        // Each wave starts a tenth of the height lower, from 0.2 to 0.8, while its swing and
        // opacity shrink. The opacity goes from 0.45 down to 0.12, and an eighth or ninth wave
        // would bring it close to zero.
        const y = h * (0.2 + i * 0.1);
        return stroke(
          `M-10 ${y}C${w * 0.3} ${y - h * (0.29 - i * 0.033)} ${w * 0.6} ${y + h * (0.25 - i * 0.025)} ${w + 10} ${y - h * 0.125}`,
          1.2,
          `opacity="${(0.45 - i * 0.055).toFixed(2)}" `,
        );
      })
      .join(''),
  // The centre is on the bottom edge, so the upper half is what lies within the picture; at 0.62
  // of the width it also runs past both sides. The oval below does the same from the top edge.
  captionEllipse: ({ w, h }) =>
    `<ellipse cx="${w / 2}" cy="${h}" rx="${w * 0.62}" ry="${h}" fill="currentColor" opacity="0.8"/>`,
  oval: ({ w, h }) =>
    `<ellipse cx="${w / 2}" cy="0" rx="${w * 0.62}" ry="${h}" fill="currentColor"/>`,
  disc: ({ w }) => fill(disc(w / 2, w / 2, w / 2)),
  dottedLine: ({ h }) => stroke(`M1 1V${h}`, 2, 'stroke-dasharray="0.1 6" '),
  twinkle: () => fill(star(24, 24, 22)),
  dashTopRight: dash('M1 1H99A20 20 0 0 1 119 21V60'),
  dashTopLeft: dash('M119 1H21A20 20 0 0 0 1 21V60'),
  dashBottomRight: dash('M1 59H99A20 20 0 0 0 119 39V0'),
  dashBottomLeft: dash('M119 59H21A20 20 0 0 1 1 39V0'),

  ripples,
  // The lines start 12 apart, meet at the centre of the picture and leave in reverse order: the
  // first starts highest and ends lowest.
  threads: ({ w, h }) =>
    ['#4AFFE0', '#FFC94A', '#FF6E4A', '#C6C6FF']
      .map(
        (colour, i) =>
          `<path fill="none" stroke="${colour}" stroke-width="1.5" stroke-linecap="round" d="M-4 ${8 + i * 12}C${w * 0.3} ${h * 1.1 - i * 16} ${w * 0.4} ${h * 0.5} ${w / 2} ${h * 0.5}S${w * 0.75} ${-4 + i * 20} ${w + 4} ${h - 8 - i * 14}"/>`,
      )
      .join(''),
  // The upright card comes last because it has to lie over the two tilted ones.
  depositCards: () =>
    dollarCard(62, 96, -12, '#3D2D6F') +
    dollarCard(158, 96, 12, '#3D2D6F') +
    dollarCard(110, 88, 0, '#855AFF'),
  cpaChat: ({ scene }) =>
    place(scene('accountant', 'green', 200), 4, 10, 1) +
    box(196, 36, 180, 52, 18, '#163B35') +
    box(214, 51, 124, 7, 3.5, '#B1FFF2') +
    box(214, 66, 84, 7, 3.5, '#35B59F') +
    box(228, 106, 148, 52, 18, '#2B2D30') +
    box(246, 121, 96, 7, 3.5, '#E1E1E1') +
    box(246, 136, 60, 7, 3.5, '#A5A5A5'),
  // The sheet is drawn around the origin, so it is moved to the middle and scaled with 160 units
  // to the width. At w 120 the scale is 0.75.
  report: ({ w }) =>
    place(thing('form') + put(badge('tick', 'green', 22), 46, 56), w / 2, w / 2, w / 160),
  // The report has a fixed size of 120 and is centred at 100, 100, so it sits in the middle of the
  // glow on a canvas of 200 by 200.
  reportGlow: (input) =>
    shapes.glow({ ...input, colour: input.colour }) + place(shapes.report({ w: 120 }), 40, 40, 1),
  realPerson: () =>
    `<circle cx="37.5" cy="37.5" r="36" fill="#0D0F0F" stroke="currentColor" stroke-width="3"/>${place(`${stroke('M3.85 8.62a4 4 0 0 1 4.78-4.77 4 4 0 0 1 6.74 0 4 4 0 0 1 4.78 4.78 4 4 0 0 1 0 6.74 4 4 0 0 1-4.77 4.78 4 4 0 0 1-6.75 0 4 4 0 0 1-4.78-4.77 4 4 0 0 1 0-6.76Z', 1.8)}${stroke('m9 12 2 2 4-4', 1.8)}`, 13.5, 13.5, 2)}`,
};
