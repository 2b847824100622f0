import type { ActionCardRecord } from '../../../src/contract/records/actionCards';
import type { Store } from '../../domain/store';
import type { User } from '../../domain/types';

type Look = { ground: [string, string]; button: string; onButton: string };

export const PRIMARY: Look = {
  ground: ['#394790', '#1F2859'],
  button: '#FFFFFF',
  onButton: '#1F2859',
};
export const SECONDARY: Look = {
  ground: ['#0F6B5C', '#0B3B36'],
  button: '#FFFFFF',
  onButton: '#0B3B36',
};
export const URGENT: Look = {
  ground: ['#8A4B1F', '#4D2610'],
  button: '#FFFFFF',
  onButton: '#4D2610',
};
export const REMINDER: Look = {
  ground: ['#5B3A8C', '#2E1D4D'],
  button: '#FFFFFF',
  onButton: '#2E1D4D',
};

type Texts = Required<Pick<ActionCardRecord, 'id' | 'name' | 'h1' | 'h2' | 'icon' | 'link'>>;

export const card = (
  { ground, button, onButton }: Look,
  type: ActionCardRecord['type'],
  action: string,
  texts: Texts,
): ActionCardRecord => ({
  ...texts,
  type,
  font_color: '#FFFFFF',
  bg_color_with_gradient: ground,
  button: { text: action, bg_color_v2: button, font_color_v2: onButton },
});

export type CardOptions = {
  user: User;
  store: Store;
  /** The tax year that the home shows. */
  selected: number;
  now: number;
  iconOf: (name: string) => string;
};

/** A link that selects the year first where another one is shown. */
export const linkIn = (year: number, selected: number, path: string) =>
  year === selected ? `/${path}` : `/SWITCH_YEAR_SCREEN/${year}/${path.replaceAll('/', '|')}`;
