import type { BUTTON_GROUP } from '@/common/BottomContainer';
import type { TextType } from '@/constants/events';
import type {
  CTA_ACTION_TYPES,
  DYNAMIC_WEB_ELEMENT_POSITIONS,
  DYNAMIC_WEB_OVERLAY_TYPE,
  DynamicWebFlowScreenView,
  ILLUSTRATION_TYPE,
} from '@/store/slices/user/dynamicWebFlow';

// The screens as the backend describes them. Texts may hold decorated parts.

type CtaAction = keyof typeof CTA_ACTION_TYPES;

export type DynamicWebButtons = {
  buttonGroup?: keyof typeof BUTTON_GROUP;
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
  position?: keyof typeof DYNAMIC_WEB_ELEMENT_POSITIONS;
  text: string;
  icon?: string;
  borderColor?: string;
  backgroundColor?: string;
};

export type DynamicWebOverlayData = DynamicWebButtons & {
  title?: string;
  contentType?: keyof typeof DYNAMIC_WEB_OVERLAY_TYPE;
  /** The address of the document or page. */
  content?: string;
  withClose?: boolean;
  /** The view that the screen shows once the overlay is closed. */
  onCloseAction?: DynamicWebFlowScreenView;
};

export type DynamicWebScreenView = DynamicWebButtons & {
  h1?: string;
  h2?: string;
  illustrationType?: keyof typeof ILLUSTRATION_TYPE;
  illustration?: string;
  lottieData?: LottieData;
  textBoxData?: TextBoxData;
  withBack?: boolean;
  overlayData?: DynamicWebOverlayData;
};
