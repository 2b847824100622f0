import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { commonStyles } from '../styles/commonStyles';

export const Card = ({ children }: { children: ReactNode }) => (
  <View style={commonStyles.card}>{children}</View>
);

/** For a graph that reaches from edge to edge of its card. */
export const { acrossCard } = StyleSheet.create({
  acrossCard: { marginHorizontal: -commonStyles.card.paddingHorizontal },
});
