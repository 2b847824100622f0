import type { TextType } from '@/constants/typography';

// Onboarding screens that the backend describes. Texts may hold decorated parts.

type CtaAction = 'OPEN_OVERLAY' | 'MOVE_NEXT' | 'CLOSE';
type ButtonGroup =
  | 'NO_BUTTONS'
  | 'ONLY_PRIMARY'
  | 'ONLY_SECONDARY'
  | 'ONLY_TERTIARY'
  | 'PRIMARY_TERTIARY'
  | 'SECONDARY_TERTIARY'
  | 'PRIMARY_SECONDARY'
  | 'SECONDARY_PRIMARY'
  | 'HORIZONTAL_SECONDARY_PRIMARY'
  | 'HORIZONTAL_TERTIARY_PRIMARY'
  | 'PRIMARY_SECONDARY_TERTIARY';

export type DynamicWebButtons = {
  buttonGroup?: ButtonGroup;
  primaryButtonTitle?: string;
  secondaryButtonTitle?: string;
  tertiaryButtonTitle?: string;
  primaryButtonOnPress?: CtaAction;
  secondaryButtonOnPress?: CtaAction;
  tertiaryButtonOnPress?: CtaAction;
};

export type LottieData = {
  /** Laid over the animation. */
  texts?: { text: string; type?: TextType }[];
  loop?: boolean;
};

export type TextBoxData = {
  position?: 'TOP' | 'BOTTOM' | 'LEFT' | 'RIGHT';
  text: string;
  icon?: string;
  borderColor?: string;
  backgroundColor?: string;
};

export type DynamicWebFlowScreenView = 'firstView' | 'secondView' | 'thirdView';

export type DynamicWebOverlayData = DynamicWebButtons & {
  title?: string;
  contentType?: 'PDF' | 'WEBVIEW' | 'CAROUSEL';
  /** The address of the document or page. */
  content?: string;
  withClose?: boolean;
  /** The view that the screen shows once the overlay is closed. */
  onCloseAction?: DynamicWebFlowScreenView;
};

export type DynamicWebScreenView = DynamicWebButtons & {
  h1?: string;
  h2?: string;
  illustrationType?: 'IMAGE' | 'LOTTIE';
  illustration?: string;
  lottieData?: LottieData;
  textBoxData?: TextBoxData;
  withBack?: boolean;
  overlayData?: DynamicWebOverlayData;
};

export type DynamicWebScreen = {
  templateType: 'TEMPLATE_1' | 'TEMPLATE_2';
} & Partial<Record<DynamicWebFlowScreenView, DynamicWebScreenView>>;

/** A record without screens when there is nothing to show. */
export type DynamicWebFlowDefinition = {
  flowName?: string;
  /** The screen names in order. */
  dynamicScreens?: string[];
  screensData?: Record<string, DynamicWebScreen>;
};
