export { BackAwareModal } from './BackAwareModal';
export { DialogCard, OverlayMiddle } from './DialogCard';
export { FadingAnimation, type FadingAnimationProps } from './FadingAnimation';
export { Overlay, type OverlayProps } from './Overlay';
export { OverlayWithCard, type OverlayWithCardProps } from './OverlayWithCard';
export { ProgressBar, type ProgressBarProps } from './ProgressBar';
