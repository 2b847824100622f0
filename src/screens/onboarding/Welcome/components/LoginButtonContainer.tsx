/*
 * Offers sign-in by Google, Apple or email above the links to the legal texts. Low iOS windows get
 * a row of icons under a heading, others a column of titled buttons. What a press does is decided
 * by the handlers in the props, which `useSignupCont` supplies on the welcome screen.
 */
import { Dimensions, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { SecondaryWhiteButton, WhiteButton } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { isIOS } from '@/platform/device';
import { showAppleLoginButton } from '@/platform/installedBuild';

/**
 * `loginButtonsDisabled` reaches the Google and Apple buttons only; email stays available while
 * they are blocked.
 */
export type LoginButtonContainerProps = {
  loginButtonsDisabled: boolean;
  handleAppleLogin: () => void;
  handleEmailLogin: () => void;
  handleGoogleLogin: () => void;
  handleTOSClick: () => void;
  handlePrivacyPolicyClick: () => void;
};

/**
 * Measured once, when the module loads, so a later change of the window does not switch the
 * layout. On iOS a height of 799 is compact and 800 is not; Android never is.
 */
const isCompact = isIOS && Dimensions.get('window').height < 800;

/**
 * Rendered inside the sentence about the terms: a Text nested in a Text flows with its words,
 * which a View would not.
 */
const Link = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Text
    type="S"
    color={themeColor.silver}
    accessibilityRole="link"
    onPress={onPress}
    style={signInStyles.link}
  >
    {text}
  </Text>
);

/**
 * Email has two forms because the column gives it a secondary button with a white icon, while the
 * row uses the same white button for all its icons.
 */
export const LoginButtonContainer = (props: LoginButtonContainerProps) => {
  const { loginButtonsDisabled, handleGoogleLogin, handleAppleLogin, handleEmailLogin } = props;
  const iconProps = { width: 20, height: 20 };
  // An icon alone needs a name that can be read out.
  const named = (title: string) => (isCompact ? { accessibilityLabel: title } : { title });
  return (
    <View>
      {isCompact ? (
        <Text type="BASE" center style={signInStyles.heading}>
          Continue with:
        </Text>
      ) : null}
      <View style={isCompact ? signInStyles.row : signInStyles.column}>
        <WhiteButton
          {...named('Continue with Google')}
          icon={<assetIndex.GoogleLoginIcon {...iconProps} />}
          onPress={handleGoogleLogin}
          disabled={loginButtonsDisabled}
        />
        {showAppleLoginButton() ? (
          <WhiteButton
            {...named('Continue with Apple ')}
            icon={<assetIndex.AppleLoginIcon {...iconProps} />}
            onPress={handleAppleLogin}
            disabled={loginButtonsDisabled}
          />
        ) : null}
        {isCompact ? (
          <WhiteButton
            {...named('Continue with email')}
            icon={<Icon type="MAIL" size="XS" />}
            onPress={handleEmailLogin}
          />
        ) : (
          <SecondaryWhiteButton
            title="Continue with email"
            icon={<Icon type="MAIL" size="XS" color={themeColor.white} />}
            onPress={handleEmailLogin}
          />
        )}
      </View>
      <Text type="S" center color={themeColor.silver} style={signInStyles.terms}>
        {'By continuing you agree to the Velmor '}
        <Link text="Privacy Policy" onPress={props.handlePrivacyPolicyClick} />
        {' & '}
        <Link text="Terms of service" onPress={props.handleTOSClick} />
      </Text>
    </View>
  );
};

const signInStyles = StyleSheet.create({
  heading: { marginBottom: 16 },
  row: { flexDirection: 'row', justifyContent: 'center', gap: 24 },
  column: { gap: isIOS ? 16 : 8 },
  terms: { marginTop: 16 },
  link: { textDecorationLine: 'underline' },
});
