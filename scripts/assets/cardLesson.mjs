// What newcomers see before their first review: what an expense card says, and where it can go.
import { cutOut, signs } from './signs.mjs';

/**
 * x and y are the card's middle on the animation's canvas, while w and h serve both as the card's
 * own canvas and as its size, so it is drawn at scale 1.
 */
const CARD = { w: 260, h: 268, x: 187.5, y: 268 };
const INK = { green: '#4AFFE0', red: '#FF6E4A', yellow: '#FFC94A', white: '#FFFFFF' };
const SILVER = '#A5A5A5';

/**
 * dx and dy give the direction of the swipe, with y growing downwards. `action` is the key that
 * ties a gesture to its button, its sign and its place in the button order, so a new one has to be
 * added to SIGNS and to `order` too. `place` holds one string per line of lettering.
 */
const GESTURES = {
  right: {
    ...{ dx: 1, dy: 0, ink: INK.green, action: 'Accept' },
    ...{ title: 'Swipe right', meaning: 'to claim it as a deduction', place: ['Deduction'] },
  },
  left: {
    ...{ dx: -1, dy: 0, ink: INK.red, action: 'Reject' },
    ...{
      title: 'Swipe left',
      meaning: 'to mark it as a non deduction',
      place: ['Non', 'deduction'],
    },
  },
  up: {
    ...{ dx: 0, dy: -1, ink: INK.yellow, action: 'Ask CPA', seal: 'CPA' },
    ...{ title: 'Swipe up', meaning: 'to consult a CPA', place: ['Consult a CPA'] },
  },
  unsure: {
    ...{ dx: 0, dy: -1, ink: INK.yellow, action: 'Unsure' },
    ...{ title: 'Swipe up', meaning: 'if you’re unsure', place: ['Unsure'] },
  },
  down: {
    ...{ dx: 0, dy: 1, ink: INK.white, action: 'Later' },
    ...{ title: 'Swipe down', meaning: 'to review it later', place: ['Review it later'] },
  },
};

const SIGNS = {
  Accept: 'tick',
  Reject: 'cross',
  'Ask CPA': 'person',
  Unsure: 'question',
  Later: 'clock',
};

const text = (content, x, y, size, colour = INK.white, anchor = 'middle') =>
  `<text x="${x}" y="${y}" text-anchor="${anchor}" font-family="Inter" font-weight="600" font-size="${size}" fill="${colour}">${content}</text>`;

/**
 * Puts a 24 x 24 drawing with its middle at x, y; a size of 38 scales it by 1.58 and shifts it
 * back by 19.
 */
const at = (x, y, size, colour, content) =>
  `<g color="${colour}" transform="translate(${x - size / 2} ${y - size / 2}) scale(${size / 24})">${content}</g>`;

const ring = (sign) =>
  `<circle cx="12" cy="12" r="11.4" fill="none" stroke="currentColor" stroke-width="1.1"/><path fill="currentColor" d="${signs[sign]}"/>`;

/**
 * Spreads the buttons evenly from x = 38 to 222, the same margin on both sides of a card 260 wide.
 * Four actions get a step of 61.3 and stand at 38, 99.3, 160.7 and 222. It takes two actions or
 * more, since the step divides by their count less one.
 */
const buttonPlaces = (actions) => {
  const step = 184 / (actions.length - 1);
  return actions.map((action, i) => ({ action, x: 38 + i * step }));
};

const face = (buttons) =>
  [
    `<rect x="1" y="1" width="258" height="266" rx="20" fill="#121212" stroke="${INK.green}" stroke-width="1.2"/>`,
    text('Coffee shop', 20, 44, 21, INK.white, 'start'),
    at(230, 37, 20, INK.white, cutOut('disc', 'info')),
    text('$18.50', 20, 78, 21, INK.white, 'start'),
    text('Feb 13 (Thu)', 104, 78, 12, SILVER, 'start'),
    '<rect x="20" y="98" width="112" height="24" rx="12" fill="#333333"/>',
    text('SINGLE EXPENSE', 76, 114, 10),
    '<rect x="20" y="166" width="220" height="1" fill="#404040"/>',
    ...buttons.flatMap(({ action, x }) => {
      const { ink } = Object.values(GESTURES).find((gesture) => gesture.action === action);
      return [
        at(x, 202, 38, ink, ring(SIGNS[action])),
        text(action.toUpperCase(), x, 242, 9.5, ink),
      ];
    }),
  ].join('');

