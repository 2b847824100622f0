/*
 * Centres the content of a feedback view and spaces its parts.
 */
import { StyleSheet } from 'react-native';

export const feedbackStyles = StyleSheet.create({
  view: { alignItems: 'center', gap: 20, paddingTop: 8 },
});
