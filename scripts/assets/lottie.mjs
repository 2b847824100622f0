// An animation here is { w, h, frames, layers }, back layer first. A layer is SVG on a canvas of its
// own, put at x, y (its middle) in a size, with keyframes [frame, value] for what moves:
// `move` [frame, dx, dy], `scale` and `fade` (1 = as drawn), `turn` (degrees), `trace` (share of the
// line drawn so far). The same description becomes a Lottie file or a still of any frame.
import { createRequire } from 'node:module';
import { Resvg } from '@resvg/resvg-js';

/**
 * Frames per second, used for Lottie files and video clips alike, so a frame number means the same
 * moment in both.
 */
export const RATE = 30;

const font = (file) => createRequire(import.meta.url).resolve(`@expo-google-fonts/${file}.ttf`);

/**
 * System fonts stay off, so that lettering depends on these files alone and not on the machine
 * that draws it.
 */
export const FONT = {
  fontFiles: [
    font('inter/700Bold/Inter_700Bold'),
    font('inter/600SemiBold/Inter_600SemiBold'),
    font('caveat/700Bold/Caveat_700Bold'),
  ],
  loadSystemFonts: false,
  defaultFontFamily: 'Inter',
};

/**
 * The greatest distance, in units of the layer's canvas, by which a joined curve may miss the two
 * it replaces.
 */
const TOLERANCE = 0.04;

const round = (n, digits = 2) => Number(n.toFixed(digits));
const canvasOf = ({ canvas }) => (Array.isArray(canvas) ? canvas : [canvas, canvas]);

/**
 * Matrices are six numbers in SVG's order. The result applies n first and m after it, so the outer
 * transform goes on the left.
 */
const multiply = (m, n) => [
  m[0] * n[0] + m[2] * n[1],
  m[1] * n[0] + m[3] * n[1],
  m[0] * n[2] + m[2] * n[3],
  m[1] * n[2] + m[3] * n[3],
  m[0] * n[4] + m[2] * n[5] + m[4],
  m[1] * n[4] + m[3] * n[5] + m[5],
];

const pointOf = ([a, b, c, d], t) =>
  [0, 1].map(
    (axis) =>
      (1 - t) ** 3 * a[axis] +
      3 * (1 - t) ** 2 * t * b[axis] +
      3 * (1 - t) * t ** 2 * c[axis] +
      t ** 3 * d[axis],
  );

/** Letters come as many short curves; two that one curve can stand for become one. */
function joinCurves({ v, i, o }) {
  const distance = (a, b) => Math.hypot(a[0] - b[0], a[1] - b[1]);
  const sum = (a, b, factor = 1) => [a[0] + b[0] * factor, a[1] + b[1] * factor];
  const curve = (a, out, into, d) => [a, sum(a, out), sum(d, into), d];
  for (let k = 1; k < v.length - 1; k++) {
    const [before, after] = [Math.hypot(...i[k]), Math.hypot(...o[k])];
    // A handle of length zero marks a corner or the end of a straight line, and such a vertex has
    // to stay.
    if (!before || !after) continue;
    // Splitting one cubic at t leaves handles at the split whose lengths relate as t to 1 - t.
    // Lengths of 2 and 6 give t = 0.25, so the outer handles grow by 1 / 0.25 and 1 / 0.75 to
    // restore the undivided curve.
    const t = before / (before + after);
    const out = sum([0, 0], o[k - 1], 1 / t);
    const into = sum([0, 0], i[k + 1], 1 / (1 - t));
    const joined = curve(v[k - 1], out, into, v[k + 1]);
    const first = curve(v[k - 1], o[k - 1], i[k], v[k]);
    const second = curve(v[k], o[k], i[k + 1], v[k + 1]);
    // Compares three points: the vertex about to go, and the middle of either half.
    const isSame =
      distance(pointOf(joined, t), v[k]) < TOLERANCE &&
      distance(pointOf(joined, t / 2), pointOf(first, 0.5)) < TOLERANCE &&
      distance(pointOf(joined, (1 + t) / 2), pointOf(second, 0.5)) < TOLERANCE;
    if (!isSame) continue;
    o[k - 1] = out.map((n) => round(n));
    i[k + 1] = into.map((n) => round(n));
    for (const list of [v, i, o]) list.splice(k, 1);
    // The same index now holds the next vertex, which is tested against the curve just joined. The
    // first and last vertices are not candidates.
    k--;
  }
}

