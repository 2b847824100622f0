import { BUTTON_GROUP } from '@/common/BottomContainer';
import type { DynamicWebButtons } from './types';

/** The layout that the backend names; no buttons when the app does not know it. */
export const buttonCaseOf = ({ buttonGroup }: DynamicWebButtons): BUTTON_GROUP =>
  (buttonGroup && BUTTON_GROUP[buttonGroup]) || BUTTON_GROUP.NO_BUTTONS;
