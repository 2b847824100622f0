/*
 * Offers the ways to sign up: Google, Apple where the build shows it, and email. The handlers and
 * the overlay state come from useSignupCont; this component only picks what to draw from them.
 * While the overlay is a visible loading one, a loader takes the place of the whole screen, and
 * other overlays are drawn over the buttons by the screen frame.
 */
import { StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { OVERLAY_TYPE } from '@/constants/loadStatus';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';
import { BUTTON_GROUP, ButtonContainer } from '@/kit/BottomContainer';
import { TertiaryButton, WhiteButton } from '@/kit/Buttons';
import { DriftAnimation } from '@/kit/DriftAnimation';
import { useCanGoBack } from '@/kit/navigation/useCanGoBack';
import { Text } from '@/kit/Text';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { showAppleLoginButton } from '@/platform/installedBuild';
import { useSignupCont } from '../../Welcome/hooks/useSignupCont';
import { SignInLoader } from '../code/components/SignInLoader';
import { PolicyAndServiceText } from './PolicyAndServiceText';
import { SIGN_UP_STATE } from './signUpState';

const { Login } = APP_ROUTE_NAMES.Levels;
/**
 * Shared by both provider icons, so that they line up.
 */
const iconSize = { width: 20, height: 20 };

/** Where a new person chooses how to create the account. */
export const LandingSignup = () => {
  // Without a screen to return to, neither the loader nor the landing gets a back control.
  const canGoBack = useCanGoBack();
  // The hook is given the name that the levels machine uses, while the screen props below take the
  // route name Login. The two aren't interchangeable.
  const signUp = useSignupCont({ screenName: SIGN_UP_STATE });
  const { overlay, loginButtonsDisabled } = signUp;
  // Both conditions count: a loading type that isn't visible must leave the buttons on screen.
  // This return has to stay below the hooks, because React needs them to run in the same order on
  // each render.
  if (overlay.isVisible && overlay.overlayType === OVERLAY_TYPE.LOADING) {
    return (
      <SignInLoader
        screen={Login}
        onBack={canGoBack ? signUp.handleBackButtonClick : undefined}
        isHeld={overlay.isHeld}
      />
    );
  }
  // From here on the overlay is hidden or of another type, such as an error, and goes to the frame
  // as it is.
  return (
    <VelmorScreen
      withBack={canGoBack}
      onBackPress={signUp.handleBackButtonClick}
      withoutLogo
      useNewBackground
      buttonCase={BUTTON_GROUP.NO_BUTTONS}
      screen={Login}
      overlayProps={overlay}
    >
      <View style={landingStyles.middle}>
        <Text
          type="H6"
          fontWeight="SemiBold"
          center
          accessibilityRole="header"
          style={landingStyles.title}
        >
          2 simple steps to find your deductions
        </Text>
        <View style={landingStyles.picture}>
          <assetIndex.login2StepsVariantExperimentF width="100%" height="100%" />
        </View>
      </View>
      <DriftAnimation>
        <PolicyAndServiceText
          onClickTOS={signUp.handleTOSClick}
          onClickPolicy={signUp.handlePrivacyPolicyClick}
        />
        <ButtonContainer style={landingStyles.buttons}>
          <WhiteButton
            title="Continue with Google"
            icon={<assetIndex.GoogleLoginIcon {...iconSize} />}
            onPress={signUp.handleGoogleLogin}
            disabled={loginButtonsDisabled}
          />
          {showAppleLoginButton() ? (
            <WhiteButton
              title="Continue with Apple "
              icon={<assetIndex.AppleLoginIcon {...iconSize} />}
              onPress={signUp.handleAppleLogin}
              disabled={loginButtonsDisabled}
            />
          ) : null}
          <TertiaryButton title="Continue with email" onPress={signUp.handleEmailLogin} />
        </ButtonContainer>
      </DriftAnimation>
    </VelmorScreen>
  );
};

const landingStyles = StyleSheet.create({
  middle: { flex: 1, justifyContent: 'center', gap: 24 },
  // Two lines of about the same length.
  title: { paddingHorizontal: 32 },
  picture: { width: '100%', height: 280, flexShrink: 1 },
  buttons: { marginBottom: 16 },
});