/** Lottie keeps vertices apart from their handles, which are relative to them. */
function bezierPaths(d, matrix) {
  const at = (x, y) => [
    matrix[0] * x + matrix[2] * y + matrix[4],
    matrix[1] * x + matrix[3] * y + matrix[5],
  ];
  const paths = [];
  let path;
  let pen;
  const from = (a, b) => [round(a[0] - b[0]), round(a[1] - b[1])];
  const curveTo = (c1, c2, end) => {
    // The outgoing handle belongs to the vertex before, whose entry was filled with zeros until
    // this segment was known.
    path.o[path.o.length - 1] = from(c1, pen);
    path.v.push(end);
    path.i.push(from(c2, end));
    path.o.push([0, 0]);
    pen = end;
  };
  for (const [, command, numbers] of d.matchAll(/([MLQCZ])([^MLQCZ]*)/g)) {
    const n = numbers
      .trim()
      .split(/[\s,]+/)
      .filter(Boolean)
      .map(Number);
    const points = [];
    for (let i = 0; i < n.length; i += 2) points.push(at(n[i], n[i + 1]));
    if (command === 'M') {
      pen = points[0];
      path = { c: false, v: [pen], i: [[0, 0]], o: [[0, 0]] };
      paths.push(path);
    } else if (command === 'L') curveTo(pen, points[0], points[0]);
    else if (command === 'C') curveTo(...points);
    else if (command === 'Q') {
      // Raises the quadratic curve to a cubic by moving both ends two thirds of the way to the
      // control point: 0,0 and 6,0 with control 3,3 give the handles 2,2 and 4,2.
      const [control, end] = points;
      const towards = (a) => [
        a[0] + ((control[0] - a[0]) * 2) / 3,
        a[1] + ((control[1] - a[1]) * 2) / 3,
      ];
      curveTo(towards(pen), towards(end), end);
    } else path.c = true;
  }
  for (const path of paths) {
    joinCurves(path);
    const { v, i, o, c } = path;
    const last = v.length - 1;
    // A closed path that already came back to its start needs no second vertex there.
    if (c && last && Math.hypot(v[0][0] - v[last][0], v[0][1] - v[last][1]) < 0.01) {
      // The incoming handle of the dropped vertex moves to the first one, or the closing curve
      // would lose its bend.
      i[0] = i[last];
      for (const list of [v, i, o]) list.pop();
    }
  }
  // Vertices are rounded last, since the joining above compares their exact places.
  return paths.map((p) => ({ ...p, v: p.v.map(([x, y]) => [round(x), round(y)]) }));
}

const still = (k) => ({ a: 0, k });
/**
 * Takes six hex digits and returns shares of 1 with full opacity: #FF6E4A becomes 0.431 for green
 * and 0.29 for blue.
 */
const colour = (hex) =>
  [1, 3, 5].map((i) => round(parseInt(hex.slice(i, i + 2), 16) / 255, 3)).concat(1);

/**
 * Turns keyframes into a Lottie property. Without keys `valueFor` supplies its defaults, and a
 * single key becomes a fixed value. The easing is slow at both ends, close to the curve in
 * `valueAt`, so that clips and Lottie files move alike.
 */
