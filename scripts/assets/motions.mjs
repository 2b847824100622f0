// How the parts of an animated scene move. Loops end as they begin.
import { cardLesson } from './cardLesson.mjs';
import { hex } from './draw.mjs';
import { LOGO_CANVAS, logo } from './logo.mjs';
import { hasPicture, layers } from './pictures/index.mjs';
import { badge, category, icon, put } from './pictures/kit.mjs';
import { sceneParts } from './pictures/scene.mjs';
import { thing } from './pictures/things.mjs';
import { shapes } from './shapes.mjs';

/** Spreads values evenly over the frames from `start` to `end`. */
const even = (start, end, ...values) =>
  values.map((value, i) => [start + ((end - start) * i) / (values.length - 1), value].flat());

/**
 * Overrides are laid over a copy of each part, so the scene's own parts stay unchanged. A listed
 * key replaces the part's own `move` or `scale` whole; roles without an entry pass through, and
 * order and length are kept.
 */
const give = (parts, movesByRole) =>
  parts.map((part) => ({ ...part, ...(movesByRole[part.role] ?? {}) }));

/**
 * Overshoots at 65% of the way: `grow(0, 20)` is 0 at frame 0, 1.15 at 13 and 1 at 20.
 */
const grow = (start, end) => [
  [start, 0],
  [start + (end - start) * 0.65, 1.15],
  [end, 1],
];

/**
 * `more` runs straight into `d=`, so a value given here has to end in a space.
 */
const line = (d, width, more = '') =>
  `<path fill="none" stroke="currentColor" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}d="${d}"/>`;

const middle = ({ w, h }) => ({ x: w / 2, y: h / 2 });

/**
 * A fixed seed gives the same numbers on every run, so a build can be repeated. The seed must not
 * be 0, because the state would then stay 0. Results lie strictly between 0 and 1.
 */
function random(seed) {
  let state = seed;
  return () => {
    // The product stays below 3.7e13, well within exact integers, so no digits are lost before the
    // remainder.
    state = (state * 16807) % 2147483647;
    return state / 2147483647;
  };
}

/**
 * Colours repeat every six pieces while every third piece is a disc, so discs only get the first
 * and fourth colour. Another number of colours changes that pairing.
 */
const CONFETTI = ['#4AFFE0', '#FFC94A', '#FF6E4A', '#855AFF', '#FF669D', '#FFFFFF'];

/** `lowest` and `height` tell how high the pieces fly, in parts of the picture. */
function confetti({ w, h, frames }, options) {
  // `lowest` may be negative: -0.3 with a height of 0.75 spreads the peaks from 0.3 of the picture
  // below the middle to 0.45 above it.
  const { start = 0, count = 36, largeness = 1, lowest = 0.12, height = 0.34 } = options;
  const next = random(7);
  return Array.from({ length: count }, (_, i) => {
    // Each piece draws six numbers in a fixed order. Adding, removing or swapping a `next()` call
    // changes this piece and all that follow.
    const spread = (next() - 0.5) * w * 1.1;
    const rise = -h * (lowest + next() * height);
    // Pieces end at different times within the last eighth or so: with 90 frames, between about 78
    // and 89. All have faded out by then, so the jump back to the start is not seen.
    const end = frames - 1 - next() * frames * 0.12;
    const burst = start + (end - start) * 0.3;
    return {
      role: 'confetti',
      body:
        i % 3
          ? '<rect width="10" height="6" y="2" rx="1" fill="currentColor"/>'
          : '<circle cx="5" cy="5" r="3.6" fill="currentColor"/>',
      ink: CONFETTI[i % CONFETTI.length],
      canvas: 10,
      size: Math.min(w, h) * (0.022 + next() * 0.02) * largeness,
      x: w / 2,
      y: h * 0.5,
      move: [
        [start, 0, 0],
        [burst, spread * 0.8, rise],
        [end, spread, h * (0.3 + next() * 0.25)],
      ],
      turn: [
        [start, 0],
        [end, 360 + next() * 720],
      ],
      fade: [
        [start, 0],
        [start + 2, 1],
        [end - 10, 1],
        [end, 0],
      ],
    };
  });
}

