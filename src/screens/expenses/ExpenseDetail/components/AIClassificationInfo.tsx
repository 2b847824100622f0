/*
 * A small info icon that opens a dialog about automatic classification. Whether the dialog is open
 * is kept here, so the row that shows the icon has nothing to manage or pass in.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { PrimaryButton, Touchable } from '@/kit/Buttons';
import { Overlay } from '@/kit/Overlay';
import { Text } from '@/kit/Text';
import { tappableArea, themeColor } from '@/kit/theme';

/** Explains how the A.I. comes to decide about an expense by itself. */
export const AIClassificationInfo = () => {
  const [isOpen, setIsOpen] = useState(false);
  // Serves both ways out, the overlay's own onClose and the Close button, so they can't drift
  // apart.
  const close = () => setIsOpen(false);
  return (
    <>
      <Touchable
        accessibilityLabel="How does A.I. work?"
        hitSlop={tappableArea.imgIcon}
        onPress={() => setIsOpen(true)}
      >
        <Image source={assetIndex.whiteIIcon} style={infoStyles.icon} />
      </Touchable>
      <Overlay isOpen={isOpen} onClose={close} animationType="none">
        <View style={infoStyles.place}>
          <View style={infoStyles.dialog}>
            <Text type="L" fontWeight="SemiBold" center accessibilityRole="header" level={2}>
              How does A.I. work?
            </Text>
            <Text type="BASE" center>
              A.I. auto-classifies some of your expenses based on your profile and past actions.
            </Text>
            <Text type="BASE" center>
              This saves more than 45% time and effort needed to file taxes
            </Text>
            <PrimaryButton title="Close" onPress={close} />
          </View>
        </View>
      </Overlay>
    </>
  );
};

/**
 * The place style fills the overlay to centre the dialog. Its box-none setting lets touches beside
 * the dialog pass through to what lies behind, while the dialog itself still takes them; without
 * it, this layer would swallow them.
 */
const infoStyles = StyleSheet.create({
  icon: { width: 20, height: 20 },
  place: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    paddingHorizontal: 24,
    pointerEvents: 'box-none',
  },
  dialog: { gap: 16, padding: 24, borderRadius: 12, backgroundColor: themeColor.cardBlack },
});
