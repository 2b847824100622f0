import { type ReactNode, useContext, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { shieldNewcomer } from '../Layers';
import { BackButton } from '../NavBar/BackButton';
import { useIsInFront } from '../navigation/useIsInFront';
import { useScreenBack } from '../navigation/useScreenBack';
import { BackAwareModal } from '../Overlay/BackAwareModal';
import { styles } from '../styles';

export type CoverBack = {
  /** In place of what back does on the screen around. */
  onBack?: () => unknown;
  /** Whether the arrow shows; by default on every inner screen. */
  hasArrow?: boolean;
  /** Nobody may leave before it is over. */
  isHeld?: boolean;
};

type Props = CoverBack & {
  /** Drawn in place, not above all that is open. */
  isInPlace?: boolean;
  children: ReactNode;
};

/**
 * Hides a screen that loads or has failed, and leads back as the screen itself would. Over other
 * screens it never comes: whoever returns to its own finds it.
 */
export const Cover = ({ isInPlace = false, isHeld = false, children, ...back }: Props) => {
  const screenBack = useScreenBack();
  const insets = useContext(SafeAreaInsetsContext);
  const isInFront = useIsInFront();
  // What it hid is as new under the finger as a screen.
  useEffect(() => shieldNewcomer, []);
  const onBack = back.onBack ?? screenBack.onBack;
  const hasArrow = !isHeld && (back.hasArrow ?? (screenBack.hasArrow && !isInPlace));
  const page = (
    <View style={styles.overlayStyle}>
      {children}
      {hasArrow ? (
        <View style={[own.arrow, { top: insets?.top ?? 0 }]}>
          <BackButton onBackPress={onBack} />
        </View>
      ) : null}
    </View>
  );
  if (isInPlace) return page;
  if (!isInFront) return null;
  return (
    <BackAwareModal transparent onRequestClose={isHeld ? undefined : onBack}>
      {page}
    </BackAwareModal>
  );
};

const own = StyleSheet.create({ arrow: { position: 'absolute', left: 0 } });
