/*
 * Draws a booked call as a logo, a status line and a card with its time. It keeps no state: the
 * caller words the status and handles a press on the link, while the time is formatted from the
 * call's start and end.
 */
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import type { CpaCallData } from '@/contract/records/cpa';
import { Touchable } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { getFormattedDateTime } from '../data/calls';

/**
 * Without `onReschedule` the link is left out, so a caller that cannot move the call omits it.
 */
type Props = { call: CpaCallData; status: string; onReschedule?: () => void };

export const CallDetails = ({ call, status, onReschedule }: Props) => (
  <View style={styles.details}>
    <Image source={assetIndex.GoogleMeet} style={styles.logo} />
    <Text type="L" fontWeight="SemiBold" center>
      {status}
    </Text>
    <View style={styles.call}>
      <Image source={assetIndex.realCpa} style={styles.accountant} />
      <View style={styles.texts}>
        <Text fontWeight="SemiBold">CPA call</Text>
        <Text type="S" color={themeColor.silver}>
          {getFormattedDateTime(call.start_time, call.end_time)}
        </Text>
        {onReschedule ? (
          <Touchable onPress={onReschedule} style={styles.link}>
            <Text type="S" fontWeight="SemiBold" color={themeColor.velmorGreen}>
              Reschedule
            </Text>
          </Touchable>
        ) : null}
      </View>
    </View>
  </View>
);

/**
 * `flexGrow` without `flex: 1` fills spare height but keeps the content's own height as the basis.
 * The accountant's radius of 28 is half of 56, which makes the picture a circle.
 */
const styles = StyleSheet.create({
  details: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 24 },
  logo: { width: 64, height: 64 },
  call: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    borderWidth: 1,
    borderColor: themeColor.black70,
    borderRadius: 12,
  },
  accountant: { width: 56, height: 56, borderRadius: 28 },
  texts: { flex: 1, alignItems: 'flex-start', gap: 4 },
  link: { minHeight: 24, justifyContent: 'center' },
});
