import { useEffect } from 'react';
import { steadyNow } from '@/constants/helpers/timing';
import type { Hold, PressShieldProps, Tap } from './types';

export type { Hold, Tap } from './types';

const ROLES = ['button', 'checkbox', 'link', 'radio', 'switch', 'tab'];
const ELEMENTS = ['a', 'button', 'iframe', 'input', 'select', 'textarea'];

const PRESSABLE = `:is(${[...ELEMENTS, ...ROLES.map((role) => `[role=${role}]`)]})`;
const HELD = 'data-held';

// Fingers and wheels still scroll what lies around. A frame keeps its events to itself.
const keepTapsFrom = (things: string) => `${things} { pointer-events: none !important; }`;

const shield = document.createElement('style');
shield.id = 'press-shield';

let hold: Hold = { until: 0, spot: { until: 0, x: 0, y: 0, radius: 0 } };
let timer: ReturnType<typeof setTimeout> | undefined;
let held: Element[] = [];

const isAtSpot = (thing: Element) => {
  const { left, top, width, height } = thing.getBoundingClientRect();
  const { x, y, radius } = hold.spot;
  return Math.hypot(left + width / 2 - x, top + height / 2 - y) < radius;
};

const update = () => {
  clearTimeout(timer);
  for (const thing of held) thing.removeAttribute(HELD);
  held = [];
  const { until, spot } = hold;
  const now = steadyNow();
  const ends = [until, spot.until].filter((end) => end > now);
  if (ends.length === 0) return shield.remove();
  shield.textContent = keepTapsFrom(until > now ? PRESSABLE : `[${HELD}]`);
  if (!shield.isConnected) document.head.append(shield);
  if (until <= now) {
    held = [...document.querySelectorAll(PRESSABLE)].filter(isAtSpot);
    for (const thing of held) thing.setAttribute(HELD, '');
  }
  timer = setTimeout(update, Math.min(...ends) - now);
};

/** What is held can be pressed only by the keyboard and a screen reader. */
export const raiseShield = (next: Hold) => {
  hold = next;
  update();
};

const tapOf = ({ timeStamp, clientX, clientY }: MouseEvent): Tap => ({
  at: timeStamp,
  x: clientX,
  y: clientY,
});

/** What a finger or the mouse sends after it has come down. */
const FOLLOWING = [
  'touchstart',
  'touchmove',
  'touchend',
  'touchcancel',
  'mousedown',
  'click',
] as const;

/** Stands around the whole app and hears of every tap and click, not of what the keyboard presses. */
export const PressShield = ({ onPress, isHeld, children }: PressShieldProps) => {
  useEffect(() => {
    let isSwallowed = false;
    const judge = (event: PointerEvent) => {
      isSwallowed = isHeld(tapOf(event));
      // A busy page is late to lift it.
      if (!isSwallowed) update();
    };
    const follow = (event: UIEvent) => {
      const isClick = event instanceof MouseEvent && event.type === 'click';
      if (isClick && event.detail === 0) return;
      if (isClick) onPress(tapOf(event));
      if (!isSwallowed) return;
      event.stopPropagation();
      // A text field keeps the focus. A touch may still scroll.
      if (event instanceof MouseEvent) event.preventDefault();
    };
    document.addEventListener('pointerdown', judge, true);
    for (const type of FOLLOWING) document.addEventListener(type, follow, true);
    return () => {
      document.removeEventListener('pointerdown', judge, true);
      for (const type of FOLLOWING) document.removeEventListener(type, follow, true);
    };
  }, [onPress, isHeld]);
  return children;
};
