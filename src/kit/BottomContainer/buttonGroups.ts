/**
 * Numbers the button groups and gives each its layout: the roles to show, in drawing order, and
 * whether they stand side by side. `BottomContainer` looks the layout up by number and draws the
 * roles from it. NO_BUTTONS is 0, so a missing group must be told by comparing with undefined, not
 * by truthiness. The table is a Record over the enum, so a new member does not compile without its
 * layout.
 */
export enum BUTTON_GROUP {
  NO_BUTTONS = 0,
  ONLY_PRIMARY = 1,
  ONLY_SECONDARY = 2,
  ONLY_TERTIARY = 3,
  PRIMARY_TERTIARY = 4,
  SECONDARY_TERTIARY = 5,
  PRIMARY_SECONDARY = 6,
  SECONDARY_PRIMARY = 7,
  HORIZONTAL_SECONDARY_PRIMARY = 8,
  HORIZONTAL_TERTIARY_PRIMARY = 9,
  PRIMARY_SECONDARY_TERTIARY = 10,
}

export type ButtonRole = 'primary' | 'secondary' | 'tertiary';

type Layout = { buttons: readonly ButtonRole[]; isRow?: boolean };

export const buttonLayouts: Record<BUTTON_GROUP, Layout> = {
  [BUTTON_GROUP.NO_BUTTONS]: { buttons: [] },
  [BUTTON_GROUP.ONLY_PRIMARY]: { buttons: ['primary'] },
  [BUTTON_GROUP.ONLY_SECONDARY]: { buttons: ['secondary'] },
  [BUTTON_GROUP.ONLY_TERTIARY]: { buttons: ['tertiary'] },
  [BUTTON_GROUP.PRIMARY_TERTIARY]: { buttons: ['primary', 'tertiary'] },
  [BUTTON_GROUP.SECONDARY_TERTIARY]: { buttons: ['secondary', 'tertiary'] },
  [BUTTON_GROUP.PRIMARY_SECONDARY]: { buttons: ['primary', 'secondary'] },
  [BUTTON_GROUP.SECONDARY_PRIMARY]: { buttons: ['secondary', 'primary'] },
  [BUTTON_GROUP.HORIZONTAL_SECONDARY_PRIMARY]: { buttons: ['secondary', 'primary'], isRow: true },
  [BUTTON_GROUP.HORIZONTAL_TERTIARY_PRIMARY]: { buttons: ['tertiary', 'primary'], isRow: true },
  [BUTTON_GROUP.PRIMARY_SECONDARY_TERTIARY]: { buttons: ['primary', 'secondary', 'tertiary'] },
};