/**
 * `share` is the part of each step that is drawn: 8 arcs with 0.55 cover 24.75 of every 45
 * degrees. The radius plus half the width has to stay within 50 to fit the box of 100. A single
 * arc with a share of 1 would draw nothing, as its two ends coincide.
 */
const arcs = (count, share, radius, width) => {
  const point = (a) =>
    [50 + radius * Math.cos(a), 50 + radius * Math.sin(a)].map((n) => n.toFixed(2)).join(' ');
  const step = (2 * Math.PI) / count;
  const d = Array.from(
    { length: count },
    (_, i) =>
      `M${point(i * step)}A${radius} ${radius} 0 ${step * share > Math.PI ? 1 : 0} 1 ${point(i * step + step * share)}`,
  ).join('');
  return line(d, width);
};

/**
 * 0 and 360 degrees look the same, so the loop closes. `content` must be drawn around 50 50, the
 * middle of its canvas, or it wobbles as it turns.
 */
const spinner = ({ w, h, frames, colour }, size, content) => ({
  role: 'ring',
  body: content,
  ink: hex(colour),
  canvas: 100,
  size,
  x: w / 2,
  y: h / 2,
  turn: [
    [0, 0],
    [frames, 360],
  ],
  isLinear: true,
});

/**
 * Drawn in a box of 160 by 200, which `swap` repeats as its canvas; change both together. `icon`
 * centres on the origin, hence the shift to 80 52, the middle of the disc.
 */
const expense = (accent) =>
  `<rect x="1" y="1" width="158" height="198" rx="18" fill="#2B2D30" stroke="#555555" stroke-width="2"/><circle cx="80" cy="52" r="26" fill="#404040"/><g transform="translate(80 52)">${icon('shopping-bag', 30, accent)}</g><rect x="40" y="92" width="80" height="10" rx="5" fill="#E1E1E1"/><rect x="54" y="112" width="52" height="7" rx="3.5" fill="#555555"/><rect x="46" y="144" width="68" height="26" rx="13" fill="${accent}" opacity="0.9"/>`;

/**
 * The stages overlap, so that each begins before the last is done. With an `end` of 20 the ground
 * grows from 0 to 12, the things from 4 to 16 and the badge from 10 to 20. Only the ground comes
 * in without overshooting.
 */
const settleIn = (end) => ({
  ground: {
    scale: [
      [0, 0],
      [end * 0.6, 1],
    ],
  },
  behind: { scale: grow(end * 0.2, end * 0.8) },
  front: { scale: grow(end * 0.2, end * 0.8) },
  badge: { scale: grow(end * 0.5, end) },
});

/**
 * Each entry takes the scene's size, frames, colour and parts and returns a list of layers. Key
 * times are frames, and moves are offsets from where a part stands. `animate` looks for `steps`
 * and for pictures first, so an entry with one of those names would never be reached.
 */