function keyed(keys, valueFor, isLinear) {
  if (!keys) return still(valueFor());
  if (keys.length === 1) return still(valueFor(...keys[0].slice(1)));
  const [out, into] = isLinear
    ? [
        { x: 0.333, y: 0.333 },
        { x: 0.667, y: 0.667 },
      ]
    : [
        { x: 0.4, y: 0 },
        { x: 0.6, y: 1 },
      ];
  return {
    a: 1,
    k: keys.map(([t, ...value], index) => {
      const s = [valueFor(...value)].flat();
      // The last key has no segment after it and so carries no easing.
      return index < keys.length - 1 ? { t: round(t), s, i: into, o: out } : { t: round(t), s };
    }),
  };
}

function shapesOf(layer) {
  const [w, h] = canvasOf(layer);
  // Resvg reduces the layer to paths with plain attributes, which is why the loop below needs to
  // know groups and paths only.
  const plain = new Resvg(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${w}" height="${h}" viewBox="0 0 ${w} ${h}" color="${layer.ink ?? '#FFFFFF'}">${layer.body}</svg>`,
    { font: FONT },
  ).toString();
  const groups = [];
  // The innermost group's matrix and opacity, already combined with those outside it, are on top.
  const stack = [{ matrix: [1, 0, 0, 1, 0, 0], opacity: 1 }];
  for (const [, closing, tag, text, empty] of plain
    .replace(/<defs>[\s\S]*?<\/defs>/g, '')
    .matchAll(/<(\/?)(\w+)([^>]*?)(\/?)>/g)) {
    if (closing) {
      stack.pop();
      continue;
    }
    const a = Object.fromEntries(
      [...text.matchAll(/([\w-]+)="([^"]*)"/g)].map((m) => [m[1], m[2]]),
    );
    const outer = stack[stack.length - 1];
    const own = a.transform?.match(/-?[\d.]+(?:e-?\d+)?/g).map(Number);
    const matrix = own ? multiply(outer.matrix, own) : outer.matrix;
    const opacity = outer.opacity * Number(a.opacity ?? 1);
    // A self-closing tag has no closing tag that would pop its entry.
    if (!empty) stack.push({ matrix, opacity });
    if (tag !== 'path') continue;
    const it = bezierPaths(a.d, matrix).map((k) => ({ ty: 'sh', ks: still(k) }));
    if (layer.trace) {
      it.push({
        ty: 'tm',
        s: still(0),
        e: keyed(layer.trace, (share) => share * 100),
        o: still(0),
        m: 1,
      });
    }
    if (a.fill !== 'none') {
      it.push({
        ty: 'fl',
        c: still(colour(a.fill ?? '#000000')),
        o: still(round(opacity * Number(a['fill-opacity'] ?? 1) * 100)),
        r: a['fill-rule'] === 'evenodd' ? 2 : 1,
      });
    }
    // The points have been transformed already, so the line's width must be scaled as well. The
    // root of the determinant is the mean scale: a matrix that doubles both axes has 4, and a
    // width of 1.1 becomes 2.2.
    if (a.stroke && a.stroke !== 'none') {
      it.push({
        ty: 'st',
        c: still(colour(a.stroke)),
        o: still(round(opacity * Number(a['stroke-opacity'] ?? 1) * 100)),
        w: still(
          round(
            Number(a['stroke-width'] ?? 1) *
              Math.sqrt(Math.abs(matrix[0] * matrix[3] - matrix[1] * matrix[2])),
          ),
        ),
        lc: a['stroke-linecap'] === 'round' ? 2 : 1,
        lj: a['stroke-linejoin'] === 'round' ? 2 : 1,
        ml: 4,
      });
    }
    it.push({
      ty: 'tr',
      p: still([0, 0]),
      a: still([0, 0]),
      s: still([100, 100]),
      r: still(0),
      o: still(100),
    });
    groups.push({ ty: 'gr', it });
  }
  // Lottie lists the topmost shape first.
  return groups.reverse();
}

