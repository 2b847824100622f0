/*
 * Shows the form for an expected income: payer, amount and date. The same component serves a new
 * reminder and an existing one; `useReminderForm` tells them apart by the `reminder` in the
 * params, not by the name of the route. The hook owns the values and the saving, while this
 * component passes them to the fields and picks its texts by `isEdit`.
 */
import { Keyboard, StyleSheet, View } from 'react-native';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { DatePicker } from '@/kit/DateField';
import { FormKit, Label } from '@/kit/FormKit';
import { KeyboardAwareView } from '@/kit/KeyboardView';
import type { ScreenProps } from '@/kit/navigation/types';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { useReminderForm } from './useReminderForm';

/** As much as fits into the field with its separators. */
const MAX_AMOUNT = 99_999_999;
/**
 * Kept apart from the hook's own events: these go to the save button, while the hook logs the way
 * back.
 */
const SAVE_EVENTS = {
  create: { shortDesc: 'save_income_reminder' },
  edit: { shortDesc: 'edit_income_reminder' },
};

export const SetupIncomeReminder = (
  props: ScreenProps<'IncomeRemindersSetup' | 'IncomeRemindersEdit'>,
) => {
  // Each field is controlled: it shows a value from the hook and reports changes through the
  // matching setter, so nothing typed is kept here.
  const form = useReminderForm(props);
  const { isEdit } = form;
  // The amount field takes values from 0 to `MAX_AMOUNT`, but 0 still leaves the button disabled
  // through `canSave`. The date has a lower limit from the hook and no upper one, as the income is
  // yet to come.
  return (
    <VelmorScreen
      useNewBackground
      withBack
      withoutLogo
      middleTitle="Income reminders"
      onBackPress={form.onBackPress}
      showLoader={form.isSaving}
      containerStyle={{ marginBottom: 16 }}
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="Save"
      primaryButtonOnPress={form.save}
      primaryButtonDisabled={!form.canSave}
      primaryLogEvent={isEdit ? SAVE_EVENTS.edit : SAVE_EVENTS.create}
    >
      <KeyboardAwareView showsVerticalScrollIndicator={false}>
        <View style={formStyles.titles}>
          <Text type="H6" fontWeight="SemiBold" accessibilityRole="header" level={2}>
            {isEdit ? 'Edit your reminder' : 'Set up your reminder'}
          </Text>
          {isEdit ? null : (
            <Text type="BASE" color={themeColor.silver}>
              Add your expected income details
            </Text>
          )}
        </View>
        <FormKit.Section>
          <FormKit.TextInput
            label="Income to be received from"
            placeholder="Ex: Freelance for United Airlines"
            value={form.payer}
            onChange={form.setPayer}
            returnKeyType="done"
            onSubmitEditing={Keyboard.dismiss}
          />
          <FormKit.CurrencyInput
            label="Amount to be received"
            placeholder="Ex: $10,000"
            value={form.amount}
            onChange={form.setAmount}
            minValue={0}
            maxValue={MAX_AMOUNT}
          />
          <View>
            <Label label="Expected date to be received" />
            <DatePicker
              date={form.date}
              setDate={form.setDate}
              datePickerProps={{ minimumDate: form.earliestDate, maximumDate: undefined }}
              containerStyle={{ borderRadius: 12, borderColor: themeColor.grey }}
            />
          </View>
        </FormKit.Section>
      </KeyboardAwareView>
    </VelmorScreen>
  );
};

const formStyles = StyleSheet.create({ titles: { gap: 4, marginTop: 8, marginBottom: 28 } });
