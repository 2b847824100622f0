/*
 * Shows a routine as a sentence and offers what can be done with it: start a new one, or edit or
 * delete a stored one. The buttons for starting and deleting lead to useRoutineActions, whose
 * status comes back to choose between the loader, the error overlay and neither. Deletion passes
 * through a question first, whose open state is kept here. On success the hook navigates away
 * itself, so nothing here waits for a result.
 */
import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { assetIndex } from '@/assets/images';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import type { AppNavigation } from '@/kit/navigation/types';
import { useGoBack } from '@/kit/navigation/useGoBack';
import { LoadingOverlay } from '@/kit/StatusOverlay';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { type ExpenseReminderForm, storedRoutine } from '@/services/reviewRoutine/routine';
import { useSelector } from '@/store/useSelector';
import type { FallBack } from '../routes';
import { DeleteQuestion } from './DeleteQuestion';
import { ErrorOverlay } from './ErrorOverlay';
import { RoutineSentence } from './RoutineSentence';
import { useRoutineActions } from './useRoutineActions';

type Props = {
  navigation: AppNavigation;
  routine: ExpenseReminderForm;
  /** Stands already, so that it can be edited or deleted; another one is to be started. */
  isStored: boolean;
  fallBack?: FallBack;
};

export const RoutineSummary = ({ navigation, isStored, fallBack, ...props }: Props) => {
  // After an edit, the way back leads here again.
  const manageReminder = useSelector((state) => state.manageReminder);
  // For a stored routine the store comes before the parameters, which still hold the version from
  // when the screen was opened. They serve for a new routine, or when the store yields none.
  const routine = (isStored && storedRoutine({ manageReminder })) || props.routine;
  const [isAsking, setIsAsking] = useState(false);
  const { status, commit, remove, retry } = useRoutineActions(navigation, fallBack);
  const goBack = useGoBack();

  // Hands over the routine on display, so that the form starts from the latest saved values.
  const edit = () =>
    navigation.navigate('velmor.ManageReminder.ReviewDeductionForm', {
      manageReminderExpenseHabitFormInitialState: routine,
    });
  const buttons = isStored
    ? {
        buttonCase: BUTTON_GROUP.PRIMARY_TERTIARY,
        primaryButtonTitle: 'Edit Routine',
        primaryButtonOnPress: edit,
        tertiaryButtonTitle: 'Delete existing routine',
        tertiaryButtonOnPress: () => setIsAsking(true),
      }
    : {
        buttonCase: BUTTON_GROUP.ONLY_PRIMARY,
        primaryButtonTitle: 'Start routine',
        primaryButtonOnPress: () => commit(routine),
      };

  return (
    <VelmorScreen
      withBack
      onBackPress={goBack}
      scrollableChildren
      wrapperStyles={styles.content}
      {...buttons}
    >
      <Image source={assetIndex.manageReminderTintAqua} style={styles.picture} />
      <RoutineSentence routine={routine} />
      <DeleteQuestion
        isOpen={isAsking}
        onClose={() => setIsAsking(false)}
        onDelete={() => {
          // The question is told to close before the request starts, so it does not compete with
          // the loader or an error overlay.
          setIsAsking(false);
          void remove();
        }}
      />
      <LoadingOverlay
        isVisible={status === 'loading'}
        screen="velmor.ManageReminder.ActionScreen"
      />
      {status === 'failed' ? <ErrorOverlay onEnd={retry} /> : null}
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({
  content: { justifyContent: 'center', alignItems: 'center', gap: 32, paddingVertical: 24 },
  picture: { width: 160, height: 160 },
});
