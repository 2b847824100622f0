export {
  default,
  default as RenderRadioButton,
  type RenderRadioButtonProps,
} from './RenderRadioButton';
