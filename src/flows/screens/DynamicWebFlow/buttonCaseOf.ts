import type { DynamicWebButtons } from '@/contract/records/dynamicWebFlow';
import { BUTTON_GROUP } from '@/kit/BottomContainer';

/** The layout that the backend names; no buttons when the app does not know it. */
export const buttonCaseOf = ({ buttonGroup }: DynamicWebButtons): BUTTON_GROUP =>
  (buttonGroup && BUTTON_GROUP[buttonGroup]) || BUTTON_GROUP.NO_BUTTONS;
