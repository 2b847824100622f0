/*
 * Thanks the user in a bottom sheet, either for a booked session or for asking to get the link
 * later. The status picks the sentence and decides whether a date may appear. The button asks the
 * sheet to close through its context, and the owner reacts in `onClose`.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { BottomSheetContext, DynamicBottomSheet } from '@/kit/BottomSheet';
import { PrimaryButton } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { CPACallStatus, describeCallDate } from '../data/callStatus';

/**
 * Typed as a record over the status, so a new status does not compile until it has a sentence
 * here.
 */
const TEXTS: Record<CPACallStatus, string> = {
  SCHEDULED:
    'Your tax planning session with our licensed CPA is now scheduled. You’ll receive the invite via email.',
  LATER: 'We’ve sent an email with the link to schedule your session.',
};
/**
 * Doubles as the sheet's portal name and the button's event name; changing it affects analytics
 * too.
 */
const NAME = 'PlanRenewal_GotItClicked';

type Props = { callDate?: string | null; status: CPACallStatus; onClose: () => void };

/**
 * A component of its own because `close` comes from `BottomSheetContext`, which has to be read
 * from inside the sheet.
 */
const Content = ({ callDate, status }: Omit<Props, 'onClose'>) => {
  const { close } = useContext(BottomSheetContext);
  // Empty for LATER and for a start that cannot be read; either way the calendar row is left out.
  const date = status === CPACallStatus.SCHEDULED ? describeCallDate(callDate) : '';
  return (
    <View style={styles.content}>
      <assetIndex.AskCPADone />
      <Text type="L" fontWeight="SemiBold" center accessibilityRole="header" style={styles.title}>
        Thank you
      </Text>
      <Text center color={themeColor.silver}>
        {TEXTS[status]}
      </Text>
      {date ? (
        <View style={styles.date}>
          <Icon type="CALENDAR" size="XS" color={themeColor.velmorGreen} />
          <Text fontWeight="SemiBold">{date}</Text>
        </View>
      ) : null}
      <PrimaryButton
        title="Got it"
        onPress={close}
        logEvent={{ shortDesc: NAME, extraParams: { callType: status } }}
        containerStyle={styles.button}
      />
    </View>
  );
};

/** Confirms what has been arranged. */
export const ScheduleCPACallBottomSheet = ({ onClose, ...content }: Props) => (
  <DynamicBottomSheet isVisible portalName={NAME} onClose={onClose}>
    <Content {...content} />
  </DynamicBottomSheet>
);

/**
 * `stretch` lets the button fill the width although the content is centred.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingBottom: 16 },
  title: { marginTop: 16, marginBottom: 8 },
  date: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginTop: 24,
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderRadius: 24,
    backgroundColor: themeColor.black80,
  },
  button: { alignSelf: 'stretch', marginTop: 32 },
});
