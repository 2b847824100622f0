/*
 * Draws the address step of the login in one of two forms, chosen by whether a deep link has
 * marked the person as having an account. The login hook runs once in LoginUserName, and its whole
 * result is spread into the chosen form and on into the smaller parts. Those parts hold no state:
 * they show what the hook returns and call its handlers. A notice about an ended session stands
 * above either form.
 */
import { StyleSheet, type TextInputChangeEvent, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { PrimaryButton, Touchable, WhiteButton } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { TextInputBox } from '@/kit/TextInputBox';
import { keepCaret } from '@/kit/TextInputBox/keepCaret';
import { themeColor } from '@/kit/theme';
import { showAppleLoginButton } from '@/platform/installedBuild';
import { selectDeeplinkIsExistingUser } from '@/store/selectors/deeplinkInfo';
import { useSelector } from '@/store/useSelector';
import { type LandingLoginArgs, useLandingLogin } from './hooks/useLandingLogin';

/**
 * Taken from the hook itself, so a change in what it returns is checked by the compiler in each
 * part below.
 */
type Form = ReturnType<typeof useLandingLogin>;

const Rule = ({ text }: { text: string }) => (
  <View style={formStyles.rule}>
    <View style={formStyles.line} />
    <Text type="S" color={themeColor.silver}>
      {text}
    </Text>
    <View style={formStyles.line} />
  </View>
);

/**
 * One text with a line break instead of two texts, so a screen reader meets a single header and a
 * test has to look for the whole string.
 */
const Title = ({ first, second }: { first: string; second: string }) => (
  <Text type="H6" fontWeight="SemiBold" accessibilityRole="header">
    {`${first}\n${second}`}
  </Text>
);

/** Whoever was sent here without having logged out. */
const SessionEnded = () => (
  <View style={formStyles.notice} accessibilityLiveRegion="polite">
    <Icon type="ERROR_FILLED" size="XS" color={themeColor.velmorOrange} />
    <Text type="S" style={formStyles.errorText}>
      Your session has ended. Please sign in again.
    </Text>
  </View>
);

/**
 * The live region has the message read out when it appears, without cutting off what is being
 * spoken.
 */
const NotRegistered = ({ errorMessage }: Form) => (
  <View style={formStyles.error} accessibilityLiveRegion="polite">
    <Icon type="ERROR_FILLED" size="XS" color={themeColor.velmorOrange} />
    <Text type="S" color={themeColor.errorRed} style={formStyles.errorText}>
      {errorMessage}
    </Text>
  </View>
);

/**
 * Each button has its own disabled flag. The Apple one is left out altogether, not just disabled,
 * where showAppleLoginButton says no.
 */
const SocialButtons = (form: Form) => (
  <View style={formStyles.social}>
    <WhiteButton
      title="Continue with Google"
      icon={<assetIndex.GoogleLoginIcon width={20} height={20} />}
      onPress={form.googleSignInPress}
      disabled={form.googleButtonsDisabled}
    />
    {showAppleLoginButton() ? (
      <WhiteButton
        title="Continue with Apple "
        icon={<assetIndex.AppleLoginIcon width={20} height={20} />}
        onPress={form.onAppleButtonPress}
        disabled={form.appleButtonsDisabled}
      />
    ) : null}
  </View>
);

/** All but the brackets, blanks and hyphens of a phone number. */
const TYPED = /[^()\s-]/g;

/**
 * What both forms have in common for their field; each spreads this first and adds its own
 * autocomplete. The title doubles as the placeholder, and the keyboard's submit key runs the same
 * handler as the Continue button.
 */
const field = (form: Form, title: string) => ({
  title,
  placeholder: title,
  value: form.numberEmail,
  // The shown value has characters nobody typed, so a caret position counted in it would drift.
  // The pattern marks the ones that count: in (503 they are three of the four.
  onChange: ({ target }: TextInputChangeEvent) => keepCaret(target, TYPED),
  onChangeText: form.handleNumberEmail,
  onSubmitEditing: form.handleContinue,
  isError: form.showError,
  autoFocus: false,
});

/**
 * Two flags work separately here. showError belongs to the address now in the field and goes when
 * another is typed, while hasErrorOccuredOnce keeps the offer to sign up in place after the first
 * failure. Someone correcting a typing mistake therefore does not see the offer vanish.
 */
const AnyoneForm = (form: Form) => (
  <>
    <Title first="Enter your registered" second="phone number or email" />
    <View style={formStyles.field}>
      <TextInputBox {...field(form, 'Phone number or email')} autoComplete="username" />
    </View>
    {form.showError ? <NotRegistered {...form} /> : null}
    {form.hasErrorOccuredOnce ? (
      <View style={formStyles.offer}>
        <Text>{'New to Velmor? '}</Text>
        <Touchable accessibilityRole="link" onPress={form.goToOnboarding} hitSlop={12}>
          <Text color={themeColor.velmorGreen}>Get started</Text>
        </Touchable>
      </View>
    ) : null}
    <PrimaryButton
      title={form.primaryButtonTitle}
      onPress={form.handleContinue}
      disabled={form.isDisabled}
      containerStyle={formStyles.continue}
    />
    <Rule text="or sign-in with" />
    <SocialButtons {...form} />
  </>
);

/** For someone whom a link has marked as having an account. */
const KnownUserForm = (form: Form) => (
  <>
    <Title first="Login with your" second="registered mail" />
    <Text style={formStyles.hint}>Enter your registered mail to sign in</Text>
    <View style={formStyles.field}>
      <TextInputBox
        {...field(form, 'Email address')}
        autoComplete="email"
        inputMode="email"
        inputStyles={formStyles.besideArrow}
      />
      <Touchable
        accessibilityLabel="Continue"
        disabled={form.isDisabled}
        onPress={form.handleContinue}
        hitSlop={6}
        style={[formStyles.arrow, form.isDisabled && formStyles.arrowDisabled]}
      >
        <assetIndex.RightArrow width={20} height={20} color={themeColor.black} />
      </Touchable>
    </View>
    {form.showError ? <NotRegistered {...form} /> : null}
    <View style={formStyles.continue}>
      <SocialButtons {...form} />
    </View>
    {form.hasErrorOccuredOnce ? (
      <>
        <Rule text="OR" />
        <Text type="L" fontWeight="SemiBold" center>
          New to Velmor?
        </Text>
        <Text center style={formStyles.hint}>
          Experience the Velmor app
        </Text>
        <PrimaryButton
          title="Get Started"
          onPress={form.goToOnboarding}
          containerStyle={formStyles.continue}
        />
      </>
    ) : null}
  </>
);

/**
 * The hook is called above the choice of form, so what was typed would survive a switch from one
 * form to the other. Calling it inside the forms would start afresh with each switch.
 */
export const LoginUserName = (props: LandingLoginArgs) => {
  const form = useLandingLogin(props);
  const isExistingUser = useSelector(selectDeeplinkIsExistingUser);
  // Independent of the deep link, so the notice can appear with either form.
  const hasSessionEnded = useSelector(({ app }) => app.hasSessionEnded);
  return (
    <>
      {hasSessionEnded ? <SessionEnded /> : null}
      {isExistingUser ? <KnownUserForm {...form} /> : <AnyoneForm {...form} />}
    </>
  );
};

/**
 * The arrow lies over the field and covers the strip from 8 to 42 off its right edge; besideArrow
 * keeps long input from running underneath. errorText may shrink so that a long message wraps
 * beside its icon instead of running off the row.
 */
const formStyles = StyleSheet.create({
  field: { marginTop: 24 },
  besideArrow: { marginRight: 36 },
  arrow: {
    position: 'absolute',
    right: 8,
    bottom: 8,
    width: 34,
    height: 34,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: themeColor.velmorGreen,
  },
  arrowDisabled: { backgroundColor: themeColor.silver },
  hint: { color: themeColor.silver, marginTop: 8 },
  notice: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 20 },
  error: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 12 },
  errorText: { flexShrink: 1 },
  offer: { flexDirection: 'row', flexWrap: 'wrap', marginTop: 16 },
  continue: { marginTop: 24 },
  rule: { flexDirection: 'row', alignItems: 'center', gap: 12, marginVertical: 20 },
  line: { flex: 1, height: 1, backgroundColor: themeColor.black70 },
  social: { gap: 12 },
});
