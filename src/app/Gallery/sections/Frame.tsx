/*
 * Shows the frame of a screen and the ways the kit gives feedback, as one section of a gallery.
 * The default export wraps everything in a ToastBarProvider, since Feedback calls useToast and has
 * to sit below it. After the bars and the progress bar comes Feedback, which drives toasts,
 * snackbars, overlays and a status from its own state, and then one PhoneScreen for each number in
 * BUTTON_GROUP.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { noNetworkSnackbarConfig } from '@/constants/toasts';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { PrimaryButton, SecondaryButton, TertiaryButton } from '@/kit/Buttons';
import { NavBar } from '@/kit/NavBar';
import { DialogCard, FadingAnimation, Overlay, OverlayWithCard, ProgressBar } from '@/kit/Overlay';
import { type SnackbarProps, withSnackbar } from '@/kit/Snackbar';
import { CompStatusOverlay2 } from '@/kit/StatusOverlay';
import { Text } from '@/kit/Text';
import { ToastBarProvider, useToast } from '@/kit/ToastBar';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';

export const title = 'Screen frame and feedback';

/**
 * Resolves after two seconds and never rejects, so a press on the main button returns a promise
 * that stays pending for a while.
 */
const wait = () => new Promise((resolve) => setTimeout(resolve, 2000));
const nothing = () => {};

/**
 * BUTTON_GROUP is a numeric enum, so indexing it with a value gives back the name of the member;
 * one called ONE_TWO would be titled "one two".
 */
const PhoneScreen = ({ buttonCase }: { buttonCase: BUTTON_GROUP }) => (
  <View style={{ height: 420, borderWidth: 1, borderColor: themeColor.black80 }}>
    <VelmorScreen
      middleTitle={BUTTON_GROUP[buttonCase].replaceAll('_', ' ').toLowerCase()}
      withoutLogo
      scrollableChildren
      shouldShowLinearGradient
      buttonCase={buttonCase}
      primaryButtonTitle="Continue"
      primaryButtonOnPress={wait}
      secondaryButtonTitle="Not now"
      secondaryButtonOnPress={nothing}
      tertiaryButtonTitle="Skip"
      tertiaryButtonOnPress={nothing}
    >
      {Array.from({ length: 10 }, (_, row) => (
        <Text key={row} type="L">{`Line ${row + 1}`}</Text>
      ))}
    </VelmorScreen>
  </View>
);

const Feedback = withSnackbar(({ snackbarShowMessage, closeSnackbar }: SnackbarProps) => {
  const { showToast } = useToast();
  // True opens the overlay and, negated, hides the fading line of text, so the two cannot get out
  // of step.
  const [isOpen, setIsOpen] = useState(false);
  const [isCardOpen, setIsCardOpen] = useState(false);
  // 'none' doubles as hidden: visibility is derived from it, and the button on the overlay sets it
  // again.
  const [status, setStatus] = useState<'none' | 'loading' | 'error'>('none');
  // Ends in an error by design: 'loading' shows at once, and 2000 ms later the timer sets 'error',
  // which stays until the overlay's button is pressed.
  const load = () => {
    setStatus('loading');
    setTimeout(() => setStatus('error'), 2000);
  };
  return (
    <View style={{ gap: 12, minHeight: 420 }}>
      <PrimaryButton
        title="Toast"
        onPress={() =>
          showToast({ message: 'Marked as deductions', icon: 'TICK_FILLED', actionText: 'UNDO' })
        }
      />
      <SecondaryButton
        title="No network"
        onPress={() => snackbarShowMessage(noNetworkSnackbarConfig)}
      />
      <SecondaryButton title="Network is back" onPress={closeSnackbar} />
      <SecondaryButton title="Load, then fail" onPress={load} />
      <TertiaryButton title="Overlay" onPress={() => setIsOpen(!isOpen)} />
      <TertiaryButton title="Card over the screen" onPress={() => setIsCardOpen(true)} />
      <OverlayWithCard isOpen={isCardOpen} onClose={() => setIsCardOpen(false)} height="75%">
        <Text>Touch above me</Text>
        <TertiaryButton title="Close" onPress={() => setIsCardOpen(false)} />
      </OverlayWithCard>
      <FadingAnimation isVisible={!isOpen}>
        <Text center>Fades while the overlay is open</Text>
      </FadingAnimation>
      <Overlay
        isOpen={isOpen}
        onClose={() => setIsOpen(false)}
        onPressOutsideChildren={() => setIsOpen(false)}
        touchableOverlayStyle={{ position: 'absolute' }}
      >
        <DialogCard>
          <Text center>Touch beside me</Text>
        </DialogCard>
      </Overlay>
      <CompStatusOverlay2
        screen="Gallery"
        overlayType={status}
        isVisible={status !== 'none'}
        onButtonPress={() => setStatus('none')}
      />
    </View>
  );
});

/**
 * The values of a numeric enum include its names, through the reverse mapping: { A: 0, B: 1 }
 * yields 'A', 'B', 0 and 1. The filter keeps 0 and 1; without it there would be extra phones with
 * a name for their buttonCase.
 */
export default function FrameSection() {
  return (
    <ToastBarProvider>
      <View style={{ gap: 24 }}>
        <NavBar variant="HOME" rightCta={<Text>Help</Text>} />
        <NavBar middleTitle="Income" withoutLogo showLoader />
        <ProgressBar time={8000} finishCallback={nothing} showPercentage showBottomPercentage />
        <Feedback />
        {Object.values(BUTTON_GROUP)
          .filter((value) => typeof value === 'number')
          .map((value) => (
            <PhoneScreen key={value} buttonCase={value} />
          ))}
      </View>
    </ToastBarProvider>
  );
}
