import type { ReactNode } from 'react';

/** Where and when a finger or the mouse came down, by `steadyNow`. */
export type Tap = { at: number; x: number; y: number };

/** Until when no tap reaches anything, and until when none does around one place. */
export type Hold = {
  until: number;
  spot: { until: number; x: number; y: number; radius: number };
};

export type PressShieldProps = {
  onPress: (tap: Tap) => void;
  /** Whether a tap must not reach what lies there. */
  isHeld: (tap: Tap) => boolean;
  children: ReactNode;
};
