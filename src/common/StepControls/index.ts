export { BottomDrawer, type BottomDrawerProps } from './BottomDrawer';
export {
  BottomNavigationContainer,
  type BottomNavigationContainerProps,
} from './BottomNavigationContainer';
export {
  FeedbackQuestion,
  FeedbackQuestion,
  type FeedbackQuestionProps,
  type FeedbackQuestionProps,
} from './FeedbackQuestion';
export { OnboardingRevampCheckBox, type OnboardingRevampCheckBoxProps } from './OptionRow';
