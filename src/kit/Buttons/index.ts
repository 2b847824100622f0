export { pressByKeyboard } from './pressByKeyboard';
export { BUTTON_SIZE } from './sizes';
export { Touchable } from './Touchable';
export type { ClickLogEvent } from './useClick';
export {
  HyperLinkButton,
  PrimaryButton,
  SecondaryButton,
  SecondaryWhiteButton,
  TertiaryButton,
  WhiteButton,
} from './variantsOfButton';
