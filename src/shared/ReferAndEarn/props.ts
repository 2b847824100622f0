/*
 * Props for a card that shows one copy and reports its invite press.
 */
import type { ReferEarnCopy } from './copies';

export type ReferCardProps = { copy: ReferEarnCopy; onInvite: () => void };
