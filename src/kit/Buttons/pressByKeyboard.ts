import { type GestureResponderEvent, Platform } from 'react-native';

type Press = (event: GestureResponderEvent) => unknown;
type KeyEvent = GestureResponderEvent & { key: string; repeat: boolean };

const GROUP_OF: Record<string, string | undefined> = { radio: 'radiogroup', tab: 'tablist' };
const STEPS: Record<string, number | undefined> = {
  ArrowRight: 1,
  ArrowDown: 1,
  ArrowLeft: -1,
  ArrowUp: -1,
};

const focusNeighbour = (event: KeyEvent, role: string) => {
  const step = STEPS[event.key];
  const option = event.currentTarget as unknown as HTMLElement;
  const group = option.closest(`[role=${GROUP_OF[role]}]`);
  if (!step || !group) return;
  event.preventDefault();
  const options = [
    ...group.querySelectorAll<HTMLElement>(`[role=${role}]:not([aria-disabled=true])`),
    // An option may hold a group of its own.
  ].filter((other) => other.closest(`[role=${GROUP_OF[role]}]`) === group);
  options.at((options.indexOf(option) + step) % options.length)?.focus();
};

/**
 * A browser's keys press buttons only. Enter follows a link that has an address, and those of the app
 * have none; the space bar leaves out boxes, switches and options, between which arrows lead.
 */
export const pressByKeyboard = (role: string | undefined, press: Press): object | undefined => {
  if (Platform.OS !== 'web') return undefined;
  switch (role) {
    case 'link':
      return {
        onKeyDownCapture: (event: KeyEvent) => {
          if (event.key === 'Enter' && !event.repeat) press(event);
        },
      };
    case 'radio':
    case 'tab':
    case 'checkbox':
    case 'switch':
      return {
        onKeyDownCapture: (event: KeyEvent) => {
          // It would scroll the page.
          if (event.key === ' ') event.preventDefault();
          else if (GROUP_OF[role]) focusNeighbour(event, role);
        },
        onKeyUp: (event: KeyEvent) => {
          if (event.key === ' ') press(event);
        },
      };
  }
};
