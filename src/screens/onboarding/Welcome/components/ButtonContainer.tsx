/*
 * Offers the two ways on from the welcome screen, starting anew or logging in. Each press is
 * logged as a click, then as a first interaction, and then sent to the flow as an event. Somebody
 * whose deeplink marks an existing user gets the login button alone.
 */
import { StyleSheet, View } from 'react-native';
import { APPSFLYER_EVENT_NAMES, CLICK_EVENT_TYPE } from '@/constants/events';
import { PrimaryButton, SecondaryButton } from '@/kit/Buttons';
import { logClickEvent, logHighPriorityEvent } from '@/services/analytics/events';
import { selectDeeplinkIsExistingUser } from '@/store/selectors/deeplinkInfo';
import { useSelector } from '@/store/useSelector';
import type { Send } from '../../Login/code/data/types';

/**
 * Firebase and AppsFlyer get the same event name; `more_info` tells which button it was.
 */
const logFirstInteraction = (more_info: string) =>
  logHighPriorityEvent({
    firebaseEventName: APPSFLYER_EVENT_NAMES.FIRST_INTERACTION,
    appsflyerEventName: APPSFLYER_EVENT_NAMES.FIRST_INTERACTION,
    extraParams: { more_info },
  });

const getStarted = (send: Send) => {
  const text = 'Get started';
  logClickEvent({ short_desc: 'LandingScreenGetStarted', text, type: CLICK_EVENT_TYPE.PRIMARY });
  logFirstInteraction(text);
  send('NEXT');
};

/**
 * Serves both layouts, so the logged text is "Login" even where the button reads "Existing user?
 * Login".
 */
const handleLogin = (send: Send) => {
  const text = 'Login';
  logClickEvent({ short_desc: 'LandingScreenLogin', text, type: CLICK_EVENT_TYPE.SECONDARY });
  logFirstInteraction(text);
  send('ALREADY_HAVE_ACCOUNT');
};

export const ButtonContainer = ({ send }: { send: Send }) => {
  const isExistingUser = useSelector(selectDeeplinkIsExistingUser);
  if (isExistingUser) return <PrimaryButton title="Login" onPress={() => handleLogin(send)} />;
  return (
    <View style={buttonStyles.column}>
      <PrimaryButton title="Get started" onPress={() => getStarted(send)} />
      <SecondaryButton title="Existing user? Login" onPress={() => handleLogin(send)} />
    </View>
  );
};

const buttonStyles = StyleSheet.create({ column: { gap: 16 } });
