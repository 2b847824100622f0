/*
 * Offers a card that leads to the income reminders, along with an invisible double of the same
 * size. Both wrap the same content in the same card styles, so the double can hold the place while
 * it is unknown whether the card is needed, and nothing below jumps when the card appears.
 */
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { commonStyles } from '@/kit/styles/commonStyles';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

const TITLE = 'Set up income reminder';
const LOG = { shortDesc: 'setup_income_reminder' };

/**
 * Shared by the card and its double. A change made here alters both heights together; content
 * added to only one of them would bring the jump back.
 */
const Content = () => (
  <>
    <View style={commonStyles.flex}>
      <View style={styles.title}>
        <Text type="BASE" fontWeight="SemiBold">
          {TITLE}
        </Text>
        <Icon type={Icon.TYPE.CHEVRON_RIGHT} size="XS" color={themeColor.white} />
      </View>
      <Text type="S" color={themeColor.offWhite}>
        Never miss a single payment with due date notifications!
      </Text>
    </View>
    <Image source={assetIndex.reminderCalendar} style={styles.calendar} alt="" />
  </>
);

/**
 * The title serves as visible text and as the title of the touchable, so the two cannot drift
 * apart.
 */
export const SetUpReminderCard = () => {
  const { navigate } = useAppNavigation();
  return (
    <Touchable
      title={TITLE}
      logEvent={LOG}
      onPress={() => navigate('IncomeRemindersList')}
      style={[commonStyles.card, styles.card]}
    >
      <Content />
    </Touchable>
  );
};

/** Exactly as much room, with nothing to see, to hear or to press. */
export const RoomForReminderCard = () => (
  <View aria-hidden style={[commonStyles.card, styles.card, styles.unseen]}>
    <Content />
  </View>
);

/**
 * `unseen` uses opacity because a view with zero opacity still takes part in layout, whereas
 * `display: 'none'` would give its room away.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 16,
    marginBottom: 20,
  },
  unseen: { opacity: 0 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  calendar: { width: 72, height: 72, marginTop: -10 },
});
