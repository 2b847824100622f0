export { CompStatusOverlay, type CompStatusOverlayProps } from './CompStatusOverlay';
export { CompStatusOverlay2, type CompStatusOverlay2Props } from './CompStatusOverlay2';
export { Cover } from './Cover';
export { ErrorView, type ErrorViewProps } from './ErrorView';
export { LoadingOverlay, type LoadingOverlayProps } from './LoadingOverlay';
export { LoadingView } from './LoadingView';
export { getValidMetricName, logLoadingTimeExceededEvent } from './loadingWatch';
export { useMissingNetwork } from './useMissingNetwork';
