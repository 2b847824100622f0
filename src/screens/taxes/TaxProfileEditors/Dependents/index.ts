export { DependentDetails } from './DependentDetails';
export { type FilingValues, getDependentInputs } from './fields';
export { getNewPlace } from './getNewPlace';
