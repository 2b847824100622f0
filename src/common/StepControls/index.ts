export { BottomDrawer, type BottomDrawerProps } from './BottomDrawer';
export {
  BottomNavigationContainer,
  type BottomNavigationContainerProps,
} from './BottomNavigationContainer';
export { OnboardingRevampCheckBox, type OnboardingRevampCheckBoxProps } from './OptionRow';
