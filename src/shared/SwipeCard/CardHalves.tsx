import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsSideways } from '@/kit/hooks';

type Props = { about: ReactNode; decision: ReactNode };

/** What a card is about, and what can be decided: below it or, on a phone held sideways, beside it. */
export const CardHalves = ({ about, decision }: Props) =>
  useIsSideways() ? (
    <View style={halfStyles.row}>
      <View style={halfStyles.about}>{about}</View>
      <View style={halfStyles.decision}>{decision}</View>
    </View>
  ) : (
    <>
      {about}
      {decision}
    </>
  );

const halfStyles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 24, paddingBottom: 8 },
  about: { flex: 2 },
  // Its buttons stand in one line, also on a small phone.
  decision: { flex: 3 },
});
