/*
 * Shows a banner when the question's call is cancelled or when the call kept in the store belongs
 * to this question, and nothing otherwise. The cancelled status comes from the caller, the
 * scheduled call from the store. Pressing the details link logs the click and then leaves the
 * opening of the details to the caller.
 */
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CALL_STATUS } from '@/constants/cpa';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { logClickEvent } from '@/services/analytics/events';
import { useSelector } from '@/store/useSelector';

type Props = {
  queryId: number;
  /** The question's `call_status`. */
  callStatus?: string;
  /**
   * Reached from the scheduled banner; the cancelled one has no details link.
   */
  onViewDetails: () => void;
};

/** Tells of the call about a question, if there is one. */
export const CpaCallBanner = ({ queryId, callStatus, onViewDetails }: Props) => {
  // Takes precedence over the stored call: if that call still carries this question's id, the
  // banner says cancelled and offers no details.
  const isCancelled = callStatus === CALL_STATUS.CALL_CANCELLED;
  // The id of the stored call may be a text.
  const isScheduled = useSelector(
    ({ cpaCenter }) => String(cpaCenter.cpaCallData.queryId) === String(queryId),
  );
  // Stands after the selector because hooks must run in the same order on each render. A stored
  // "42" matches the question 42 by then, since both were compared as text.
  if (!isCancelled && !isScheduled) return null;
  const press = () => {
    logClickEvent({
      short_desc: 'CPAcall_view_details_clicked',
      type: CLICK_EVENT_TYPE.TERTIARY,
      text: 'View details',
      extraParams: { queryId },
    });
    onViewDetails();
  };
  return (
    <View style={styles.banner}>
      <Image source={assetIndex.GoogleMeet} style={styles.logo} />
      <View style={styles.texts}>
        <Text type="BASE">{isCancelled ? 'Your call is cancelled' : 'Your call is scheduled'}</Text>
        {isCancelled ? null : (
          <Touchable onPress={press} style={styles.details}>
            <Text type="S" fontWeight="SemiBold" color={themeColor.velmorGreen}>
              View Details
            </Text>
            <Icon type={Icon.TYPE.CHEVRON_RIGHT} size="XS" color={themeColor.velmorGreen} />
          </Touchable>
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginVertical: 12,
    padding: 16,
    borderRadius: 12,
    backgroundColor: themeColor.black90,
  },
  logo: { width: 32, height: 32 },
  texts: { flex: 1, gap: 4 },
  details: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 24 },
});