export function toLottie({ w, h, frames, layers }, name) {
  return {
    v: '5.7.0',
    fr: RATE,
    ip: 0,
    op: frames,
    w,
    h,
    nm: name,
    ddd: 0,
    assets: [],
    layers: [...layers].reverse().map((layer, index) => {
      const [cw, ch] = canvasOf(layer);
      // In percent, from the width alone: a canvas of 24 shown in a size of 48 gives 200. The
      // anchor below is the canvas's middle, so a layer grows and turns around it.
      const zoom = (layer.size / cw) * 100;
      return {
        ddd: 0,
        ind: index + 1,
        ty: 4,
        nm: layer.role ?? `${index + 1}`,
        sr: 1,
        ks: {
          o: keyed(layer.fade, (share = 1) => round(share * 100)),
          r: keyed(layer.turn, (degrees = 0) => degrees, layer.isLinear),
          p: keyed(
            layer.move,
            (dx = 0, dy = 0) => [round(layer.x + dx), round(layer.y + dy), 0],
            layer.isLinear,
          ),
          a: still([cw / 2, ch / 2, 0]),
          s: keyed(layer.scale, (factor = 1) => [round(zoom * factor), round(zoom * factor), 100]),
        },
        ao: 0,
        shapes: shapesOf(layer),
        ip: 0,
        op: frames,
        st: 0,
        bm: 0,
      };
    }),
  };
}

/**
 * Returns a list of values, with the frame number left out. Before the first key and after the
 * last the nearest key holds. Keys must rise in time. Between [10, 0] and [20, 100], frame 12.5
 * gives 15.6 with easing and 25 when linear.
 */
export function valueAt(keys, frame, otherwise, isLinear) {
  if (!keys) return otherwise;
  if (frame <= keys[0][0]) return keys[0].slice(1);
  const next = keys.findIndex(([t]) => t > frame);
  if (next < 0) return keys[keys.length - 1].slice(1);
  const [a, b] = [keys[next - 1], keys[next]];
  const t = (frame - a[0]) / (b[0] - a[0]);
  const share = isLinear ? t : t * t * (3 - 2 * t);
  return a.slice(1).map((value, i) => value + (b[i + 1] - value) * share);
}

/** One frame as SVG, for clips and for the contact sheet. */
export function frameSvg({ w, h, layers }, frame, ground = 'none') {
  const body = layers.map((layer) => {
    const [cw, ch] = canvasOf(layer);
    const [dx, dy] = valueAt(layer.move, frame, [0, 0], layer.isLinear);
    const [factor] = valueAt(layer.scale, frame, [1]);
    const [turn] = valueAt(layer.turn, frame, [0], layer.isLinear);
    const [fade] = valueAt(layer.fade, frame, [1]);
    const zoom = (layer.size / cw) * factor;
    // A layer too small or too faint to see is left out of the frame.
    if (zoom < 0.001 || fade < 0.005) return '';
    let content = layer.body;
    if (layer.trace) {
      // `length` is the line's length in canvas units and must be given with `trace`. The gap is
      // twice as long as the line, so no second dash appears; only the first path is traced.
      const drawn = valueAt(layer.trace, frame, [1])[0] * layer.length;
      if (drawn < 0.01) return '';
      content = content.replace('<path', `<path stroke-dasharray="${drawn} ${layer.length * 2}"`);
    }
    // Read from right to left: the canvas's middle goes to the origin, is scaled and turned there,
    // and then moved into place. Another order would turn the layer around its corner.
    return `<g color="${layer.ink ?? '#FFFFFF'}" opacity="${fade}" transform="translate(${layer.x + dx} ${layer.y + dy}) rotate(${turn}) scale(${zoom}) translate(${-cw / 2} ${-ch / 2})">${content}</g>`;
  });
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${w}" height="${h}" viewBox="0 0 ${w} ${h}"><rect width="100%" height="100%" fill="${ground}"/>${body.join('')}</svg>`;
}
