/*
 * Lets people choose the states they earn in, within a drawer that opens at half height below a
 * picture. The saved answer for the selected year comes from the store and the chosen names go
 * back through saveTaxProfileQuestion; only after that succeeds does the calculator go on. The
 * drawer's position is held here, because it also decides whether the list of states is shown.
 */
import { useState } from 'react';
import { Image, Keyboard, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { listOf } from '@/constants/helpers/answers';
import { QTC_NAV_HEADER_TEXT } from '@/constants/quarterlyTax';
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { useWhenInFront } from '@/kit/hooks';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { BottomDrawer } from '@/kit/StepControls';
import { MARGIN_SIDE, VelmorScreen } from '@/kit/VelmorScreen';
import { isIOS } from '@/platform/device';
import { logClickEvent } from '@/services/analytics/events';
import { notify, notifyError } from '@/services/notices';
import { SelectState } from '@/shared/UsStates';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { saveTaxProfileQuestion } from '@/taxProfile/answerSaves';
import type { QtcScreens } from '../flow/flow';
import { useQtcFlowContext } from '../flow/QtcFlowContext';

const { EARNING_STATES } = TAX_PROFILE_QUESTIONS;
/**
 * These are indexes into HEIGHTS, so the order there must match.
 */
const HALF = 0;
const FULL = 1;
const HEIGHTS = ['50%', isIOS ? '95%' : '100%'];

export const QtcStateSelection = () => {
  // Saving takes time, in which the user may have left the screen; this hook tells the two cases
  // apart when the reply comes.
  const whenInFront = useWhenInFront();
  const navigation = useAppNavigation<QtcScreens>();
  const { handleNext, appYear } = useQtcFlowContext();
  const saved = useSelector(
    ({ taxProfile }) => taxProfile[appYear]?.details[EARNING_STATES]?.answer,
  );
  const [position, setPosition] = useState(HALF);
  const [isSaving, setIsSaving] = useState(false);

  // Does nothing once the drawer is open: dismissing the keyboard again would disturb someone who
  // is typing a search.
  const openDrawer = () => {
    if (position === FULL) return;
    Keyboard.dismiss();
    setPosition(FULL);
  };
  // A drag moves the drawer without openDrawer, so the settled index is copied back; otherwise the
  // list would not follow the drawer's real height.
  const followDrawer = (settled: number) => {
    Keyboard.dismiss();
    setPosition(settled);
  };

  const save = async (names: string[]) => {
    logClickEvent({
      short_desc: 'qtc_precise_select_state_next',
      text: 'Next',
      type: CLICK_EVENT_TYPE.PRIMARY,
    });
    // Disables the button until the request has ended, which keeps a second press from sending the
    // answer twice.
    setIsSaving(true);
    try {
      await dispatch(
        saveTaxProfileQuestion({ questionId: EARNING_STATES, answer: names, appYear }),
      );
      // With the screen still in front the next step opens; otherwise a notice is enough, as
      // navigating would pull the user away from where they are now.
      whenInFront(
        () => handleNext(navigation, 'QtcStateSelection'),
        () => notify({ message: 'Your states were saved.' }),
      );
    } catch {
      notifyError('Your states could not be saved. Please try again.');
    } finally {
      // Runs after failure too, so that Next can be pressed again.
      setIsSaving(false);
    }
  };
  return (
    <VelmorScreen withBack withoutLogo middleTitle={QTC_NAV_HEADER_TEXT}>
      <View style={stateStyles.upperHalf}>
        <Image source={assetIndex.selectState} style={stateStyles.picture} />
      </View>
      <View style={stateStyles.acrossScreen}>
        <BottomDrawer snapPoints={HEIGHTS} index={position} onChange={followDrawer}>
          <View style={stateStyles.drawer}>
            <SelectState
              title="Select state for tax filing"
              subTitle="Search and choose all that apply"
              savedAnswer={listOf(saved)}
              showFlatList={position === FULL}
              isButtonDisabled={isSaving}
              onSearchBarPress={openDrawer}
              handleOnPressPrimaryButton={save}
            />
          </View>
        </BottomDrawer>
      </View>
    </VelmorScreen>
  );
};

/**
 * The layer with the drawer covers the screen and undoes its side margins; box-none lets touches
 * outside the drawer reach what lies beneath.
 */
const stateStyles = StyleSheet.create({
  upperHalf: { height: '50%', alignItems: 'center', justifyContent: 'center' },
  picture: { width: 160, height: 160 },
  acrossScreen: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: -MARGIN_SIDE,
    right: -MARGIN_SIDE,
    pointerEvents: 'box-none',
  },
  drawer: { flexShrink: 1, paddingHorizontal: MARGIN_SIDE },
});
