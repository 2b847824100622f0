import { BUTTON_GROUP } from '@/common/BottomContainer';
import type { DynamicWebButtons } from '@/contract/records/dynamicWebFlow';

/** The layout that the backend names; no buttons when the app does not know it. */
export const buttonCaseOf = ({ buttonGroup }: DynamicWebButtons): BUTTON_GROUP =>
  (buttonGroup && BUTTON_GROUP[buttonGroup]) || BUTTON_GROUP.NO_BUTTONS;
