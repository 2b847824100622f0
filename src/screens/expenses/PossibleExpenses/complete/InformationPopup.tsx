/*
 * Shows a centred panel with a heading, an explanation and an Okay button over the current screen.
 * It keeps no state: the button and the overlay both report through onClose, and the parent has to
 * set isOpen to false there.
 */
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/kit/Buttons';
import { Overlay } from '@/kit/Overlay';
import { possibleSummaryStyles } from '@/kit/styles';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

type Props = { headerText: string; info: string; isOpen: boolean; onClose: () => void };

/**
 * The placing view covers the whole overlay to centre the panel. With box-none it takes no touches
 * itself, so a tap beside the panel reaches what lies beneath, while the panel and its button
 * still respond.
 */
export const InformationPopup = ({ headerText, info, isOpen, onClose }: Props) => (
  <Overlay isOpen={isOpen} onClose={onClose}>
    <View style={styles.place} pointerEvents="box-none">
      <View style={styles.panel}>
        <Text
          accessibilityRole="header"
          level={2}
          center
          style={possibleSummaryStyles.screenTitleFont}
        >
          {headerText}
        </Text>
        <Text center color={themeColor.offWhite} style={possibleSummaryStyles.screenSubTitleFont}>
          {info}
        </Text>
        <PrimaryButton title="Okay" onPress={onClose} />
      </View>
    </View>
  </Overlay>
);

const styles = StyleSheet.create({
  place: { position: 'absolute', inset: 0, justifyContent: 'center', padding: 16 },
  panel: {
    gap: 24,
    padding: 24,
    borderWidth: 1,
    borderColor: themeColor.black70,
    borderRadius: 12,
    backgroundColor: themeColor.black90,
  },
});
