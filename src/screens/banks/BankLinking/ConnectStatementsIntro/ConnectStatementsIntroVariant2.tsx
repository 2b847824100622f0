/*
 * Dresses the shared ButtonsIntro with a two-line heading, a footer about the short time needed
 * and a screen-view name of its own.
 */
import { StyleSheet } from 'react-native';
import { Text } from '@/kit/Text';
import { ButtonsIntro } from './ButtonsIntro';
import type { IntroVariantProps } from './ConnectStatementsIntroVariant';

/**
 * The caller's props are spread first, so the screenView, heading and footer set here win over any
 * of the same name.
 */
export const ConnectStatementsIntroVariant2 = (props: IntroVariantProps) => (
  <ButtonsIntro
    {...props}
    screenView="PF2SelectScreenView"
    heading={
      <Text center fontWeight="SemiBold" accessibilityRole="header" style={styles.heading}>
        {'Add your expenses for A.I.\nto find deductions'}
      </Text>
    }
    footer={
      <Text center type="BASE" style={styles.footer}>
        It will only take 30 seconds to connect your accounts
      </Text>
    }
  />
);

const styles = StyleSheet.create({
  heading: { fontSize: 24, lineHeight: 29 },
  // Narrow enough for two even lines.
  footer: { maxWidth: 280, alignSelf: 'center', marginTop: 8 },
});
