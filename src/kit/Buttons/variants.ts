/*
 * Maps each variant to the styles Button merges over the size's metrics. Filled and outlined
 * variants share builders, while the text-only ones are written out. The disabled and error
 * entries hold just the fields that differ from the normal look, as Button adds them later in its
 * style arrays.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import { themeColor } from '../theme';

export const VARIANT = {
  PRIMARY: 'PRIMARY',
  SECONDARY: 'SECONDARY',
  TERTIARY: 'TERTIARY',
  HYPERLINK: 'HYPERLINK',
  WHITE: 'WHITE',
  SECONDARY_WHITE: 'SECONDARY_WHITE',
} as const;
export type Variant = keyof typeof VARIANT;

type Look = { container?: ViewStyle; title?: TextStyle };
/**
 * title needs a color that is a plain string, because Button hands it to the spinner as well.
 */
export type VariantLook = {
  container: ViewStyle;
  title: TextStyle;
  cover: ViewStyle;
  disabled: Look;
  error: Look;
  withoutTitle?: ViewStyle;
};

const { velmorGreen, offBlack, cardBlack, white, grey, errorRed, onbRevampBgColor } = themeColor;

// The unseen border makes filled buttons as high as the outlined ones beside them.
const filled = (fill: string, title: string) => ({
  container: { backgroundColor: fill, borderWidth: 1, borderColor: 'transparent' },
  title: { color: title },
  cover: { backgroundColor: fill },
});

/**
 * The container has no fill, so the cover brings a background of its own to lay over the title
 * while the spinner turns.
 */
const outlined = (color: string) => ({
  container: { borderWidth: 1, borderColor: color },
  title: { color },
  cover: { backgroundColor: onbRevampBgColor },
});

/**
 * Leaves out borderWidth, which stays at the 1 set by outlined when the styles are merged.
 */
const outlineAndTitle = (color: string): Look => ({
  container: { borderColor: color },
  title: { color },
});

const faded: Look = { container: { opacity: 0.5 } };

/**
 * The Record type makes a variant without a look a type error. Paddings set here replace those of
 * the size: HYPERLINK drops them to 0, and WHITE without a title gets 16 on all sides.
 */
export const variantLooks: Record<Variant, VariantLook> = {
  PRIMARY: {
    ...filled(velmorGreen, offBlack),
    disabled: { container: { backgroundColor: grey } },
    error: { container: { backgroundColor: errorRed } },
  },
  SECONDARY: {
    ...outlined(velmorGreen),
    disabled: outlineAndTitle(grey),
    error: outlineAndTitle(errorRed),
  },
  TERTIARY: {
    container: {},
    title: { color: velmorGreen },
    cover: {},
    disabled: { title: { color: grey } },
    error: { title: { color: errorRed } },
  },
  HYPERLINK: {
    container: { paddingVertical: 0, paddingHorizontal: 0 },
    title: { color: velmorGreen },
    cover: {},
    disabled: { title: { color: grey } },
    error: {},
  },
  WHITE: {
    ...filled(white, cardBlack),
    disabled: faded,
    error: {},
    withoutTitle: { paddingVertical: 16, paddingHorizontal: 16 },
  },
  SECONDARY_WHITE: {
    ...outlined(white),
    disabled: faded,
    error: outlineAndTitle(errorRed),
  },
};
