/*
 * Shows the scheduling page in a web view and passes a finished booking or move on to the backend.
 * The address is built from the route's params and the store. The web view then reports through
 * its messages (`hear`) and its address changes (`follow`), and both end in `tell`, which awaits
 * the backend and keeps a retry if that fails. Rendering checks a running request first, then a
 * failed one, then a failed page, so an earlier state hides the later ones.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CalendlyConfig, CalendlyCpaQueryConfig } from '@/constants/buildConfig';
import { useWhenInFront } from '@/kit/hooks';
import { ErrorView, LoadingOverlay } from '@/kit/StatusOverlay';
import { themeColor } from '@/kit/theme';
import { WebView } from '@/platform/webView';
import {
  createSchedulingPage,
  getInviteeQuery,
  getReschedulingUrl,
  readBooking,
} from '@/services/bookings';
import { notifyError } from '@/services/notices';
import { getState } from '@/store/storeRef';
import { BOOKING_LISTENER, readBookingMessage } from '../data/bookingPage';
import type { CenterNavigation, CpaCenterScreens } from '../flow';
import { useCalendly } from '../hooks/useCalendly';

type Props = { navigation: CenterNavigation; params: CpaCenterScreens['CpaCenterCalendly'] };

const UNTOLD = 'Your call is booked, but our CPA team could not be told of it.';

/**
 * A move needs the stored call's invitee id; a new booking takes one of two base addresses. The
 * query is appended after a `?`, so a base address must not bring a query of its own.
 */
const getAddress = ({ isReschedule, isQueryCall }: Props['params']) => {
  const state = getState();
  if (isReschedule) return getReschedulingUrl(state.cpaCenter.cpaCallData.calendly_invitee_uuid);
  const { baseUrl } = isQueryCall ? CalendlyCpaQueryConfig : CalendlyConfig;
  return `${baseUrl}?embed_domain=example&${getInviteeQuery(state)}`;
};

/** The scheduling service's page, on which a call is booked or moved. */
export const Calendly = ({ navigation, params }: Props) => {
  const { loading, handleScheduleCall, handleRescheduleCall } = useCalendly(navigation);
  const whenInFront = useWhenInFront();
  // Built once, on the first render. A successful move writes to the stored call, and an address
  // worked out on each render could then change under the open page.
  const [address] = useState(() => getAddress(params));
  const [page, setPage] = useState<'loading' | 'shown' | 'failed'>('loading');
  /** Tells the backend again of a call that stands in the service's calendar already. */
  const [tellAgain, setTellAgain] = useState<() => void>();

  // The outer arrow given to `setTellAgain` is React's updater form: a bare function would be
  // called instead of stored. The stored retry repeats the same `send`, so the booking's ids and
  // subject survive a failure.
  const tell = async (send: () => Promise<boolean>) => {
    const hasArrived = await send();
    whenInFront(
      () => setTellAgain(() => (hasArrived ? undefined : () => tell(send))),
      () => hasArrived || notifyError(UNTOLD),
    );
  };
  // Messages without both booking ids are dropped. For a move the ids only serve as the signal,
  // since `handleRescheduleCall` takes its ids from the store.
  const hear = (message: string) => {
    const booked = readBookingMessage(message);
    if (!booked) return;
    if (params.isReschedule) return void tell(handleRescheduleCall);
    const { queryText, questionType, question_id, message_id } = params;
    const subject = {
      query: queryText,
      type: questionType,
      cpa_question_id: question_id,
      cpa_message_id: message_id,
    };
    void tell(() => handleScheduleCall(booked, subject));
  };
  // A move can also show in the page's address; a new booking is not read from here.
  const follow = (url: string) => {
    if (params.isReschedule && readBooking(url)) void tell(handleRescheduleCall);
  };

  if (loading) return <LoadingOverlay isVisible screen="calendly" />;
  if (tellAgain)
    return (
      <View style={styles.centred}>
        <ErrorView
          title="An Error Occurred"
          subTitle={UNTOLD}
          buttonTitle="Try again"
          onButtonPress={tellAgain}
        />
      </View>
    );
  // This branch unmounts the web view, so going back to 'loading' mounts a fresh one with the same
  // address.
  if (page === 'failed')
    return (
      <View style={styles.centred}>
        <ErrorView
          title="An Error Occurred"
          subTitle="The page could not be loaded."
          buttonTitle="Retry"
          onButtonPress={() => setPage('loading')}
        />
      </View>
    );
  return (
    <View style={styles.area}>
      <WebView
        url={address}
        html={createSchedulingPage(address)}
        title="Schedule a call"
        injectedScript={BOOKING_LISTENER}
        onMessage={hear}
        onAddress={follow}
        onLoad={() => setPage('shown')}
        onError={() => setPage('failed')}
        style={styles.area}
      />
      {page === 'loading' ? (
        <View style={StyleSheet.absoluteFill}>
          <LoadingOverlay overlay={false} isVisible screen="CalendlyOverlay" />
        </View>
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({
  area: { flex: 1, backgroundColor: themeColor.defaultBGColor },
  centred: { flex: 1, justifyContent: 'center' },
});
