/*
 * Asks for the person's profession with a searchable picker inside the common question frame. The
 * list of professions comes from the store and is fetched on mount if needed, and
 * useProfessionPicker turns it and the answer into the state that PickerBody shows. The sheet
 * widens while the search field has the focus, and the selection is reported when the screen loses
 * focus.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { animationIndex } from '@/assets/animations';
import { PickerBody } from '@/flows/questions/profession/PickerBody';
import { saveEvent } from '@/flows/questions/profession/pickerEvents';
import { useProfessionPicker } from '@/flows/questions/profession/useProfessionPicker';
import { isIOS } from '@/platform/device';
import { useEffectEvent } from '@/platform/effectEvent';
import { fetchAllProfessionsIfNeeded } from '@/services/actions/professions';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import type { CountingProps } from './choices';
import { QuestionFrame, useIsSmallWindow } from './QuestionFrame';

/**
 * This question passes no glow to its frame, so it does not ask for the strength of one.
 */
type Props = Omit<CountingProps, 'backGroundGlow'>;

// At first as high as the sheets of the other questions.
const SNAP_POINTS = ['52%', '100%'];
/**
 * A small window starts higher, at 63%, so that more of the picker fits above the lower edge.
 */
const SMALL_SNAP_POINTS = ['63%', '100%'];

/** Whoever does not find their profession in the list adds it as typed. */
export const QuestionProfession = (props: Props) => {
  const { answer, saveAnswerToLocal, calculateCategoryCount, totalDeductionsCount, ...frame } =
    props;
  const allProfessions = useSelector((state) => state.professions.allProfessions);
  // The void keeps the result of dispatch from being returned, as React would take it for a
  // cleanup function.
  useEffect(() => void dispatch(fetchAllProfessionsIfNeeded()), []);
  const picker = useProfessionPicker({
    answer,
    allProfessions,
    saveAnswerToLocal,
    calculateCategoryCount,
    navigation: useNavigation(),
  });
  const report = useEffectEvent(() => saveEvent(picker.selection, totalDeductionsCount));
  // The inner function is the cleanup, which runs on blur or unmount and not on entry. The empty
  // list keeps the callback the same between renders; a new one each time would run the cleanup,
  // and so the report, after every render.
  useFocusEffect(useCallback(() => () => report(), []));
  // Looked up at the time of the call, since the ref is filled after the render; without a sheet
  // the calls below do nothing.
  const sheet = () => frame.bottomSheetRefs.current[frame.currentQuestionIndex]?.current;
  return (
    <QuestionFrame
      {...frame}
      animation={animationIndex.hologram}
      heading="What do you do for work?"
      subHeading="Search and choose all that apply."
      sheetProps={{
        // Opened wide, it leaves the keyboard as much room as there is.
        topInset: 0,
        snapPoints: useIsSmallWindow() ? SMALL_SNAP_POINTS : SNAP_POINTS,
        enableContentPanningGesture: isIOS,
        keyboardShouldPersistTaps: 'handled',
      }}
    >
      <PickerBody
        picker={picker}
        onFocus={() => sheet()?.expand()}
        onBlur={() => {
          // With rows in the list the sheet stays wide, so that they can still be read and chosen
          // once the keyboard is gone.
          if (picker.rows.length === 0) sheet()?.collapse();
        }}
      />
    </QuestionFrame>
  );
};
