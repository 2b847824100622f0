export { SelectState, type SelectStateProps } from './SelectState';
export {
  SelectStateBottomOverlay,
  type SelectStateBottomOverlayProps,
} from './SelectStateBottomOverlay';
export { StateRows } from './StateRows';
export { StateTags } from './StateTags';
export { useStateChoice } from './useStateChoice';
export { US_STATE_LIST, type UsState } from './usStates';
