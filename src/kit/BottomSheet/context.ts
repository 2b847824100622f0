import { createContext, useContext } from 'react';
import { type EdgeInsets, SafeAreaInsetsContext } from 'react-native-safe-area-context';

export const HANDLE_VARIANT = { DEFAULT: 'DEFAULT', CLOSE: 'CLOSE', BACK: 'BACK' } as const;
export type HandleVariant = keyof typeof HANDLE_VARIANT;

export type BottomSheetContextValue = {
  handleVariant: HandleVariant;
  title?: string;
  close?: () => void;
  onBack?: () => void;
  /** Set while the kit, and not the lift of the whole sheet, makes room for the keyboard. */
  isKeyboardHandled: { current: boolean };
};

/** What an open sheet offers its handle and its content. */
export const BottomSheetContext = createContext<BottomSheetContextValue>({
  handleVariant: HANDLE_VARIANT.DEFAULT,
  isKeyboardHandled: { current: false },
});

const NO_INSETS: EdgeInsets = { top: 0, right: 0, bottom: 0, left: 0 };

export const useInsets = () => useContext(SafeAreaInsetsContext) ?? NO_INSETS;

/** Around a sheet's content. Without a home indicator the bottom gets what the sides have. */
export const useContentSpacing = () => {
  const { bottom } = useInsets();
  return { padding: 16, paddingBottom: Math.max(bottom + 5, 16) };
};
