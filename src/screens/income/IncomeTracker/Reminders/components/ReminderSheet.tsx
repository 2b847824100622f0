/*
 * Asks one question in a bottom sheet with a primary and a secondary answer. The sheet has no open
 * state of its own: the owner mounts it to open it and must unmount it in close.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { DynamicBottomSheet } from '@/kit/BottomSheet';
import { PrimaryButton, SecondaryButton } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { logInfoEvent } from '@/services/analytics/events';

/**
 * The whole choice is also passed as the button's logEvent, which is why the event name is called
 * shortDesc here.
 */
type Choice = { title: string; shortDesc: string; onPress: () => void };

type Props = {
  name: string;
  title: string;
  question: string;
  primary: Choice;
  secondary: Choice;
  close: () => void;
};

/** A question about a reminder with two answers. It is open as long as it is mounted. */
export const ReminderSheet = ({ name, title, question, primary, secondary, close }: Props) => {
  // Logs the showing of the sheet, as mounting and opening are the same thing here.
  useEffect(() => logInfoEvent({ short_desc: name }), [name]);
  // Runs the action first and closes right after, without waiting for a promise. A save therefore
  // goes on while the sheet is already gone.
  const press = (choice: Choice) => () => {
    choice.onPress();
    close();
  };
  return (
    <DynamicBottomSheet isVisible title={title} portalName={name} onClose={close}>
      <Text type="BASE" color={themeColor.offWhite}>
        {question}
      </Text>
      <View style={sheetStyles.buttons}>
        <PrimaryButton title={primary.title} logEvent={primary} onPress={press(primary)} />
        <SecondaryButton title={secondary.title} logEvent={secondary} onPress={press(secondary)} />
      </View>
    </DynamicBottomSheet>
  );
};

const sheetStyles = StyleSheet.create({ buttons: { gap: 16, marginTop: 40 } });
