import { Platform, type TextStyle } from 'react-native';

/** For fields whose border shows the focus; "none" is a word that only browsers know. */
export const noOutline = (Platform.OS === 'web' ? { outlineStyle: 'none' } : {}) as TextStyle;
