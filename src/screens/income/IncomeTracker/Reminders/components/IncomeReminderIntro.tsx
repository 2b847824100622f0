/*
 * Introduces income reminders to a user who has none, with a picture, three benefits and a button
 * that starts the setup. IncomeReminders shows it in place of the tabs while the list is empty,
 * and supplies both the navigation and the setUpReminder callback. Each way out is logged before
 * it is taken.
 */
import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { Icon } from '@/kit/Icon';
import { goBack } from '@/kit/NavBar/goBack';
import type { AppNavigation } from '@/kit/navigation/types';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { logClickEvent, trackScreenOpen } from '@/services/analytics/events';

/**
 * Names this screen in the events, since it is drawn inside the route of the list and has no route
 * name of its own here.
 */
const SCREEN = 'Incomeremindersintro';
/**
 * Serves as the button's label and as the text of its event, so the two stay equal.
 */
const TITLE = 'Set up income reminder';
const BUTTON_EVENT = { shortDesc: 'setup_income_reminder_cta', screen: SCREEN };
/**
 * The texts are also the keys of the rows, so they must differ from one another.
 */
const BENEFITS = [
  'Set up reminders for your expected income',
  'Get due date notifications',
  'Track on-time and late payments',
];

type Props = { navigation: AppNavigation; setUpReminder: () => void };

export const IncomeReminderIntro = ({ navigation, setUpReminder }: Props) => {
  // Tracked once per mount. Deleting the last reminder mounts the introduction and so counts as an
  // opening too.
  useEffect(() => trackScreenOpen(SCREEN), []);
  return (
    <VelmorScreen
      useNewBackground
      withBack
      withoutLogo
      onBackPress={() => {
        logClickEvent({
          short_desc: 'income_reminder_intro_back',
          type: CLICK_EVENT_TYPE.BACK,
          text: '',
          screen: SCREEN,
        });
        // Leaves the whole reminders screen, as the introduction is not a route that could be
        // closed alone.
        goBack(navigation);
      }}
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle={TITLE}
      primaryLogEvent={BUTTON_EVENT}
      primaryButtonOnPress={() => {
        // Goes out besides the button's own primaryLogEvent, so one press yields two events with
        // different names. The flags in platformsInfo switch this one on for uxcam and off for
        // firebase.
        logClickEvent({
          short_desc: 'reminder_start',
          type: CLICK_EVENT_TYPE.PRIMARY,
          text: TITLE,
          extraParams: { section: 'Income' },
          platformsInfo: { uxcam: true, firebase: false },
        });
        setUpReminder();
      }}
    >
      <View style={introStyles.column}>
        <Image
          source={assetIndex.reminderCalendar}
          resizeMode="contain"
          style={introStyles.picture}
        />
        <Text
          type="H6"
          fontWeight="Bold"
          center
          accessibilityRole="header"
          style={introStyles.title}
        >
          Income reminders
        </Text>
        <View style={introStyles.benefits}>
          {BENEFITS.map((benefit) => (
            <View key={benefit} style={introStyles.benefit}>
              <Icon type={Icon.TYPE.TICK} size={Icon.SIZES.S} color={themeColor.velmorGreen} />
              <Text type="BASE" style={introStyles.text}>
                {benefit}
              </Text>
            </View>
          ))}
        </View>
      </View>
    </VelmorScreen>
  );
};

/**
 * The picture may shrink below 146 when the height is short, so that the texts keep their room. In
 * a benefit the text takes the width left beside the tick and wraps there, within the 250 of the
 * column.
 */
const introStyles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { flexShrink: 1, width: 146, height: 146 },
  title: { width: 300, marginVertical: 24 },
  benefits: { width: 250, gap: 20 },
  benefit: { flexDirection: 'row', gap: 12 },
  text: { flex: 1 },
});
