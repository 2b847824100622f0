/*
 * Holds the state of the secondary email form and carries out its submit. The keyboard and the
 * button both lead to `submit`, which trims and checks the address before `save` dispatches it.
 * The result then decides: a taken address is refused like an invalid one, a failure raises an
 * error, and anything else moves the levels machine on. Skipping also moves on, but saves nothing.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { INVALID_EMAIL_ERROR_TEXT } from '@/constants/environment';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { getInvalidEmailErrorText } from '@/constants/helpers/formats';
import { useLevelsSubscriber } from '@/flows/levels';
import { useBackHandler, useWhenInFront } from '@/kit/hooks';
import { saveSecondaryEmail } from '@/services/actions/secondaryEmail';
import { logClickEvent, logInfoEvent } from '@/services/analytics/events';
import { notifyError } from '@/services/notices';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';

const { ALREADY_EXIST, NONE } = INVALID_EMAIL_ERROR_TEXT;
const { BACK, INPUT, PRIMARY, TERTIARY } = CLICK_EVENT_TYPE;
const primaryButtonTitle = 'Next';

export const useSecondaryEmail = () => {
  const whenInFront = useWhenInFront();
  const { send } = useLevelsSubscriber();
  const secondaryEmail = useSelector(({ profile }) => profile.secondaryEmail);
  // The stored address only seeds the field; a later change in the store does not overwrite what
  // is being typed.
  const [email, setEmail] = useState(secondaryEmail ?? '');
  // `NONE` doubles as the mark of a valid address, since `isEmailValid` is a comparison with it.
  const [invalidEmailErrorText, setInvalidEmailErrorText] = useState<string>(NONE);
  const [isLoading, setIsLoading] = useState(false);
  const [isError, setIsError] = useState(false);

  const refuse = (error_text: string) => {
    setInvalidEmailErrorText(error_text);
    logInfoEvent({ short_desc: 'secondary_email_error', extraParams: { error_text } });
  };

  const save = async (address: string) => {
    const result = await dispatch(saveSecondaryEmail(address));
    // A taken address sets the field error directly, whereas the other outcomes go through
    // `whenInFront`. For a failure it also receives a notice as the alternative to the overlay.
    if (result === 'taken') refuse(ALREADY_EXIST);
    else if (result === 'failed')
      whenInFront(
        () => setIsError(true),
        () => notifyError('Your secondary email could not be saved. Please try again.'),
      );
    else whenInFront(() => send('NEXT'));
  };

  const submit = async () => {
    // The keyboard can submit even while the button is disabled, so the check for a running save
    // has to be here.
    if (isLoading) return;
    const address = email.trim();
    // The trimmed text goes back into the field, so what is shown matches what is checked and
    // saved.
    setEmail(address);
    const errorText = getInvalidEmailErrorText(address);
    if (errorText !== NONE) return refuse(errorText);
    setIsLoading(true);
    await save(address);
    setIsLoading(false);
  };

  const onBackPress = () => {
    logClickEvent({ short_desc: 'secondary_email_back', type: BACK });
    send('PREV');
  };
  useBackHandler(onBackPress);

  return {
    email,
    primaryButtonTitle,
    invalidEmailErrorText,
    isEmailValid: invalidEmailErrorText === NONE,
    isLoading,
    isError,
    onBackPress,
    dismissError: () => setIsError(false),
    onChangeText: (text: string) => {
      setEmail(text);
      // Any edit withdraws the refusal, which enables the button again; the next submit checks
      // afresh.
      setInvalidEmailErrorText(NONE);
    },
    onKeyboardFocus: () => logClickEvent({ short_desc: 'secondary_email_input', type: INPUT }),
    onKeyboardSubmit: () => {
      Keyboard.dismiss();
      logInfoEvent({ short_desc: 'secondary_email_keyboard_onsubmit' });
      // An empty field only closes the keyboard, without an error.
      if (email) void submit();
    },
    onPrimaryButtonPress: () => {
      const text = primaryButtonTitle;
      logClickEvent({ short_desc: 'secondary_email_Next', text, type: PRIMARY });
      return submit();
    },
    onSkip: () => {
      logClickEvent({ short_desc: 'secondary_email_Skip', text: 'Skip', type: TERTIARY });
      send('NEXT');
    },
  };
};
