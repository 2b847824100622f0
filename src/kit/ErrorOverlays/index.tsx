/*
 * Covers the screen with an error page and records its opening for analytics. `ErrorOverlays`
 * picks the texts for the kind of error and settles where back leads, then hands both to
 * `ErrorPage`. The page replaces those texts with offline ones while the network is missing.
 * Leaving is up to the owner, who must lower `isVisible` or unmount the overlay in its callbacks.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { useEffectEvent } from '@/platform/effectEvent';
import { trackPopUpOpen } from '@/services/analytics/events';
import { BUTTON_TO_EDGE } from '../BottomContainer';
import { Touchable } from '../Buttons';
import { NavBar } from '../NavBar';
import { BackAwareModal } from '../Overlay/BackAwareModal';
import { useMissingNetwork } from '../StatusOverlay';
import { Text } from '../Text';
import { themeColor } from '../theme';
import { type ErrorOverlayTexts, type ErrorOverlayType, errorData } from './errorData';

export type { ErrorOverlayType } from './errorData';

export type ErrorOverlaysProps = {
  errorType: ErrorOverlayType;
  isVisible: boolean;
  /**
   * Called by the button, and by the ways back too when `onBack` is not given.
   */
  goBackToCardUseScreen: () => void;
  bankName?: string;
  /** Where the way back is another than that of the button. */
  onBack?: () => void;
};

/**
 * What the page needs once the choices are made: `onBack` is settled here, and `texts` are those
 * of a single kind.
 */
type PageProps = Pick<ErrorOverlaysProps, 'errorType' | 'goBackToCardUseScreen'> & {
  onBack: () => void;
  texts: ErrorOverlayTexts;
};

/** Without a connection nobody has been informed, and nobody will write. */
const ErrorPage = ({ errorType, goBackToCardUseScreen, onBack, texts }: PageProps) => {
  const { title, subTitle1, subTitle2, subTitle3, buttonText } = texts;
  const { offlineTexts } = useMissingNetwork();
  // Offline, one line takes the place of up to three. A missing third line stays in the list as
  // undefined and is skipped when drawn.
  const lines = offlineTexts ? [offlineTexts.subTitle] : [subTitle1, subTitle2, subTitle3];
  return (
    <BackAwareModal transparent={false} onRequestClose={onBack}>
      <SafeAreaView style={styles.page}>
        <NavBar withoutLogo withBack onBackPress={onBack} />
        <ScrollView contentContainerStyle={styles.content} accessibilityLiveRegion="assertive">
          <assetIndex.error width={200} height={200} />
          <Text accessibilityRole="header" fontWeight="SemiBold" center style={styles.header}>
            {offlineTexts?.title ?? 'An Error Occurred'}
          </Text>
          {title && !offlineTexts ? (
            <Text fontWeight="SemiBold" center style={styles.text}>
              {title}
            </Text>
          ) : null}
          {lines.map((line) =>
            line ? (
              <Text key={line} center style={styles.text}>
                {line}
              </Text>
            ) : null,
          )}
        </ScrollView>
        <Touchable
          title={buttonText}
          variant={CLICK_EVENT_TYPE.PRIMARY}
          logEvent={{ shortDesc: `${errorType}ErrorClick` }}
          onPress={goBackToCardUseScreen}
          style={styles.button}
        >
          <Text fontWeight="SemiBold" style={styles.buttonText}>
            {buttonText}
          </Text>
        </Touchable>
      </SafeAreaView>
    </BackAwareModal>
  );
};

/** A full-screen error after which the user can only go back or start again. */
export const ErrorOverlays = (props: ErrorOverlaysProps) => {
  const { errorType, isVisible, goBackToCardUseScreen, onBack = goBackToCardUseScreen } = props;
  // Built on the first render only, so a `bankName` that changes later is not taken up. The kind
  // is looked up on each render and may change.
  const [texts] = useState(() => errorData(props.bankName));
  const { title, subTitle1, subTitle2, subTitle3 } = texts[errorType];

  // The opening is logged once per mount, if the overlay is visible at that moment. The texts sent
  // are those of the error kind, even when the page shows the offline ones.
  const logOpening = useEffectEvent(() => {
    if (!isVisible) return;
    trackPopUpOpen({
      short_desc: `${errorType}Error`,
      extraParams: { title, subTitle1, subTitle2, subTitle3 },
    });
  });
  useEffect(() => logOpening(), []);

  // This comes after the hooks, whose order must not vary between renders. `ErrorPage` is mounted
  // only while visible, so its network hook does not run for a hidden overlay.
  if (!isVisible) return null;
  // `onBack` stands after the spread, so the settled one wins over a prop that may be undefined.
  return <ErrorPage {...props} onBack={onBack} texts={texts[errorType]} />;
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: themeColor.defaultBGColor },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  header: { marginTop: 16, marginBottom: 24, fontSize: 24, color: themeColor.velmorOrange },
  text: { marginBottom: 16, lineHeight: 24, color: themeColor.offWhite },
  button: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: '90%',
    height: 64,
    marginBottom: BUTTON_TO_EDGE,
    borderRadius: 8,
    backgroundColor: themeColor.velmorOrange,
  },
  buttonText: { fontSize: 22, color: themeColor.black },
});
