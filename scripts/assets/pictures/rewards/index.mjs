// The reward pictures by the name that pictures.txt uses.
import { onGround, SIZE } from './ground.mjs';
import * as order from './order.mjs';
import * as pride from './pride.mjs';
import * as rest from './rest.mjs';
import * as sky from './sky.mjs';

const scenes = { ...order, ...pride, ...rest, ...sky };

/** `what` is the name of a scene and the words above it, their lines parted by a slash. */
export function reward(what, tone) {
  const [, name, words] = what.match(/^(\S+) (.+)$/);
  if (!Object.hasOwn(scenes, name)) throw new Error(`there is no reward "${name}"`);
  return {
    canvas: [SIZE.w, SIZE.h],
    body: onGround({ scene: scenes[name](), tone, lines: words.split(' / ') }),
  };
}
