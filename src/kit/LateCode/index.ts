export { LateDialog } from './LateDialog';
export { LatePage } from './LatePage';
export { LateSection } from './LateSection';
export { type LateCode, type Lateness, useLateCode } from './useLateCode';
