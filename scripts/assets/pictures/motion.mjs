// How the things of a picture come, stay and go. Times are frames, 30 a second.

/** Grows to its size, a little beyond it at first. */
export const pop = (start, length = 14) => ({
  scale: [
    [start, 0],
    [start + length * 0.6, 1.12],
    [start + length, 1],
  ],
});

/** Glides to its place from where it is `dx`, `dy` away. */
export const come = (start, dx, dy, length = 16) => ({
  move: [
    [start, dx, dy],
    [start + length, 0, 0],
  ],
  fade: [
    [start, 0],
    [start + length * 0.6, 1],
  ],
});

/** Makes way before a loop begins anew. */
export const goAt = (end, movement) => ({
  ...movement,
  fade: [...(movement.fade ?? [[0, 1]]), [end - 8, 1], [end, 0]],
});

const COLOURS = ['#4AFFE0', '#FFC94A', '#A98BFF', '#FFFFFF'];

/** A few scraps of paper that fly up behind the thing that is celebrated. */
export const confetti = (start, end, count = 14) =>
  Array.from({ length: count }, (_, i) => {
    const angle = ((i + 0.5) / count) * 2 * Math.PI;
    const reach = 88 + ((i * 37) % 5) * 7;
    const [dx, dy] = [Math.cos(angle) * reach, Math.sin(angle) * reach * 0.9 - 10];
    return {
      x: 0,
      y: 0,
      body: `<rect x="-4.5" y="-2.5" width="9" height="5" rx="1.2" fill="${COLOURS[i % 4]}"/>`,
      move: [
        [start, 0, 0],
        [start + 18, dx, dy],
        [end, dx * 1.04, dy + 16],
      ],
      turn: [
        [start, i * 40],
        [end, i * 40 + 200],
      ],
      fade: [
        [start, 0],
        [start + 4, 1],
      ],
    };
  });
