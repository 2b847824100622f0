import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsSideways } from '@/kit/hooks';

type Props = { about: ReactNode; decision: ReactNode };

/** What a card is about, and what can be decided: below it or, in a low window, beside it. */
export const CardHalves = ({ about, decision }: Props) =>
  useIsSideways() ? (
    <View style={halfStyles.row}>
      <View style={halfStyles.half}>{about}</View>
      <View style={halfStyles.half}>{decision}</View>
    </View>
  ) : (
    <>
      {about}
      {decision}
    </>
  );

const halfStyles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 24, paddingBottom: 8 },
  half: { flex: 1 },
});
