/*
 * A bottom sheet that explains how a deposit got its transaction type and offers to change it. It
 * keeps no state of its own: the caller owns the open flag and hands in the setter, and the choice
 * of another type is left to the caller's handler.
 */
import { StyleSheet, View } from 'react-native';
import { animationIndex } from '@/assets/animations';
import { DynamicBottomSheet } from '@/kit/BottomSheet';
import { PrimaryButton, SecondaryButton } from '@/kit/Buttons';
import { GradientText } from '@/kit/GradientText';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { Animation } from '@/platform/animation';

const LABEL = 'A.I POWERED';

/**
 * The setter is used twice: the sheet gets it as its change handler, and the Okay button calls it
 * with false. Nothing here closes the sheet after onEdit, so that handler has to do it, as the one
 * from useDepositDetail does once it has navigated.
 */
type Props = { isOpen: boolean; setIsOpen: (isOpen: boolean) => void; onEdit: () => void };

/** Says where the type of a deposit comes from, and leads to another one. */
export const TransactionTypesOverlay = ({ isOpen, setIsOpen, onEdit }: Props) => (
  <DynamicBottomSheet isVisible={isOpen} onChange={setIsOpen} title="Transaction type">
    <View style={sheetStyles.content}>
      <View style={sheetStyles.powered}>
        <Animation source={animationIndex.aiStarAnimation} style={sheetStyles.star} />
        <GradientText
          type="XS"
          fontWeight="SemiBold"
          gradientColors={[themeColor.velmorGreen, themeColor.velmorYellow]}
          alternateColor={themeColor.velmorGreen}
          style={sheetStyles.label}
        >
          {LABEL}
        </GradientText>
      </View>
      <Text type="BASE">
        Velmor A.I. suggests transaction type based on the merchant name and transaction amount. You
        can edit the transaction type if it’s wrong.
      </Text>
      <Text type="BASE">Transaction type will not affect your tax returns.</Text>
      <View style={sheetStyles.buttons}>
        <PrimaryButton title="Okay" onPress={() => setIsOpen(false)} />
        <SecondaryButton title="Edit transaction type" onPress={onEdit} />
      </View>
    </View>
  </DynamicBottomSheet>
);

const sheetStyles = StyleSheet.create({
  content: { gap: 16 },
  powered: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  star: { width: 16, height: 16 },
  label: { letterSpacing: 1 },
  buttons: { gap: 16, marginTop: 8 },
});
