import { Platform, type TextStyle } from 'react-native';

/**
 * For fields whose border shows the focus. What does not fit ends in dots, as it does on a phone. Both
 * are words that only browsers know.
 */
export const inBrowser = (
  Platform.OS === 'web' ? { outlineStyle: 'none', textOverflow: 'ellipsis' } : {}
) as TextStyle;
