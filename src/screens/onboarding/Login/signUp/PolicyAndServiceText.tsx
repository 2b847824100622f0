/*
 * Draws the consent line below the sign-up buttons, with two links whose presses go to the caller.
 */
import { View } from 'react-native';
import { Touchable } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { styles } from '../styles';

/**
 * The hitSlop widens the touch area by 12 on each side, as the text alone is a small target.
 */
const Link = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Touchable accessibilityRole="link" onPress={onPress} hitSlop={12}>
    <Text style={[styles.termsText, styles.termsLink]}>{text}</Text>
  </Touchable>
);

type PolicyAndServiceTextProps = { onClickTOS: () => void; onClickPolicy: () => void };

/**
 * The inner row holds the last link and the full stop together, so that the stop can't wrap onto a
 * line alone.
 */
export const PolicyAndServiceText = (props: PolicyAndServiceTextProps) => (
  <View style={styles.terms}>
    <Text style={styles.termsText}>By continuing you agree to the Velmor</Text>
    <Link text="Privacy Policy" onPress={props.onClickPolicy} />
    <Text style={styles.termsText}>&</Text>
    <View style={{ flexDirection: 'row' }}>
      <Link text="Terms of service" onPress={props.onClickTOS} />
      <Text style={styles.termsText}>.</Text>
    </View>
  </View>
);
