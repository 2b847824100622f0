import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/kit/Buttons';

type Props = { children: ReactNode; isChosen: boolean; onContinue: () => unknown };

export const CONTINUE = 'Continue';

/** A choice, and the button that waits for it at the bottom. */
export const SheetPage = ({ children, isChosen, onContinue }: Props) => (
  <View style={styles.page}>
    <View style={styles.choice}>{children}</View>
    <PrimaryButton title={CONTINUE} disabled={!isChosen} onPress={onContinue} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  choice: { flex: 1 },
});
