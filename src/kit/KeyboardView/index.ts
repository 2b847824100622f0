export {
  default,
  KeyboardAwareView,
  type KeyboardAwareViewProps,
} from './KeyboardAwareView';
