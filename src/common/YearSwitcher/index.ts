export { YearBottomSheet } from './YearBottomSheet';
export { YearChangeRightCTA } from './YearChangeRightCTA';
