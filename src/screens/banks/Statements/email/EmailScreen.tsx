/*
 * Gives the email screens a common layout of centred content with a primary and a tertiary button.
 * The caller's props are spread last and so override any preset; wrapperStyles passed by a caller
 * would replace the centring and gap, not add to them.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { themeColor } from '@/kit/theme';
import { VelmorScreen, type VelmorScreenProps } from '@/kit/VelmorScreen';

/** The frame of the screens about sending statements by e-mail. */
export const EmailScreen = (props: VelmorScreenProps) => (
  <VelmorScreen
    withBack
    withoutLogo
    useNewBackground
    scrollableChildren
    wrapperStyles={styles.content}
    buttonCase={BUTTON_GROUP.PRIMARY_TERTIARY}
    {...props}
  />
);

export const Card = ({ children }: { children: ReactNode }) => (
  <View style={styles.card}>{children}</View>
);

export const Line = () => <View style={styles.line} />;

/**
 * In a card the gap of 12 and the line's own margin of 8 add up to 20 between a line and its
 * neighbours.
 */
const styles = StyleSheet.create({
  content: { justifyContent: 'center', gap: 24 },
  card: { gap: 12, padding: 20, borderRadius: 12, backgroundColor: themeColor.black90 },
  line: { height: 1, marginVertical: 8, backgroundColor: themeColor.black60 },
});
