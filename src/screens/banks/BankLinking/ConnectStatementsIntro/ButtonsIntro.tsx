/*
 * Lays out the introduction with a separate button for linking, for the demo bank and for the way
 * without Plaid. The heading, footer and tracked screen name come from the caller, the actions
 * from moves. Linking and the demo bank start at once, whereas the third button opens a bottom
 * sheet that receives the same moves.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CLICK_EVENT_TYPE, type ClickEventType } from '@/constants/events';
import { isInternalUser } from '@/constants/helpers/formats';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { logClickEvent } from '@/services/analytics/events';
import type { IntroVariantProps } from './ConnectStatementsIntroVariant';
import { EmailOrUploadBottomSheet } from './EmailOrUploadBottomSheet';
import { Illustration } from './Illustration';
import { getNonPlaidOptionConfig } from './options';
import { useIntroScreen } from './useIntroScreen';

type Props = IntroVariantProps & { screenView: string; heading: ReactNode; footer?: ReactNode };

const CONNECT = 'Connect your accounts';
const CONNECT_DEMO_BANK = 'Connect Velmor dummy account';

/**
 * Builds names such as PF2SelectScreenNextClick. The primary and tertiary buttons both log as
 * Next, so text and type are what tell them apart.
 */
const logPress = (button: 'Next' | 'Secondary', text: string, type: ClickEventType) =>
  logClickEvent({ short_desc: `PF2SelectScreen${button}Click`, text, type });

/** The introduction with one button for each way on. */
export const ButtonsIntro = ({ email, moves, screenView, heading, footer }: Props) => {
  const { goBack, isSheetShown, showSheet, hideSheet } = useIntroScreen(screenView);
  const nonPlaid = getNonPlaidOptionConfig();

  // Shared by the secondary button and the illustration, so both are logged alike. The promise is
  // not awaited.
  const linkDemoBank = () => {
    logPress('Secondary', CONNECT_DEMO_BANK, CLICK_EVENT_TYPE.SECONDARY);
    void moves.handleVMDummyAccount();
  };

  // Without a goBack the header is left out altogether. The demo button's title and handler are
  // passed for everyone, but buttonCase includes that button for internal users alone.
  return (
    <>
      <VelmorScreen
        withoutHeader={!goBack}
        withoutLogo
        withBack
        onBackPress={goBack}
        useNewBackground
        hasExplicitStatusBar
        scrollableChildren
        childrenWrapperProps={{ bounces: false, overScrollMode: 'never' }}
        wrapperStyles={styles.content}
        stickyfooter={footer}
        buttonCase={
          isInternalUser(email)
            ? BUTTON_GROUP.PRIMARY_SECONDARY_TERTIARY
            : BUTTON_GROUP.PRIMARY_TERTIARY
        }
        primaryButtonTitle={CONNECT}
        primaryButtonOnPress={() => {
          logPress('Next', CONNECT, CLICK_EVENT_TYPE.PRIMARY);
          moves.linkAccounts();
        }}
        secondaryButtonTitle={CONNECT_DEMO_BANK}
        secondaryButtonOnPress={linkDemoBank}
        tertiaryButtonTitle={nonPlaid.title}
        tertiaryButtonOnPress={() => {
          logPress('Next', nonPlaid.title, CLICK_EVENT_TYPE.TERTIARY);
          // Nothing is sent yet; the sheet is mounted while isSheetShown holds and starts afresh
          // each time.
          showSheet();
        }}
      >
        <View style={styles.heading}>{heading}</View>
        <Illustration handleDummyAccount={linkDemoBank} />
      </VelmorScreen>
      {isSheetShown ? <EmailOrUploadBottomSheet onClose={hideSheet} moves={moves} /> : null}
    </>
  );
};

const styles = StyleSheet.create({
  content: { justifyContent: 'center' },
  heading: { alignItems: 'center', gap: 8, marginTop: 16, marginBottom: 12 },
});
