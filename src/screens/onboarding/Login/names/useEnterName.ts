/*
 * Holds the state of the legal name form and saves it. Names start from the route params or the
 * store, may be replaced once the tax profile has loaded, and are then edited by hand. A save goes
 * to the backend first; only when that succeeds are the names put into the store and the levels
 * machine moved on. A failure shows the overlay and keeps the form as it is.
 */
import { useEffect, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { getNonSensitiveErrStringForLogging } from '@/constants/helpers/errors';
import { REDUX_STATUS } from '@/constants/loadStatus';
import { useLevelsSubscriber } from '@/flows/levels';
import { useWhenInFront } from '@/kit/hooks';
import { useAppRoute } from '@/kit/navigation/useAppRoute';
import type { ScreenOverlayProps } from '@/kit/VelmorScreen';
import { useEffectEvent } from '@/platform/effectEvent';
import { logClickEvent, logInfoEvent } from '@/services/analytics/events';
import { webengageTrackEvent } from '@/services/analytics/sinks';
import type { ApiError } from '@/services/api/http';
import { updateUserDetails } from '@/services/api/users';
import { useSelector } from '@/store/useSelector';
import { showError } from '../code/data/overlay';
import { useEnterNameAction } from './useEnterNameAction';

const FOCUS_AFTER_MS = 500;
const short_desc = 'EnterNameLetsGoButtonPress';

export const useEnterName = () => {
  const { params } = useAppRoute<'EnterName'>();
  const { userId, prevFirstName, prevLastName, storeNames } = useEnterNameAction();
  const whenInFront = useWhenInFront();
  const { send } = useLevelsSubscriber();
  const taxProfileStatus = useSelector(({ taxProfile }) => taxProfile.status);
  // `||` rather than `??`, so an empty name in the params also gives way to the stored one.
  const knownFirstName = params?.firstName || prevFirstName;
  const knownLastName = params?.lastName || prevLastName;
  const [firstName, setFirstName] = useState(knownFirstName);
  const [lastName, setLastName] = useState(knownLastName);
  // Fixed at mount: a name that arrives later changes neither the heading nor the decision to
  // focus the field.
  const [isNameMissing] = useState(knownFirstName === '');
  const [buttonDisabled, setButtonDisabled] = useState(false);
  const [overlay, setOverlay] = useState<ScreenOverlayProps>({ isVisible: false });
  const firstNameRef = useRef<TextInput>(null);
  const lastNameRef = useRef<TextInput>(null);

  useEffect(() => {
    if (!isNameMissing) return;
    // Sooner, the keyboard would come up into the running transition.
    const timer = setTimeout(() => firstNameRef.current?.focus(), FOCUS_AFTER_MS);
    return () => clearTimeout(timer);
  }, [isNameMissing]);

  // As an effect event it reads the latest names without being a dependency, so only a change of
  // status, not each new name, overwrites what was typed.
  const takeKnownNames = useEffectEvent(() => {
    if (taxProfileStatus !== REDUX_STATUS.SUCCEEDED) return;
    // A newcomer's profile knows no names: what was typed meanwhile must not give way to nothing.
    if (knownFirstName) setFirstName(knownFirstName);
    if (knownLastName) setLastName(knownLastName);
  });
  useEffect(() => takeKnownNames(), [taxProfileStatus]);

  const navigateForward = () => send('ENTER_NAME_SUCCESS');

  const save = async () => {
    const first_name = firstName.trim();
    const last_name = lastName.trim();
    try {
      // Must come before `storeNames`; otherwise a rejected save would leave names in the store
      // that the backend does not have.
      await updateUserDetails({ first_name, last_name }, userId ?? '');
    } catch (error) {
      const statusCode = (error as ApiError).response?.status;
      const moreInfo = getNonSensitiveErrStringForLogging(error);
      logInfoEvent({ short_desc: 'EnterNameError', extraParams: { statusCode, moreInfo } });
      showError(setOverlay);
      return;
    }
    storeNames(first_name, last_name);
    // Only the move forward depends on the screen being in front; the names are stored either way.
    whenInFront(navigateForward);
    logInfoEvent({ short_desc: 'EnterNameSuccess' });
  };

  const onButtonPress = async () => {
    setButtonDisabled(true);
    logClickEvent({ short_desc, text: "Let's go", type: CLICK_EVENT_TYPE.PRIMARY });
    webengageTrackEvent(short_desc);
    await save();
    // Reached after a failed update too, since `save` catches that error, so the user can try
    // again.
    setButtonDisabled(false);
  };

  return {
    firstName,
    lastName,
    // Only leading spaces go while typing, so "Mary Ann" can be entered; " Mary " shows as "Mary "
    // and is saved as "Mary". A name of spaces alone becomes empty and keeps the button disabled.
    onChangeFirstName: (text: string) => setFirstName(text.trimStart()),
    onChangeLastName: (text: string) => setLastName(text.trimStart()),
    buttonDisabled,
    onButtonPress,
    overlay,
    firstNameRef,
    lastNameRef,
    onSubmitFirstName: () => lastNameRef.current?.focus(),
    headerQuestion: isNameMissing ? 'What’s your legal name?' : 'Confirm your legal name',
    navigateForward,
  };
};
