/*
 * Asks the user to confirm that a medical expense was not reimbursed before going on. The
 * confirmation is local state that gates the Continue button and is not passed on, so the caller
 * learns of it just by onContinue being called. Undo stays available without the confirmation.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton, SecondaryButton } from '@/kit/Buttons';
import { CheckBoxWithTitle } from '@/kit/CheckBox';
import { Text } from '@/kit/Text';

type Props = { appScreen: string; onContinue: () => unknown; onUndo: () => void };

/** Medical costs that someone else pays back are no deduction. */
export const RenderMedicalSheet = ({ appScreen, onContinue, onUndo }: Props) => {
  // Starts unchecked on each mount, so an earlier confirmation does not carry over to a newly
  // mounted sheet.
  const [isConfirmed, setIsConfirmed] = useState(false);
  // Both buttons share this object, so its fields do not tell Continue from Undo.
  const logEvent = { shortDesc: 'medical_bd_confirm', screen: appScreen };
  return (
    <View style={medicalStyles.slide}>
      <Text type="L" fontWeight="SemiBold">
        Only unreimbursed medical & dental expenses are deductible as per the IRS
      </Text>
      <CheckBoxWithTitle
        checked={isConfirmed}
        onPress={setIsConfirmed}
        title="I understand and confirm that this is an unreimbursed expense"
        titleProps={{ numberOfLines: 2 }}
        textStyle={medicalStyles.statement}
        containerStyle={medicalStyles.box}
      />
      <View style={medicalStyles.buttons}>
        <PrimaryButton
          title="Continue"
          disabled={!isConfirmed}
          onPress={onContinue}
          logEvent={logEvent}
        />
        <SecondaryButton title="Undo last medical expense" onPress={onUndo} logEvent={logEvent} />
      </View>
    </View>
  );
};

const medicalStyles = StyleSheet.create({
  slide: { gap: 24 },
  statement: { fontSize: 16, lineHeight: 24 },
  box: { marginBottom: 0 },
  buttons: { gap: 16 },
});
