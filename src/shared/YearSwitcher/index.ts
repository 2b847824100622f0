export { SwitchAppYearDrawer } from './SwitchAppYearDrawer';
export { YearBottomSheet } from './YearBottomSheet';
export { YearChangeRightCTA } from './YearChangeRightCTA';
export { YearChoice } from './YearChoice';
export { yearSwitched } from './yearSwitched';
