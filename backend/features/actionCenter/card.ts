import type { ActionCardRecord } from '../../../src/contract/records/actionCards';
import type { Store } from '../../domain/store';
import type { User } from '../../domain/types';

/** The colours of the ground, from its upper edge to its lower one. */
type Ground = [upper: string, lower: string];

export const PRIMARY: Ground = ['#394790', '#1F2859'];
export const SECONDARY: Ground = ['#0F6B5C', '#0B3B36'];
export const URGENT: Ground = ['#8A4B1F', '#4D2610'];
export const REMINDER: Ground = ['#5B3A8C', '#2E1D4D'];

type Texts = Required<Pick<ActionCardRecord, 'id' | 'name' | 'h1' | 'h2' | 'icon' | 'link'>>;

export const card = (
  ground: Ground,
  type: ActionCardRecord['type'],
  action: string,
  texts: Texts,
): ActionCardRecord => ({
  ...texts,
  type,
  font_color: '#FFFFFF',
  bg_color_with_gradient: ground,
  button: { text: action, bg_color_v2: '#FFFFFF', font_color_v2: ground[1] },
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