const motions = {
  float: ({ parts, s, frames: f }) =>
    give(parts, {
      behind: { move: even(0, f, [0, 0], [0, s * 0.02], [0, 0]) },
      front: { move: even(0, f, [0, 0], [0, -s * 0.04], [0, 0]) },
      badge: { scale: even(0, f, 1, 1.12, 1) },
    }),
  // Seven values fall on sixths of the loop; the two zeros at the end keep the hand still for the
  // last sixth.
  wave: ({ parts, frames: f }) =>
    give(parts, {
      front: { turn: even(0, f, 0, -12, 9, -12, 9, 0, 0) },
      badge: { scale: even(0, f, 1, 1.12, 1) },
    }),
  // The badge circles through five stops a quarter of the loop apart and returns to its own place.
  scan: ({ parts, s, frames: f }) =>
    give(parts, {
      badge: {
        move: even(
          0,
          f,
          [0, 0],
          [-s * 0.3, -s * 0.08],
          [-s * 0.24, -s * 0.36],
          [s * 0.02, -s * 0.3],
          [0, 0],
        ),
      },
    }),
  // With 90 frames the coin lands at 49.5, and the front thing swells to 1.09 at 53.5 and is back
  // at 63.5. The loop needs more than 31 frames for these keys to stay in order. The scene must
  // have a part with the role `front`, since the coin takes its place from it.
  drop: ({ parts, s, frames: f }) => {
    const land = f * 0.55;
    const moved = give(parts, {
      front: {
        scale: [
          [0, 1],
          [land - 2, 1],
          [land + 4, 1.09],
          [land + 14, 1],
          [f, 1],
        ],
      },
    });
    const front = parts.findIndex(({ role }) => role === 'front');
    // `give` keeps the order, so the index found in `parts` also fits `moved`. The coin goes in
    // just before the front thing and vanishes one frame after landing.
    moved.splice(front, 0, {
      role: 'coin',
      body: put(thing('coin'), 70, 70),
      canvas: 140,
      size: s * 0.28,
      x: parts[front].x,
      y: parts[front].y,
      move: [
        [0, 0, -s * 0.35],
        [f * 0.25, 0, -s * 0.32],
        [land, 0, -s * 0.05],
        [f, 0, -s * 0.05],
      ],
      fade: [
        [0, 0],
        [f * 0.12, 1],
        [land, 1],
        [land + 1, 0],
        [f, 0],
      ],
    });
    return moved;
  },
  pop: ({ parts, frames }) => give(parts, settleIn(frames * 0.7)),
  celebrate: (scene) => [
    ...give(scene.parts, { front: { scale: even(0, scene.frames * 0.3, 1, 1.08, 1) } }),
    ...confetti(scene, { start: scene.frames * 0.1 }),
  ],
  // By itself it is as small as a sign, and fills it.
  confetti: (scene) => confetti(scene, { count: 36, largeness: 2.3, lowest: -0.3, height: 0.75 }),
  // The first 20 frames bring the picture in, 21 to 60 are a loop.
  settle: ({ parts, s }) =>
    give(parts, {
      ...settleIn(20),
      front: {
        scale: grow(4, 16),
        move: [[0, 0, 0], ...even(21, 60, [0, 0], [0, -s * 0.04], [0, 0])],
      },
      badge: { scale: [...grow(10, 20), ...even(21, 60, 1, 1.12, 1)] },
    }),
  // Two loops in one file: 0 to 49 waits, 119 to 174 is done; the frames between lead over.
  tracker: ({ parts, s }) => {
    // Both loops start and end at rest, so nothing moves between 49 and 119 while the badge
    // changes.
    const bob = [
      ...even(0, 49, [0, 0], [0, -s * 0.03], [0, 0]),
      ...even(119, 174, [0, 0], [0, -s * 0.05], [0, 0]),
    ];
    // The done sign inherits the place and size of this badge, so the scene has to have one.
    const waiting = parts.find(({ role }) => role === 'badge');
    // The badge turns half round and rests there, then snaps back to 0 at frame 50. It shrinks
    // away by 75, and the tick only starts to grow at 80, so the two never show together.
    return [
      ...give(parts, {
        front: { move: bob },
        badge: {
          turn: [...even(0, 49, 0, 0, 180, 180), [50, 0]],
          scale: [
            [50, 1],
            [75, 0],
          ],
        },
      }),
      {
        ...waiting,
        role: 'done',
        body: put(badge('tick', 'green', 27), 120, 120),
        scale: [[80, 0], [96, 1.2], [108, 1], ...even(119, 174, 1, 1.08, 1)],
      },
    ];
  },

  // The arc and its track share radius, width and size, so one runs exactly on the other.
  loader: (scene) => [
    spinner(scene, scene.s * 0.5, arcs(1, 0.28, 46, 5)),
    {
      role: 'track',
      body: '<circle cx="50" cy="50" r="46" fill="none" stroke="currentColor" stroke-opacity="0.16" stroke-width="5"/>',
      ink: hex(scene.colour),
      canvas: 100,
      size: scene.s * 0.5,
      ...middle(scene),
    },
    {
      role: 'emblem',
      body: logo(),
      ink: hex(scene.colour),
      canvas: LOGO_CANVAS,
      size: scene.s * 0.3,
      ...middle(scene),
      scale: even(0, scene.frames, 1, 1.1, 1),
    },
  ],
  ring: (scene) => [
    ...give(scene.parts, {
      front: { scale: even(0, scene.frames, 1, 0.94, 1) },
    }),
    spinner(scene, scene.s * 0.94, arcs(1, 0.25, 47, 4)),
  ],
  dashes: (scene) => [spinner(scene, scene.s, arcs(8, 0.55, 42, 10))],
  // The big star shrinks and grows, while the small ones dim in turn: with 90 frames the upper is
  // faintest at 30 and the lower at 60.
  star: (scene) => {
    // Relies on the star being at least three self-contained path tags, the big one first.
    const [big, upper, lower] = shapes.aiStar().match(/<path[^>]*>/g);
    return [big, upper, lower].map((body, i) => ({
      role: 'star',
      body,
      ink: hex(scene.colour),
      canvas: 24,
      size: scene.s,
      ...middle(scene),
      scale: i ? undefined : even(0, scene.frames, 1, 0.86, 1),
      fade: i ? even(0, scene.frames, ...(i === 1 ? [1, 0.1, 1, 1] : [1, 1, 0.1, 1])) : undefined,
    }));
  },
  // The steps overlap: with 60 frames the disc grows until 30, the tick is drawn from 21 to 39 and
  // the rays fly from 21 to 45.
  tick: (scene) => {
    const { s, frames: f, colour } = scene;
    const base = { canvas: 100, size: s * 0.8, ...middle(scene) };
    // The tick's two strokes measure about 19.8 and 40.4, together just under its `length` of 62.
    // A different path needs a new length.
    return [
      ...Array.from({ length: 8 }, (_, i) => {
        const a = (i * Math.PI) / 4;
        // Rays start at 0.2 of the picture, inside the disc's radius of 0.368, and stop at 0.47,
        // where their own radius still fits.
        const out = (r) => [Math.cos(a) * s * r, Math.sin(a) * s * r];
        return {
          role: 'ray',
          body: '<circle cx="5" cy="5" r="5" fill="currentColor"/>',
          ink: i % 2 ? '#FFC94A' : hex(colour),
          canvas: 10,
          size: s * 0.035,
          ...middle(scene),
          move: [
            [f * 0.35, ...out(0.2)],
            [f * 0.75, ...out(0.47)],
          ],
          fade: [
            [f * 0.35, 0],
            [f * 0.4, 1],
            [f * 0.6, 1],
            [f * 0.85, 0],
          ],
        };
      }),
      {
        ...base,
        role: 'disc',
        body: '<circle cx="50" cy="50" r="46" fill="currentColor"/>',
        ink: hex(colour),
        scale: grow(0, f * 0.5),
      },
      {
        ...base,
        role: 'tick',
        body: line('M30 52L44 66L71 36', 9),
        length: 62,
        ink: '#0D0F0F',
        trace: [
          [f * 0.35, 0],
          [f * 0.65, 1],
        ],
      },
    ];
  },
  pinch: (scene) => {
    const { parts, s, frames: f } = scene;
    // `side` is 1 or -1, which sends the fingers to the upper right and the lower left. They part
    // between the same two keys in which the front thing grows, and are gone before it has shrunk
    // back.
    const finger = (side) => ({
      role: 'finger',
      body: '<circle cx="10" cy="10" r="9" fill="currentColor" fill-opacity="0.35" stroke="currentColor" stroke-width="2"/>',
      ink: '#4AFFE0',
      canvas: 20,
      size: s * 0.14,
      ...middle(scene),
      move: [
        [f * 0.15, side * s * 0.06, -side * s * 0.06],
        [f * 0.6, side * s * 0.26, -side * s * 0.26],
      ],
      fade: [
        [0, 0],
        [f * 0.12, 1],
        [f * 0.75, 1],
        [f * 0.9, 0],
      ],
    });
    return [
      ...give(parts, {
        front: {
          scale: [
            [f * 0.15, 0.8],
            [f * 0.6, 1.25],
            [f * 0.8, 1.25],
            [f, 0.8],
          ],
        },
      }),
      finger(1),
      finger(-1),
    ];
  },
  radar: (scene) => {
    const { s, frames: f, colour } = scene;
    const base = { ink: hex(colour), canvas: 100, size: s * 0.94, ...middle(scene) };
    const rings = [47, 33, 19]
      .map(
        (r) =>
          `<circle cx="50" cy="50" r="${r}" fill="none" stroke="currentColor" stroke-opacity="0.45" stroke-width="0.8"/>`,
      )
      .join('');
    // Name, tone, offset from the middle as shares of the size, and the share of the loop at which
    // it appears. That time is set by hand and not worked out from the beam. The last one, at 0.8,
    // needs a loop of more than 90 frames: with 120 it is full at 104 and starts to leave at 110.
    const found = [
      ['coffee', 'yellow', -0.2, -0.2, 0.18],
      ['plane', 'white', 0.25, -0.08, 0.4],
      ['laptop', 'violet', 0.06, 0.27, 0.62],
      ['fuel', 'orange', -0.27, 0.12, 0.8],
    ];
    return [
      { ...base, role: 'ground', body: `<circle cx="50" cy="50" r="47" fill="#163B35"/>${rings}` },
      {
        ...base,
        role: 'beam',
        body: '<path fill="currentColor" fill-opacity="0.28" d="M50 50L50 3A47 47 0 0 1 90.7 26.5Z"/><path fill="currentColor" fill-opacity="0.18" d="M50 50L26.5 9.3A47 47 0 0 1 50 3Z"/>',
        turn: [
          [0, 0],
          [f, 360],
        ],
        isLinear: true,
      },
      ...found.map(([name, tone, dx, dy, at]) => ({
        role: name,
        body: put(category(name, tone), 24, 24),
        canvas: 48,
        size: s * 0.19,
        x: scene.w / 2 + dx * s,
        y: scene.h / 2 + dy * s,
        scale: [
          [f * at - 6, 0],
          [f * at + 2, 1.2],
          [f * at + 8, 1],
          [f - 10, 1],
          [f, 0],
        ],
      })),
      {
        role: 'star',
        body: shapes.aiStar(),
        ink: hex(colour),
        canvas: 24,
        size: s * 0.16,
        ...middle(scene),
        scale: even(0, f, 1, 1.2, 1, 1.2, 1),
      },
    ];
  },
  cardLesson: (scene) => cardLesson(scene, ['right', 'left', 'up', 'down']),
  cardLessonUnsure: (scene) => cardLesson(scene, ['right', 'left', 'unsure']),
  swap: (scene) => {
    const { w, h, frames: f } = scene;
    const places = [-0.24, 0, 0.24];
    return ['#2C9972', '#FFC94A', '#855AFF'].map((accent, i) => {
      // Each card visits all three places and ends where it began: the second goes 1, 2, 0, 1. At
      // any stop the cards hold different places.
      const stops = [0, 1, 2, 3].map((step) => (i + step) % 3);
      // A card rests for 45% of each third and travels for the remainder. With 90 frames the first
      // card rests from 0 to 13.5 and reaches the middle at 30. The last stop needs no second key,
      // as the loop restarts there.
      const keys = stops.flatMap((place, step) => [
        [(f * step) / 3, place],
        ...(step < 3 ? [[(f * (step + 0.45)) / 3, place]] : []),
      ]);
      // The middle place is upright and larger; the outer ones lean 8 degrees to either side.
      return {
        role: 'card',
        body: expense(accent),
        canvas: [160, 200],
        size: h * 0.56,
        ...middle(scene),
        move: keys.map(([t, place]) => [t, places[place] * w, 0]),
        turn: keys.map(([t, place]) => [t, (place - 1) * 8]),
        scale: keys.map(([t, place]) => [t, place === 1 ? 1.12 : 0.86]),
      };
    });
  },
};

