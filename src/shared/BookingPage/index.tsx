/*
 * Covers the screen with a web page for scheduling a call and watches the addresses it moves to.
 * An address that reads as a booking is handed to the parent, which also decides when to close.
 * Loading, success and failure are one state, and that state picks between page, loader and
 * failure notice.
 */
import { useRef, useState } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { assetIndex } from '@/assets/images';
import { VelmorWebConfig } from '@/constants/buildConfig';
import { Touchable } from '@/kit/Buttons';
import { ScreenCover } from '@/kit/Layers';
import { LoadFailure } from '@/kit/LoadFailure';
import { LoadingOverlay } from '@/kit/StatusOverlay';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { WebView } from '@/platform/webView';
import { originOf } from '@/platform/webView/types';
import { type CallBookingResult, readBooking } from '@/services/bookings';

export { useBookingLink } from './useBookingLink';
export { useInviteeUrl } from './useInviteeUrl';

type Props = {
  url: string;
  /** Shown in the place of the page at `url`. */
  html?: string;
  hasLogo?: boolean;
  /** Names the loader in its reports. */
  loader?: string;
  onBooked: (booking: CallBookingResult) => void;
  /**
   * Called by the Close button and also when the user leaves the failure notice. A booking does
   * not call it.
   */
  onClose: () => void;
};

/** A page of the scheduling service over the whole screen. It tells of one booking. */
export const BookingPage = ({ url, html, hasLogo, loader, onBooked, onClose }: Props) => {
  // Starts as 'loading'; the page then turns it to 'shown' or 'failed'. A failure takes the web
  // view off the screen, so a retry mounts a new one that loads from the start. Once shown, no
  // error handler is passed, so a later error can't replace a page in use.
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  const { width } = useWindowDimensions();
  // A ref, because it changes at once: a second report that comes before the next render already
  // finds it true. State would still read false there and tell of the booking twice.
  const isBooked = useRef(false);
  // A view reports the same address when loading starts and when it ends.
  const follow = (address: string) => {
    // After the first booking, addresses are no longer read. Those that are no booking leave the
    // flag alone, so the watch goes on.
    const booking = isBooked.current ? undefined : readBooking(address);
    if (!booking) return;
    // Set before the callback, so that addresses reported while it runs are ignored too.
    isBooked.current = true;
    onBooked(booking);
  };
  return (
    <ScreenCover>
      {state === 'failed' ? (
        <LoadFailure onRetry={() => setState('loading')} onLeave={onClose} />
      ) : (
        <SafeAreaView style={styles.page}>
          <View style={styles.bar}>
            {hasLogo ? (
              <Image
                source={assetIndex.velmorLogoSmall}
                resizeMode="contain"
                style={{ width: width * 0.4, height: 25 }}
              />
            ) : null}
            <Touchable onPress={onClose} hitSlop={12} style={styles.close}>
              <Text>Close</Text>
            </Touchable>
          </View>
          <View style={styles.view}>
            <WebView
              url={url}
              html={html}
              // After a booking the service leads there.
              origin={originOf(VelmorWebConfig.baseUrl)}
              title="Schedule a call"
              onAddress={follow}
              onLoad={() => setState('shown')}
              onError={state === 'loading' ? () => setState('failed') : undefined}
              style={styles.view}
            />
            {state === 'loading' ? (
              <View style={StyleSheet.absoluteFill}>
                <LoadingOverlay overlay={false} isVisible screen={loader} />
              </View>
            ) : null}
          </View>
        </SafeAreaView>
      )}
    </ScreenCover>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: themeColor.defaultBGColor },
  bar: {
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: themeColor.black,
  },
  close: { position: 'absolute', right: 10, minHeight: 24, justifyContent: 'center' },
  view: { flex: 1, backgroundColor: themeColor.defaultBGColor },
});
