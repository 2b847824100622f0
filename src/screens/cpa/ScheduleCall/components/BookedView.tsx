/*
 * Confirms a booked call, with its time when one can be read, and offers to move it. The start
 * arrives as text and is worded by `describeStart`; pressing the link only calls `onReschedule`,
 * so the owner does the rest.
 */
import { format, isValid } from 'date-fns';
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { getDateFromYYYYMMDD } from '@/constants/helpers/dates';
import { Touchable } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

/**
 * "2026-09-05T15:05:00" becomes "3:05 pm on Saturday, September 05". The quotes around `on` keep
 * date-fns from reading it as a pattern.
 */
const describeStart = (start = '') => {
  const date = getDateFromYYYYMMDD(start);
  return isValid(date) ? format(date, "h:mm aaa 'on' cccc, MMMM dd") : undefined;
};

type Props = { start?: string; onReschedule: () => void };

export const BookedView = ({ start, onReschedule }: Props) => {
  // Undefined for an unreadable start, which drops the caption together with the time; the title
  // and the link remain.
  const time = describeStart(start);
  return (
    <View style={styles.content}>
      <Image source={assetIndex.GoogleMeet} resizeMode="contain" style={styles.picture} />
      <Text fontSize={24} center accessibilityRole="header" style={styles.title}>
        Video call scheduled successfully
      </Text>
      {time ? (
        <>
          <Text center color={themeColor.silver}>
            Your call is scheduled for
          </Text>
          <Text center fontWeight="SemiBold" style={styles.time}>
            {time}
          </Text>
        </>
      ) : null}
      <Touchable onPress={onReschedule} hitSlop={12} style={styles.link}>
        <Text fontWeight="SemiBold" color={themeColor.velmorGreen}>
          Reschedule
        </Text>
      </Touchable>
    </View>
  );
};

/**
 * The link is at least 24 high, and `hitSlop` adds 12 above and below, so it can be pressed over a
 * height of 48.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 80, height: 80 },
  title: { lineHeight: 32, marginTop: 24, marginBottom: 16 },
  time: { marginTop: 4 },
  link: { minHeight: 24, marginTop: 24 },
});
