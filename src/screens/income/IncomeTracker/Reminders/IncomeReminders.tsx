/*
 * Shows income reminders in two tabs, the active ones and the rest, or an introduction while there
 * are none. useIncomeReminders holds the single list that both tabs are cut from, so a reminder
 * whose status changes moves to the other tab by itself. The hook's operations go down to the
 * active tab and, as route params, to the setup form, which can report back through them. The
 * render decides in a fixed order: the status overlay first, then the introduction for an empty
 * list, then the tabs.
 */
import { useEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import type { IncomeReminder } from '@/contract/records/reminders';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { goBack } from '@/kit/NavBar/goBack';
import type { ScreenProps } from '@/kit/navigation/types';
import { SlideRow } from '@/kit/SnapCarousel';
import { CompStatusOverlay2 } from '@/kit/StatusOverlay';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { useEffectEvent } from '@/platform/effectEvent';
import { logClickEvent } from '@/services/analytics/events';
import { ActiveReminders } from './components/ActiveReminders';
import { Header } from './components/Header';
import { IncomeReminderIntro } from './components/IncomeReminderIntro';
import { ReceivedReminders } from './components/ReceivedReminders';
import { useIncomeReminders } from './hooks/useIncomeReminders';

/**
 * The order fixes the tab indexes used below: 0 is active and 1 is received. chooseTab and
 * addReminder rely on these numbers, so reordering the entries means changing them too.
 */
const TABS = [
  { key: 'active', title: 'Active', shortDesc: 'income_reminder_list_active' },
  { key: 'received', title: 'Marked as received', shortDesc: 'income_reminder_list_received' },
] as const;

const isActive = ({ status }: IncomeReminder) => status === 'ACTIVE';

/**
 * Logs once per mount, and only when the route brought a notification_id. The test is for
 * undefined alone, so an id of 0 is still logged.
 */
const useNotificationLog = (notification_id?: string | number) => {
  const log = useEffectEvent(() => {
    if (notification_id === undefined) return;
    logClickEvent({
      short_desc: 'income_reminder_notification',
      type: CLICK_EVENT_TYPE.IMAGE,
      text: '',
      extraParams: { notification_id },
    });
  });
  useEffect(() => log(), []);
};

/** Who is to pay, how much and when. */
export const IncomeReminders = ({ navigation, route }: ScreenProps<'IncomeRemindersList'>) => {
  // What remains in list is leavingIds, updateReminder and deleteReminder, which ActiveReminders
  // receives by spreading.
  const { reminders, overlayProps, appendReminder, reloadReminders, ...list } =
    useIncomeReminders();
  const [activeTabIndex, setActiveTabIndex] = useState(0);
  const { width } = useWindowDimensions();
  useNotificationLog(route.params?.notification_id);

  const active = reminders.filter(isActive);
  const received = reminders.filter((reminder) => !isActive(reminder));
  // With 0 active and 2 received this is true. With no reminders at all it is false, so an empty
  // list does not move the tab.
  const isAllReceived = active.length === 0 && received.length > 0;
  const chooseTab = useEffectEvent(() => {
    if (isAllReceived) setActiveTabIndex(1);
  });
  // Runs when the list changes, not when the tab does, so the user can still go back to an empty
  // active tab. When the last active reminder is marked as received, the screen moves on to the
  // second tab.
  useEffect(() => chooseTab(), [reminders]);

  // Puts the new reminder in the list and returns to the active tab, in case the received one was
  // open when the form was started.
  const addReminder = (reminder: IncomeReminder) => {
    appendReminder(reminder);
    setActiveTabIndex(0);
  };
  const setUpReminder = () =>
    navigation.navigate('IncomeRemindersSetup', { addReminder, reloadReminders });

  // Has to come before the test for an empty list: the list starts empty, and a load that has not
  // delivered would otherwise pass for having no reminders.
  if (overlayProps.isVisible)
    return (
      <VelmorScreen withBack withoutLogo middleTitle="Income reminders">
        <CompStatusOverlay2
          {...overlayProps}
          screen="IncomeRemindersList"
          onBack={() => goBack(navigation)}
        />
      </VelmorScreen>
    );
  // Also reached when the last reminder is deleted. The list lives in the hook above, so a refused
  // deletion brings the tabs back.
  if (reminders.length === 0) return <IncomeReminderIntro {...{ navigation, setUpReminder }} />;

  return (
    <VelmorScreen
      useNewBackground
      withBack
      withoutLogo
      middleTitle="Income reminders"
      onBackPress={() => {
        logClickEvent({
          short_desc: 'income_reminder_list_back',
          type: CLICK_EVENT_TYPE.BACK,
          text: '',
        });
        goBack(navigation);
      }}
      containerStyle={{ marginHorizontal: 0, marginBottom: 16 }}
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="Add new reminder"
      primaryButtonOnPress={setUpReminder}
    >
      <Header
        groupViewModeConfig={TABS.map((tab, index) => ({
          ...tab,
          handlePress: () => setActiveTabIndex(index),
        }))}
        activeTabIndex={activeTabIndex}
      />
      <SlideRow
        isFullHeight
        items={TABS}
        keyOf={({ key }) => key}
        slideWidth={width}
        index={activeTabIndex}
        onSettle={(index) => {
          // The slides are drawn from TABS as well, so the settled index finds the entry of the
          // slide in view.
          const { shortDesc, title } = TABS[index];
          logClickEvent({ short_desc: shortDesc, type: CLICK_EVENT_TYPE.TERTIARY, text: title });
          // Brings the header in step with the slide on which the row has come to rest.
          setActiveTabIndex(index);
        }}
        renderItem={({ key }) =>
          key === 'active' ? (
            <ActiveReminders navigation={navigation} reminders={active} {...list} />
          ) : (
            <ReceivedReminders reminders={received} />
          )
        }
      />
    </VelmorScreen>
  );
};
