export { BottomDrawer, type BottomDrawerProps } from './BottomDrawer';
export {
  BottomNavigationContainer,
  type BottomNavigationContainerProps,
} from './BottomNavigationContainer';
export { FeedbackQuestion, type FeedbackQuestionProps } from './FeedbackQuestion';
export { OnboardingRevampCheckBox, type OnboardingRevampCheckBoxProps } from './OptionRow';
export { useFittingHeights } from './useFittingHeights';
