/*
 * Draws the native welcome screen, a carousel above one of two button sets. `useSignupCont` holds
 * the sign-in handlers and the overlay state that the social sign-ins change. Bucket M gets its
 * whole result as props of the sign-in buttons; the other buckets get buttons that need nothing
 * but `send`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { animationIndex } from '@/assets/animations';
import { PRE_SIGNUP_BUCKETS } from '@/constants/buckets';
import { OVERLAY_TYPE } from '@/constants/loadStatus';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { Animation } from '@/platform/animation';
import type { Send } from '../Login/code/data/types';
import { ButtonContainer } from './components/ButtonContainer';
import { LoginButtonContainer } from './components/LoginButtonContainer';
import { WelcomeCarousel } from './components/WelcomeCarousel';
import { useSignupCont } from './hooks/useSignupCont';

const { Welcome } = APP_ROUTE_NAMES.Levels;

const Loader = () => {
  // The initializer runs once per mount, so a re-render hands the animation the same source.
  const [source] = useState(() => animationIndex.loaderRevamp);
  return (
    <View style={welcomeStyles.loader} accessibilityRole="progressbar" accessibilityLabel="Loading">
      <Animation source={source} style={welcomeStyles.loaderPicture} />
    </View>
  );
};

export const WelcomeRevamp = ({ send }: { send: Send }) => {
  // Has to stay above the early return: the overlay state lives here and must outlast the swap to
  // the loader and back.
  const signUp = useSignupCont({ screenName: Welcome });
  const { overlay, preSignupBucketId } = signUp;
  // Loading replaces the whole screen and so unmounts the carousel, which starts again at its
  // first slide afterwards. Other overlay types are passed to VelmorScreen.
  if (overlay.isVisible && overlay.overlayType === OVERLAY_TYPE.LOADING) return <Loader />;
  return (
    <VelmorScreen
      withBack={false}
      whiteLogo
      useNewBackground
      buttonCase={BUTTON_GROUP.NO_BUTTONS}
      screen={Welcome}
      overlayProps={overlay}
      containerStyle={welcomeStyles.content}
    >
      <WelcomeCarousel />
      <View style={welcomeStyles.buttons}>
        {preSignupBucketId === PRE_SIGNUP_BUCKETS.M ? (
          <LoginButtonContainer {...signUp} />
        ) : (
          <ButtonContainer send={send} />
        )}
      </View>
    </VelmorScreen>
  );
};

const welcomeStyles = StyleSheet.create({
  loader: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: themeColor.onbRevampBgColor,
  },
  loaderPicture: { width: '100%', height: '100%' },
  content: { marginHorizontal: 0, justifyContent: 'flex-end' },
  buttons: { paddingHorizontal: 16, paddingBottom: 16 },
});
