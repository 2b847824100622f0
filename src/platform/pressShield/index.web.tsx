import { type ReactNode, useEffect } from 'react';
import { steadyNow } from '@/constants/helpers/timing';

let shield: HTMLElement | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;

// A text field keeps the focus.
const swallow = (event: Event) => event.preventDefault();

const lift = () => {
  shield?.remove();
  shield = undefined;
};

const raise = () => {
  shield = document.createElement('div');
  shield.id = 'press-shield';
  shield.style.cssText = 'position:fixed;inset:0;z-index:2147483647';
  shield.addEventListener('mousedown', swallow);
  document.body.append(shield);
};

/** Until then, by `steadyNow`, no tap reaches anything; the keyboard and a screen reader do. */
export const raiseShield = (until: number) => {
  clearTimeout(timer);
  const rest = until - steadyNow();
  if (rest <= 0) return lift();
  if (!shield) raise();
  timer = setTimeout(lift, rest);
};

type Props = { onPress: () => void; children: ReactNode };

/** Stands around the whole app and hears of every tap and click, not of what the keyboard presses. */
export const PressShield = ({ onPress, children }: Props) => {
  useEffect(() => {
    const note = ({ detail }: MouseEvent) => {
      if (detail > 0) onPress();
    };
    document.addEventListener('click', note, true);
    return () => document.removeEventListener('click', note, true);
  }, [onPress]);
  return children;
};
