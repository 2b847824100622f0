/*
 * Shows a stored mortgage, lets the person edit it and sends only a save on request. The record
 * becomes form answers, the fields change those answers, and on save the answers are compared with
 * the record to form the update. The same editor serves as a screen of its own, locked until the
 * pencil is pressed, and as one page of a series, where it starts unlocked and the owner decides
 * what follows a save or a back press.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import type { MortgageRecord } from '@/contract/records/mortgages';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { Touchable } from '@/kit/Buttons';
import { KeyboardAwareView } from '@/kit/KeyboardView';
import type { AppNavigation, ScreenProps } from '@/kit/navigation/types';
import { Text } from '@/kit/Text';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { updateMortgage } from '@/services/api/accounts';
import { MortgageFields } from './components/MortgageFields';
import { MortgageTypeSheet } from './components/MortgageTypeSheet';
import { ToggleButton } from './components/ToggleButton';
import { answersOf, isComplete, mortgageChangeOf } from './data/mortgageForm';
import { useMortgageForm } from './hooks/useMortgageForm';

type Props = {
  details: MortgageRecord;
  /**
   * Only goBack is needed, so a different screen can pass its own navigation when it embeds the
   * editor.
   */
  navigation: Pick<AppNavigation, 'goBack'>;
  /** One page of the mortgages that were just found: it can be edited at once. */
  from_plaid_fetch?: boolean;
  /** These take the place of going back. */
  onSave?: () => void;
  onBackPress?: () => void;
};

/**
 * Serves as the visible question and as the label of the toggle, which keeps the two alike.
 */
const STILL_ACTIVE = 'Is this mortgage still active?';

export const MortgageEditor = (props: Props) => {
  const { details, navigation, from_plaid_fetch = false } = props;
  const goBack = () => navigation.goBack();
  // Each handler falls back to goBack by itself, so an owner may replace just one of them.
  const { onSave = goBack, onBackPress = goBack } = props;
  // This is only the starting value; a later change of the prop would not lock or unlock a mounted
  // editor.
  const [isEditing, setIsEditing] = useState(from_plaid_fetch);
  const [isChoosingType, setIsChoosingType] = useState(false);
  const form = useMortgageForm({
    start: answersOf(details),
    // The update is built from the original record together with the answers, so details must stay
    // the record that the form started from.
    send: (answers) => updateMortgage(details, mortgageChangeOf(details, answers)),
    onSaved: onSave,
  });
  const { answers, setInputAnswers, isSaving, sendMortgageDetails } = form;
  // The sheet's choice is kept apart from the answers, so picking a type changes nothing in the
  // form until Done is pressed.
  const [typeChoice, setTypeChoice] = useState(answers.TYPE);

  // Offered only while the form is locked. Nothing sets isEditing back to false, so once unlocked
  // the editor stays so until it is unmounted.
  const pencil = (
    <Touchable
      accessibilityLabel="Edit"
      hitSlop={12}
      onPress={() => setIsEditing(true)}
      style={styles.pencil}
    >
      <assetIndex.EditIcon />
    </Touchable>
  );
  return (
    <VelmorScreen
      screen="EditMortgage"
      withBack
      withoutLogo
      middleTitle="Mortgage details"
      onBackPress={onBackPress}
      rightCta={isEditing ? undefined : pencil}
      showLoader={isSaving}
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="Save"
      primaryButtonDisabled={!isEditing || isSaving || !isComplete(answers, details.from_plaid)}
      primaryButtonOnPress={sendMortgageDetails}
    >
      <KeyboardAwareView>
        <MortgageFields
          answers={answers}
          setInputAnswers={setInputAnswers}
          year={details.year}
          onChooseType={() => setIsChoosingType(true)}
          isLocked={!isEditing}
          isFromBank={details.from_plaid}
        />
        {details.from_plaid ? null : (
          <View style={[styles.active, !isEditing && styles.dimmed]}>
            <Text style={styles.question}>{STILL_ACTIVE}</Text>
            <ToggleButton
              label={STILL_ACTIVE}
              firstOption="No"
              secondOption="Yes"
              activeOption={details.is_mortgage_active ? 1 : 0}
              onOptionPress={(index) => setInputAnswers({ is_mortgage_active: index === 1 })}
              disabled={!isEditing}
              value={details.interest_amount}
              year={details.year}
            />
          </View>
        )}
      </KeyboardAwareView>
      <MortgageTypeSheet
        isOpen={isChoosingType}
        choice={typeChoice}
        onChoose={setTypeChoice}
        onDone={() => {
          // Only here does the chosen type reach the answers; the sheet's onClose hides it without
          // touching them.
          setInputAnswers({ TYPE: typeChoice });
          setIsChoosingType(false);
        }}
        onClose={() => setIsChoosingType(false)}
      />
    </VelmorScreen>
  );
};

/**
 * Passes neither onSave nor onBackPress, so both a save and the back button return to the screen
 * before.
 */
export const EditMortgage = ({ navigation, route }: ScreenProps<'EditMortgage'>) => (
  <MortgageEditor details={route.params.data} navigation={navigation} />
);

const styles = StyleSheet.create({
  pencil: { marginRight: 16 },
  active: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    marginBottom: 20,
  },
  dimmed: { opacity: 0.6 },
  question: { flex: 1 },
});