/** The seal of a swipe, and its button lit. */
const decision = ({ action, seal = action, ink }, buttons) => {
  // The place comes from the same list that `face` draws from, so the lit disc lands exactly on
  // the outlined button; the dark circle below it hides that button's sign.
  const { x } = buttons.find((button) => button.action === action);
  return [
    '<rect x="2" y="2" width="256" height="140" rx="19" fill="#121212" opacity="0.8"/>',
    `<circle cx="${x}" cy="202" r="17" fill="#0D0F0F"/>`,
    at(x, 202, 38, ink, cutOut('disc', SIGNS[action])),
    '<g transform="rotate(-9 130 76)">',
    `<rect x="66" y="54" width="128" height="44" rx="8" fill="#0D0F0F" stroke="${ink}" stroke-width="2"/>`,
    text(seal, 130, 83, 20, ink),
    '</g>',
  ].join('');
};

/**
 * Fades in over 8 frames and out over the last 6, so a span has to be longer than 14 frames for
 * its keys to stay in order. Without `to` the layer stays until the end.
 */
const shown = (from, to) => [
  [from, 0],
  [from + 8, 1],
  ...(to
    ? [
        [to - 6, 1],
        [to, 0],
      ]
    : []),
];

const caption = (title, meaning, ink, from, to) => ({
  role: 'caption',
  body: text(title, 187.5, 26, 23, ink) + text(meaning, 187.5, 54, 17),
  canvas: [375, 66],
  size: 375,
  x: 187.5,
  y: 48,
  move: [
    [from, 0, 10],
    [from + 10, 0, 0],
  ],
  fade: shown(from, to),
});

/**
 * Shares the card's canvas and middle, so y and height count in the card's own coordinates: 12 and
 * 118 enclose the merchant, amount and date, 174 and 80 the buttons.
 */
const frame = (y, height, from, to) => ({
  role: 'frame',
  body: `<rect x="8" y="${y}" width="244" height="${height}" rx="14" fill="none" stroke="${INK.yellow}" stroke-width="2.4"/>`,
  canvas: [CARD.w, CARD.h],
  size: CARD.w,
  ...{ x: CARD.x, y: CARD.y },
  fade: shown(from, to),
});

const INTRO = 24;
const EXPLAINED = 68;
const SUMMARY = 48;

/**
 * `names` are keys of GESTURES, taught in the order given. With 608 frames and four names the
 * first swipe starts at 24 + 2 * 68 = 160, the summary at 560, and a swipe gets 100 frames.
 */