/** Pictures one after the other, with a dot for each. */
function steps({ w, h, frames, colour }, names) {
  const length = frames / names.length;
  // Missing keys stay missing, so a part that does not move gets no empty track.
  const later = (keys, start) => keys?.map(([t, ...values]) => [t + start, ...values]);
  const scenes = names.flatMap((name, i) => {
    const [start, end] = [i * length, (i + 1) * length];
    // The pictures get the upper 86% of the height, which leaves room for the dots at 93%.
    const frame = { w, h: h * 0.86, s: Math.min(w, h * 0.86), frames: length };
    return layers(name, frame).map((part) => {
      // A picture's own fade keys in its last 8 frames are dropped, because the fade to the next
      // picture takes over there.
      const own = (part.fade ?? [[0, 1]]).filter(([t]) => t < length - 8);
      // Own keys earlier than 8 are pushed back to 8, behind the fade in. A second picture of 60
      // frames without its own fade gets 0 at 60, 1 at 68, 1 at 112 and 0 at 120. The last picture
      // does not fade out.
      const fade = [[start, 0], ...own.map(([t, share]) => [start + Math.max(t, 8), share])];
      const left = fade[fade.length - 1][1];
      return {
        ...part,
        move: later(part.move, start),
        scale: later(part.scale, start),
        turn: later(part.turn, start),
        fade: i < names.length - 1 ? [...fade, [end - 8, left], [end, 0]] : fade,
      };
    });
  });
  // Dots stand 28 apart around the middle, three of them at -28, 0 and 28. Each lights up with its
  // picture and stays lit.
  const dots = names.map((_, i) => ({
    role: 'dot',
    body: '<circle cx="5" cy="5" r="5" fill="currentColor"/>',
    ink: hex(colour),
    canvas: 10,
    size: 12,
    x: w / 2 + (i - (names.length - 1) / 2) * 28,
    y: h * 0.93,
    fade: [
      [i * length, 0.25],
      [i * length + 8, 1],
    ],
  }));
  return [...scenes, ...dots];
}

/**
 * `move steps 180 fetching, analyzing, complete` gives three pictures of 60 frames each. Names
 * must be parted by a comma and one space.
 */
export function animate({ entry, w, h, colour, source }) {
  const [, motion, frames, scene] = source.match(/^move (\w+) (\d+)(?: (.+))?$/) ?? [];
  if (!motion) throw new Error(`"${source}" is no motion`);
  const base = { w, h, s: Math.min(w, h), frames: Number(frames), colour };
  if (motion === 'steps') return { ...base, layers: steps(base, scene.split(', ')) };
  if (hasPicture(motion)) return { ...base, layers: layers(motion, base) };
  if (!motions[motion]) throw new Error(`${entry}: motions.mjs has no motion "${motion}"`);
  // Without a scene there are no parts, which suits motions that draw everything themselves.
  const parts = scene ? sceneParts(scene, colour, w, h) : [];
  return { ...base, layers: motions[motion]({ ...base, parts }) };
}
