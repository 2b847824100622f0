export type ActionCardRecord = {
  id: number;
  type: 'primary' | 'secondary' | 'secondary_multiple_list';
  name?: string;
  h1?: string;
  h2?: string;
  icon?: string;
  font_color?: string;
  bg_color_with_gradient?: string[];
  tag?: {
    text: string;
    bg_color_with_gradient: string[];
    font_color: string;
    semi_circle_color: string;
  };
  button?: { text: string; bg_color_v2: string; font_color_v2: string };
  link?: string;
  exclude_validity_check?: boolean;
  /** The cards that a "secondary_multiple_list" shows together. */
  card_list?: ActionCardRecord[];
  /** Set by the app on a shown card that the backend no longer lists. */
  completionStatus?: boolean;
};