export function cardLesson({ frames }, names) {
  const gestures = names.map((name) => GESTURES[name]);
  const order = ['Reject', 'Unsure', 'Later', 'Ask CPA', 'Accept'];
  // The buttons keep this order from left to right whatever the order of the lessons, and an
  // action that is not taught gets no button.
  const buttons = buttonPlaces(
    order.filter((action) => gestures.some((gesture) => gesture.action === action)),
  );
  const first = INTRO + 2 * EXPLAINED;
  const end = frames - SUMMARY;
  // Has to exceed 58 frames, or the release would come before the card is fully pulled.
  const length = (end - first) / gestures.length;

  const card = {
    move: [[0, 0, 0]],
    turn: [[0, 0]],
    fade: [
      [0, 0],
      [8, 1],
    ],
    scale: [
      [0, 0.86],
      [16, 1],
    ],
  };
  // Besides returning its layers, the callback appends to the keyframes of `card`, so it must run
  // before `card` is spread into the result. Gestures are handled in time order, which keeps those
  // keys rising as `valueAt` needs them.
  const layers = gestures.flatMap((gesture, i) => {
    const { dx, dy, ink } = gesture;
    const start = first + i * length;
    // For a start of 160 and a length of 100: grabbed at 172, held from 192, released at 234, out
    // of sight at 247 and back at 248.
    const [grab, held, release] = [start + 12, start + 32, start + length - 26];
    const [gone, back] = [release + 13, release + 14];
    const pulled = [dx * 62, dy * 46];
    const move = [
      [grab, 0, 0],
      [held, ...pulled],
      [release, ...pulled],
      [gone, dx * 300, dy * 240],
    ];
    const turn = [
      [grab, 0],
      [held, dx * 8],
      [release, dx * 8],
      [gone, dx * 18],
    ];
    // The card jumps back to the middle within one frame, while its fade is 0 at both ends of the
    // jump. It is fully visible again at back + 10, two frames before the next gesture starts.
    card.move.push(...move, [back, 0, 0]);
    card.turn.push(...turn, [back, 0]);
    card.fade.push([release, 1], [gone, 0], [back, 0], [back + 10, 1]);
    card.scale.push([gone, 1], [back, 0.92], [back + 10, 1]);
    // The seal takes the same move and turn as the card and so sticks to it. The finger gets the
    // first three keys only: it stays where it let go while the card flies off.
    return [
      {
        role: 'decision',
        body: decision(gesture, buttons),
        canvas: [CARD.w, CARD.h],
        size: CARD.w,
        ...{ x: CARD.x, y: CARD.y, move, turn },
        fade: [
          [held - 8, 0],
          [held, 1],
          [release, 1],
          [gone, 0],
        ],
      },
      {
        role: 'finger',
        body: '<circle cx="10" cy="10" r="9" fill="currentColor" fill-opacity="0.35" stroke="currentColor" stroke-width="1.6"/>',
        ink: INK.white,
        canvas: 20,
        size: 44,
        ...{ x: CARD.x, y: CARD.y + 8, move: move.slice(0, 3) },
        scale: [
          [grab - 8, 1.5],
          [grab, 1],
        ],
        fade: [
          [grab - 8, 0],
          [grab, 1],
          [release, 1],
          [release + 6, 0],
        ],
      },
      caption(gesture.title, gesture.meaning, ink, start, start + length - 2),
    ];
  });

  const small = 0.6;
  // The last swipe ends its scale keys at end - 2, so these still come later. Shrinking the card
  // makes room for the arrows around it.
  card.scale.push([end, 1], [end + 14, small]);
  const arrows = gestures.map(({ dx, dy, ink, place }, i) => {
    // The sign points up as drawn: right turns it by 90 degrees, left by -90, down by 180.
    const turn = dx ? dx * 90 : dy > 0 ? 180 : 0;
    const lines = place.map((line, row) => text(line, 60, 62 + row * 19, 16, ink)).join('');
    // Each arrow starts 5 frames after the one before; it begins 24 nearer to the card and slides
    // outwards.
    const from = end + 12 + i * 5;
    return {
      role: 'way',
      body: `<g transform="rotate(${turn} 60 24)">${at(60, 24, 42, ink, `<path fill="currentColor" d="${signs.up}"/>`)}</g>${lines}`,
      canvas: [120, 90],
      size: 120,
      x: CARD.x + dx * 134,
      y: CARD.y + (dx ? 10 : dy * 122 + 10),
      move: [
        [from, -dx * 24, -dy * 24],
        [from + 12, 0, 0],
      ],
      fade: shown(from),
    };
  });

  // Back layer first: the card lies under the frames, seals and finger. The last caption has no
  // end, so it stands until the animation is over.
  return [
    {
      role: 'card',
      body: face(buttons),
      canvas: [CARD.w, CARD.h],
      size: CARD.w,
      x: CARD.x,
      y: CARD.y,
      ...card,
    },
    frame(12, 118, INTRO, INTRO + EXPLAINED),
    caption(
      'Each card is an expense',
      'See the merchant, amount and date',
      INK.white,
      INTRO,
      INTRO + EXPLAINED,
    ),
    frame(174, 80, INTRO + EXPLAINED, first),
    caption(
      'You decide what it is',
      'Swipe the card or use its buttons',
      INK.white,
      INTRO + EXPLAINED,
      first,
    ),
    ...layers,
    ...arrows,
    caption('That’s all!', 'Try it with sample expenses', INK.green, end + 10),
  ];
}
